import type { TracerProvider } from '@opentelemetry/api';

let provider: TracerProvider | undefined;

/**
 * The process-wide provider, in a file of its own: setting it up starts the session manager, which already needs the
 * provider for its first span.
 */
export const getStoredProvider = () => provider;

export const storeProvider = (next: TracerProvider) => {
  provider = next;
};

/** Replaces the provider. Stored before the set-up runs, it stands in for the real one. */
export const setMockTracerProvider = storeProvider;
