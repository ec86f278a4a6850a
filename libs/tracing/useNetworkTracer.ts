import { TRACER_KEYS } from './spanKeys';
import { useScopedTracer } from './tracingScope';
import { getBasicVitalAttributes } from './vitalAttributes';

/**
 * The tracer of the REST client. The screens' tracer also tells the customer's number, which comes through that client:
 * the client must not depend on it.
 */
export const useNetworkTracer = (name: string = TRACER_KEYS.NETWORKING_CLIENT) =>
  useScopedTracer(name, getBasicVitalAttributes);
