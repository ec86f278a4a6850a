import type { Attributes, Span } from '@opentelemetry/api';
import { createContext, useContext } from 'react';

export interface TracingScope {
  /** The scope's marker. It has ended: it serves only as a parent. */
  span: Span;
  attributes: Attributes;
}

export const TracingContext = createContext<TracingScope | undefined>(undefined);

/** The nearest scope, or nothing outside every scope. */
export const useTracingContext = () => useContext(TracingContext);
