/** The company's texts, and recipes from elsewhere, hold a character for line breaks that Android may draw as a box. */
export const breakLines = (text: string) => text.replaceAll('\u2028', '\n');
