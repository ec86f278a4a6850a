import { use } from 'react';
import { TranslationContext } from './translations';

/** The texts of a namespace, in the brand and language of the enclosing provider. */
export const useT9n = (namespace?: string) => use(TranslationContext)(namespace || 'main');
