/*
 * Takes trace exports in the JSON form of OTLP and keeps them in memory for reading back. The
 * nested resources and scopes are flattened into one list of spans, each is converted into a
 * simpler record, and the records join one shared array that the second route returns. That array
 * is capped, so old spans give way to new ones.
 */
import { Hono } from 'hono';

/**
 * The value sits in the field of its type. Whole numbers may come as text, because JSON numbers
 * can't hold 64 bits exactly in JavaScript.
 */
interface ExportedValue {
  stringValue?: string;
  boolValue?: boolean;
  intValue?: number | string;
  doubleValue?: number;
  arrayValue?: { values?: ExportedValue[] };
}

interface ExportedAttribute {
  key: string;
  value?: ExportedValue;
}

interface ExportedSpan {
  traceId: string;
  spanId: string;
  parentSpanId?: string;
  name: string;
  startTimeUnixNano: string;
  endTimeUnixNano: string;
  attributes?: ExportedAttribute[];
  status?: { code?: number; message?: string };
}

interface ExportRequest {
  resourceSpans?: { scopeSpans?: { spans?: ExportedSpan[] }[] }[];
}

const LIMIT = 1000;
const ERROR = 2;

/**
 * The ?? operators keep false, 0 and an empty text as real values. Arrays are read recursively,
 * and intValue comes last because it may need converting from text.
 */
const readValue = (value: ExportedValue = {}): unknown =>
  value.arrayValue
    ? (value.arrayValue.values ?? []).map(readValue)
    : (value.stringValue ?? value.boolValue ?? value.doubleValue ?? Number(value.intValue));

/**
 * Nanoseconds since 1970 exceed what a number holds exactly, so the arithmetic is done in BigInt
 * first. A span of 2500000 nanoseconds lasts 2.5 milliseconds, while the start is cut to whole
 * milliseconds.
 */
const readSpan = (span: ExportedSpan) => ({
  traceId: span.traceId,
  spanId: span.spanId,
  parentSpanId: span.parentSpanId,
  name: span.name,
  startedAt: new Date(Number(BigInt(span.startTimeUnixNano) / 1_000_000n)).toISOString(),
  milliseconds: Number(BigInt(span.endTimeUnixNano) - BigInt(span.startTimeUnixNano)) / 1e6,
  attributes: Object.fromEntries((span.attributes ?? []).map(({ key, value }) => [key, readValue(value)])),
  error: span.status?.code === ERROR ? (span.status.message ?? '') : undefined,
});

export type ReceivedSpan = ReturnType<typeof readSpan>;

/** The last spans that arrived, oldest first. */
export const spans: ReceivedSpan[] = [];

/** The collector knows no customers: it takes spans without a bearer token. */
export const telemetry = new Hono()
  .post('/otlp/traces', async (context) => {
    // A body that is not JSON becomes null and so gets the same 400 as one without resourceSpans.
    const body = await context.req.json<ExportRequest | null>().catch(() => null);
    const resourceSpans = body?.resourceSpans;
    if (!Array.isArray(resourceSpans)) return context.json({ error: 'resourceSpans are missing' }, 400);
    const received = resourceSpans.flatMap(({ scopeSpans = [] }) => scopeSpans.flatMap((scope) => scope.spans ?? []));
    spans.push(...received.map(readSpan));
    // Drops the oldest: of 1003 spans the first 3 go. Below the limit the count is negative, which
    // splice treats as 0. Trimming in place matters because importers hold this same array.
    spans.splice(0, spans.length - LIMIT);
    return context.json({});
  })
  .get('/simulator/spans', (context) => context.json(spans));
