import { TRACER_KEYS } from './spanKeys';
import { useScopedTracer } from './tracingScope';
import { getBasicVitalAttributes } from './vitalAttributes';

/**
 * The tracer of the REST client. Its spans don't tell the customer's number, as those of screens do: that number is itself
 * loaded through the client.
 */
export const useNetworkTracer = (name: string = TRACER_KEYS.NETWORKING_CLIENT) =>
  useScopedTracer(name, getBasicVitalAttributes);
