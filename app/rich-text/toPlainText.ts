import { parseRichText } from './parseRichText';
import { sanitize } from './sanitize';

/** What a screen reader says of HTML. */
export const toPlainText = (html: string): string =>
  parseRichText(sanitize(html))
    .map(({ runs }) => runs.map(({ text }) => text).join(''))
    .join(' ')
    .trim();
