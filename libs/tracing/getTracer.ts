import {
  type Attributes,
  context,
  type Span,
  type SpanOptions,
  SpanStatusCode,
  type Tracer,
  trace,
} from '@opentelemetry/api';
import { SessionManager } from './SessionManager';
import { setupTracing } from './setupTracing';
import { TRACER_KEYS } from './spanKeys';

export interface TracerHandle {
  tracer: Tracer;
  /** The caller ends the span. */
  startSpan(key: string, name?: string, options?: SpanOptions, parent?: Span): Span;
  /** Ends the span when the work settles, and settles as the work does. */
  withSpan<T>(
    key: string,
    work: (span: Span) => T | Promise<T>,
    name?: string,
    options?: SpanOptions,
    parent?: Span,
  ): Promise<T>;
  /** A marker without a duration: the span that it returns has already ended. */
  createEventSpan(key: string, name?: string, attributes?: Attributes, parent?: Span): Span;
}

/**
 * Stamps every span with its key, the base attributes and, unless told otherwise, the parent given here. Attributes that
 * change come as a function, which each span calls when it starts.
 */
export const getTracer = (
  name: string = TRACER_KEYS.REACT_APP,
  parentSpan?: Span,
  baseAttributes?: Attributes | (() => Attributes),
): TracerHandle => {
  if (!name) throw new Error('Tracer name is required');

  const tracer = setupTracing().getTracer(name);
  const defaultParent = parentSpan ?? SessionManager.getInstance().getSessionSpan();

  const startSpan: TracerHandle['startSpan'] = (key, spanName, options, parent = defaultParent) => {
    const base = typeof baseAttributes === 'function' ? baseAttributes() : baseAttributes;
    const attributes = { ...base, ...options?.attributes };
    const span = tracer.startSpan(spanName || key, { ...options, attributes }, trace.setSpan(context.active(), parent));
    return span.setAttribute('span.key', key);
  };

  return {
    tracer,
    startSpan,
    withSpan: async (key, work, spanName, options, parent) => {
      const span = startSpan(key, spanName, options, parent);
      try {
        const result = await work(span);
        span.setStatus({ code: SpanStatusCode.OK });
        return result;
      } catch (error) {
        const message = error instanceof Error ? error.message : 'Unknown error';
        span.setStatus({ code: SpanStatusCode.ERROR, message });
        throw error;
      } finally {
        span.end();
      }
    },
    createEventSpan: (key, spanName, attributes, parent) => {
      const span = startSpan(key, spanName, { attributes }, parent);
      span.end();
      return span;
    },
  };
};
