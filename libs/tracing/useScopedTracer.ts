import type { Attributes } from '@opentelemetry/api';
import { useMemo } from 'react';
import { getTracer, type TracerHandle } from './getTracer';
import { useTracingContext } from './tracingContext';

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
