/** The folders of one language: the texts that every brand falls back on, and the brand's own. */
export const createResourcePaths = (language: string, brand: string) => ({
  aiFallback: `./ai-fallback/${language}/`,
  branded: `./${brand}/${language}/`,
});

/** The namespace of a file below a folder. */
export const parseResourcePath = (path: string, prefix: string) => path.slice(prefix.length, -'.json'.length);
