/** The languages in which a text is looked for, in order: "de-AT", "de", "en". */
export const generateLanguageFallbacks = (locale: string): string[] => {
  const [language = ''] = locale.split('-', 1);
  return [...new Set([locale, language || locale, 'en'])];
};
