/*
 * Sorts a failed cookie injection into a reason and reports it as an event span. Whatever was
 * thrown is first turned into text, and that text is searched for telling words. Sorting and
 * reporting are separate steps: the caller determines the reason, then passes it on together with
 * the raw failure and a tracer.
 */
import type { TracerHandle } from '@libs/tracing/getTracer';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import type { Attributes } from '@opentelemetry/api';

export enum CookieInjectionErrorReason {
  MISSING_COOKIES = 'missing_cookies',
  INVALID_FORMAT = 'invalid_format',
  WEBVIEW_REJECTION = 'webview_rejection',
  TIMING_ISSUE = 'timing_issue',
  NETWORK_ERROR = 'network_error',
  UNKNOWN = 'unknown',
}

/** The first match counts: a text may hold words of several reasons. */
const REASON_WORDS: [CookieInjectionErrorReason, string[]][] = [
  [CookieInjectionErrorReason.NETWORK_ERROR, ['network', 'connection']],
  [CookieInjectionErrorReason.INVALID_FORMAT, ['format', 'parse', 'invalid']],
  [CookieInjectionErrorReason.MISSING_COOKIES, ['missing', 'not found', 'undefined', 'null']],
  [CookieInjectionErrorReason.WEBVIEW_REJECTION, ['reject', 'denied', 'permission']],
  [CookieInjectionErrorReason.TIMING_ISSUE, ['timeout', 'timing']],
];

const toJson = (value: unknown, fallback: string): string => {
  try {
    // `JSON.stringify` gives undefined for a function and throws on a circular object, so both
    // ways lead to the fallback.
    return JSON.stringify(value) ?? fallback;
  } catch {
    return fallback;
  }
};

const getText = (failure: unknown): string => {
  if (failure instanceof Error) return failure.message;
  return typeof failure === 'object' ? toJson(failure, 'Unknown error (unstringifiable)') : String(failure);
};

/**
 * Nothing thrown, or an empty value, is unknown without a search. "The cookie store rejected the
 * cookie" holds no word of the first three reasons but does hold "reject", so it gives
 * `WEBVIEW_REJECTION`.
 */
export const determineErrorReason = (failure: unknown): CookieInjectionErrorReason => {
  if (!failure) return CookieInjectionErrorReason.UNKNOWN;
  const text = getText(failure);
  const match = REASON_WORDS.find(([, words]) => words.some((word) => text.includes(word)));
  return match?.[0] ?? CookieInjectionErrorReason.UNKNOWN;
};

/**
 * Unlike `getText`, this writes a thrown string as JSON, so it is reported with its quotes.
 */
const getMessage = (failure: unknown): string => {
  if (failure instanceof Error) return failure.message;
  return failure ? toJson(failure, 'Error parsing error message') : 'Unknown error';
};

interface Failure {
  reason: CookieInjectionErrorReason;
  error?: unknown;
  url?: string;
  cookieName?: string;
  metadata?: Attributes;
}

export const trackCookieInjectionFailure = (
  { reason, error, url, cookieName, metadata }: Failure,
  { createEventSpan }: Pick<TracerHandle, 'createEventSpan'>,
) => {
  // Name and address are left out when empty. The metadata comes last and would replace an
  // attribute of the same key.
  createEventSpan(SPAN_KEYS.WEBVIEW_COOKIE_INJECTION_ERROR, 'webview_cookie_injection_error', {
    'error.reason': reason,
    'error.message': getMessage(error),
    ...(cookieName && { 'cookie.name': cookieName }),
    ...(url && { 'cookie.url': url }),
    ...metadata,
  });
};
