/** Keeps one formatter for each locale and set of options: they are dear to make on devices, and every card needs one. */
export const createFormatterCache = <Options, Formatter>(create: (locale: string, options: Options) => Formatter) => {
  const formatters = new Map<string, Formatter>();
  return (locale: string, options: Options): Formatter => {
    const key = locale + JSON.stringify(options);
    const formatter = formatters.get(key) ?? create(locale, options);
    formatters.set(key, formatter);
    return formatter;
  };
};
