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
 * A tracer for the enclosing scope, the same object as long as the scope is. It reads the vital attributes when a span
 * starts. If it subscribed to them, every component that traces would mount a millisecond later and redraw with them.
 */
export const useScopedTracer = (name: string, getVitalAttributes: () => Attributes): TracerHandle => {
  const scope = useTracingContext();
  return useMemo(
    () => getTracer(name, scope?.span, () => ({ ...scope?.attributes, ...getVitalAttributes() })),
    [name, scope, getVitalAttributes],
  );
};
