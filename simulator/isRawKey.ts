/** A key in place of its text: words joined by dots, without a blank. */
export const isRawKey = (text: string) => /^[a-z][\w-]*(\.[\w-]+)+$/i.test(text.trim());
