const splitWords = (text: string) => text.trim().split(/\s+/);

/** Counts markup as words, too: what is left may end within an element, or within its tag. */
export const cutAfterWords = (html: string, maxWords?: number) => {
  if (maxWords === undefined) return html;
  const words = splitWords(html);
  return words.length > maxWords ? `${words.slice(0, maxWords).join(' ')}...` : html;
};

/** Whether the text of some HTML, without its markup, has more words. */
export const needTruncating = (html: string, words: number) =>
  splitWords(html.replace(/<[^>]*(>|$)/g, ' ')).length > words;
