import type { Attributes } from '@opentelemetry/api';
import { type ReactNode, useState } from 'react';
import { SPAN_KEYS } from '../tracing/spanKeys';
import { TracingContext, type TracingScope, useTracingContext } from '../tracing/tracingScope';
import { useLoadVitalAttributes, useTracer } from './useTracer';

export interface TracingProviderProps {
  moduleName: string;
  /** "screen", "stack" or "component". */
  moduleType: string;
  /** The team that owns the module. */
  squad: string;
  attributes?: Attributes;
  children?: ReactNode;
}

/** Opens a tracing scope: spans below it are children of its marker. Its attributes are those of the first render. */
export const TracingProvider = ({ moduleName, moduleType, squad, attributes, children }: TracingProviderProps) => {
  const enclosing = useTracingContext();
  const { createEventSpan } = useTracer();
  useLoadVitalAttributes();

  const nameKey = `${moduleType}.name`;
  const [scope] = useState((): TracingScope => {
    const merged = {
      ...enclosing?.attributes,
      ...attributes,
      squad,
      'module.name': moduleName,
      'module.type': moduleType,
      [nameKey]: moduleName,
    };
    const span = createEventSpan(SPAN_KEYS.TRACING_PROVIDER, `${moduleType}_${moduleName}`, merged);
    return { span, attributes: merged };
  });

  return <TracingContext value={scope}>{children}</TracingContext>;
};
