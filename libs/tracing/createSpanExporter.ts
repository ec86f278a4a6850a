/*
 * Groups a batch of spans by instrumentation scope, encodes them with masked names, attributes and
 * status messages, and posts them as one JSON body. Encoding runs inside `send`, so an error
 * there, a refused request, a timeout and a bad HTTP status all reach the callback as a failed
 * result instead of a thrown error. Nothing is retried here.
 */
import type { Attributes, AttributeValue, HrTime } from '@opentelemetry/api';
import { ExportResultCode } from '@opentelemetry/core';
import type { ReadableSpan, SpanExporter } from '@opentelemetry/sdk-trace-web';
import { maskAttributes, maskText } from './maskAttributes';

const EXPORT_TIMEOUT = 10_000;

/**
 * Sends spans as OTLP over HTTP, in its JSON form. The library's own exporter carries the encoders for logs and metrics
 * along, at every start of the app, and sends in another way under Node than on a phone.
 */
export const createSpanExporter = (url: string): SpanExporter => ({
  export: (spans, done) => {
    send(url, spans).then(
      () => done({ code: ExportResultCode.SUCCESS }),
      (error) => done({ code: ExportResultCode.FAILED, error }),
    );
  },
  shutdown: async () => {},
});

const send = async (url: string, spans: ReadableSpan[]) => {
  const controller = new AbortController();
  // Without it a connection that hangs would leave `done` uncalled; the abort makes `fetch` reject
  // after 10 seconds.
  const timer = setTimeout(() => controller.abort(), EXPORT_TIMEOUT);
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(encodeSpans(spans)),
      signal: controller.signal,
    });
    // `fetch` resolves for 4xx and 5xx answers too, so they're turned into a failure here.
    if (!response.ok) throw new Error(`The trace collector answered ${response.status}`);
  } finally {
    clearTimeout(timer);
  }
};

const encodeSpans = (spans: ReadableSpan[]) => {
  const scopes = new Map<string, ReadableSpan[]>();
  for (const span of spans) {
    const { name } = span.instrumentationScope;
    scopes.set(name, [...(scopes.get(name) ?? []), span]);
  }
  const scopeSpans = Array.from(scopes, ([name, members]) => ({ scope: { name }, spans: members.map(encodeSpan) }));
  // One resource is enough because the spans of a batch come from one provider; an empty batch
  // yields an empty attribute list.
  return { resourceSpans: [{ resource: { attributes: encodeAttributes(spans[0]?.resource.attributes) }, scopeSpans }] };
};

const encodeSpan = (span: ReadableSpan) => {
  const { traceId, spanId } = span.spanContext();
  return {
    traceId,
    spanId,
    parentSpanId: span.parentSpanContext?.spanId,
    name: maskText(span.name),
    // The wire format keeps 0 for "unspecified".
    kind: span.kind + 1,
    startTimeUnixNano: encodeTime(span.startTime),
    endTimeUnixNano: encodeTime(span.endTime),
    attributes: encodeAttributes(span.attributes),
    droppedAttributesCount: span.droppedAttributesCount,
    events: span.events.map(({ name, time, attributes }) => ({
      name,
      timeUnixNano: encodeTime(time),
      attributes: encodeAttributes(attributes),
    })),
    droppedEventsCount: span.droppedEventsCount,
    links: span.links.map((link) => ({ traceId: link.context.traceId, spanId: link.context.spanId })),
    status: { code: span.status.code, message: span.status.message && maskText(span.status.message) },
  };
};

/**
 * Joins text because nanoseconds since 1970 exceed what a number holds exactly. The padding keeps
 * the place value: [12, 5000] gives 12000005000, not 125000.
 */
const encodeTime = ([seconds, nanoseconds]: HrTime) => `${seconds}${String(nanoseconds).padStart(9, '0')}`;

const encodeAttributes = (attributes: Attributes = {}) =>
  Object.entries(maskAttributes(attributes)).map(([key, value]) => ({ key, value: encodeValue(value) }));

const encodeValue = (value: AttributeValue | null | undefined): object => {
  if (Array.isArray(value)) return { arrayValue: { values: value.map(encodeValue) } };
  if (typeof value === 'boolean') return { boolValue: value };
  // 3 becomes an `intValue`, 0.5 a `doubleValue`.
  if (typeof value === 'number') return Number.isInteger(value) ? { intValue: value } : { doubleValue: value };
  return value == null ? {} : { stringValue: value };
};
