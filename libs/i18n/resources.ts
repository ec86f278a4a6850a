/** Key to text. Keys are whole: a dot in them means nothing. Tables are shared and never changed. */
export type TranslationTable = Readonly<Record<string, string>>;
export type Namespaces = Readonly<Record<string, TranslationTable>>;
/** Language code to namespaces. */
export type ResourceSet = Readonly<Record<string, Namespaces>>;

/** The second table's text wins for a key that both hold. */
export const mergeResourceGroups = (first: TranslationTable, second: TranslationTable): TranslationTable => ({
  ...first,
  ...second,
});
