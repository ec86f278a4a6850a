import { TRACER_KEYS } from '../tracing/spanKeys';
import { useScopedTracer } from '../tracing/useScopedTracer';
import { getVitalAttributes } from './vitalAttributes';

/** The tracer of screens and components. Its spans lie below the enclosing scope and carry that scope's attributes. */
export const useTracer = (name: string = TRACER_KEYS.REACT_APP) => useScopedTracer(name, getVitalAttributes);
