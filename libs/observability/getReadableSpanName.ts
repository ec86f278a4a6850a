/*
 * Turns a span key into a title by cutting off a known domain and component and capitalising the
 * words that remain.
 */
import { SPAN_DOMAIN_COMPONENTS } from '../tracing/spanKeys';

const PREFIXES = Object.entries(SPAN_DOMAIN_COMPONENTS).flatMap(([domain, components]) =>
  components.map((component) => `${domain}_${component}_`),
);

/** "ui_interaction_select_product" reads "Select Product". */
export const getReadableSpanName = (key: string): string => {
  if (!key) return 'UNKNOWN';

  const text = key.replaceAll('.', '_');
  const prefix = PREFIXES.find((candidate) => text.startsWith(candidate)) ?? '';
  const words = text.slice(prefix.length).split('_').filter(Boolean);
  // A key that is nothing but a prefix leaves no words and is returned as it came.
  return words.map((word) => `${word.charAt(0).toUpperCase()}${word.slice(1).toLowerCase()}`).join(' ') || key;
};
