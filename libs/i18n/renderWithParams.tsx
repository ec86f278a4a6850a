import { Fragment, type ReactNode } from 'react';
import { PLACEHOLDER } from './translations';

/**
 * Puts components into the placeholders of a text, for one text component to show in a row. Take the text from
 * `translateRaw` without these values, so that its placeholders are still there. Without a value the name shows.
 */
export const renderWithParams = (template: string, params?: Record<string, ReactNode>): ReactNode => {
  // Splitting at a pattern with a group gives text, name, text, name, …, text.
  const pieces = template.split(PLACEHOLDER);
  if (pieces.length === 1 || !params) return template;
  return pieces.map((piece, index) => {
    const isName = index % 2 === 1;
    // biome-ignore lint/suspicious/noArrayIndexKey: a name may stand twice in a text.
    return isName ? <Fragment key={index}>{params[piece] || piece}</Fragment> : piece;
  });
};
