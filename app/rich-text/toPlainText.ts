import { parseRichText } from './parseRichText';
import { sanitize } from './sanitize';

/** HTML as one line without markup, for screen readers. */
export const toPlainText = (html: string): string =>
  parseRichText(sanitize(html))
    .map(({ runs }) => runs.map(({ text }) => text).join(''))
    .join(' ')
    .trim();
