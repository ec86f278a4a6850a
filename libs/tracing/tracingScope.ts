import type { Attributes, Span } from '@opentelemetry/api';
import { createContext, useContext, useMemo } from 'react';
import { getTracer, type TracerHandle } from './getTracer';

export interface TracingScope {
  /** The scope's marker. It has ended: it serves only as a parent. */
  span: Span;
  attributes: Attributes;
}

export const TracingContext = createContext<TracingScope | undefined>(undefined);

/** The nearest scope, or nothing outside every scope. */
export const useTracingContext = () => useContext(TracingContext);

/**
 * A tracer for the enclosing scope, the same object as long as the scope is. The vital attributes are read when a span
 * starts: a reader of them in every component that traces would cost each about a millisecond and redraw them all.
 */
export const useScopedTracer = (name: string, getVitalAttributes: () => Attributes): TracerHandle => {
  const scope = useTracingContext();
  return useMemo(
    () => getTracer(name, scope?.span, () => ({ ...scope?.attributes, ...getVitalAttributes() })),
    [name, scope, getVitalAttributes],
  );
};
