import { PLACEHOLDER } from './placeholder';

/** English, with placeholders where the translated text has them; two forms where it counts something. */
export type FallbackText = string | { one: string; other: string };

/** Fills a fallback as a translated text is filled: a placeholder without a value stays. */
export const fillFallback = (fallback: FallbackText, params: Readonly<Record<string, unknown>> = {}): string => {
  const text = typeof fallback === 'string' ? fallback : fallback[params.count === 1 ? 'one' : 'other'];
  return text.replace(PLACEHOLDER, (placeholder, name) =>
    params[name] === undefined ? placeholder : String(params[name] ?? ''),
  );
};
