import { requireTranslations } from './generated/requireTranslations';
import type { Namespaces } from './resources';

type TranslationFile = keyof typeof requireTranslations;

/** The texts of "<brand>/<language>", if translations/ has them. A file is evaluated on its first reading. */
export const readTranslationFile = (file: string): Namespaces | undefined =>
  requireTranslations[file as TranslationFile]?.();

/** Devices have every text at hand; a browser must fetch them first. */
export const preloadTranslations = async (_brand: string, _locale: string): Promise<void> => undefined;
