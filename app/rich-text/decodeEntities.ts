import { Parser } from 'htmlparser2';

/** Writes "&amp;" and its like as the characters that they stand for. Markup stays text. */
export const decodeEntities = (text: string): string => {
  const parts: string[] = [];
  new Parser({ ontext: (part) => void parts.push(part) }).end(text.replaceAll('<', '&lt;'));
  return parts.join('');
};
