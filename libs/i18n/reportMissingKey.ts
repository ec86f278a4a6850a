import type { TracerHandle } from '../tracing/getTracer';
import { SessionManager } from '../tracing/SessionManager';
import { SPAN_KEYS } from '../tracing/spanKeys';

const TRACED_SHARE = 0.1;

/** Counts every miss in the session, and traces a sample: each key once at most. */
export const reportMissingKey = (key: string, createEventSpan: TracerHandle['createEventSpan']) => {
  const session = SessionManager.getInstance();
  session.trackMissingTranslation(key);
  if (session.hasTracedTranslationKey(key) || Math.random() >= TRACED_SHARE) return;
  createEventSpan(SPAN_KEYS.TRANSLATION_MISSING, undefined, { 'translation.key': key });
  session.markTranslationKeyAsTraced(key);
};
