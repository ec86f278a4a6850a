/*
 * Wraps the shared `fetchClient` in a tracing span for each call and adds a request id and user
 * agent to the headers. The span gets the request's attributes before the send and those of the
 * response or failure afterwards; errors are recorded and passed on unchanged. Query and key are
 * masked before they go into the span, while the request itself carries the real values.
 */
import { maskSecrets } from '@bridge/maskSecrets';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { type Attributes, SpanKind, SpanStatusCode } from '@opentelemetry/api';
import { useMemo } from 'react';
import type { TracerHandle } from '../../tracing/getTracer';
import { SPAN_KEYS } from '../../tracing/spanKeys';
import { useNetworkTracer } from '../../tracing/useNetworkTracer';
import { createUuid } from '../../tracing/uuid';
import { NO_ANSWER_ATTRIBUTES, requestHeaderAttributes, responseAttributes } from '../common/httpAttributes';
import { getUserAgent } from '../common/userAgent';
import { isFetchError } from './FetchError';
import { fetchClient } from './fetchClient';
import { buildUrl } from './request';
import type { FetchFunction, QueryParameters } from './types';

/**
 * Falls back to a fixed text when the key is no array or doesn't start with a string, so the span
 * still gets a name.
 */
const getRequestId = (queryKey: unknown): string => {
  const requestId = Array.isArray(queryKey) ? queryKey[0] : undefined;
  return typeof requestId === 'string' ? requestId : 'NO_REQUEST_ID_FOUND';
};

const urlAttributes = async (path: string, query?: QueryParameters): Promise<Attributes> => {
  const baseUrl = await AppConfigDataAccess.queries.getBaseUrlFromQueryClient();
  const shownQuery = query && maskSecrets(query);
  // The base URL must be absolute, or `new URL` below throws. The caller runs this inside its
  // `try`, so the call would then fail before it is sent, with its span marked and ended.
  const url = buildUrl(baseUrl, path, shownQuery);
  return {
    'url.full': url,
    'url.path': path,
    'url.scheme': new URL(url).protocol,
    ...(shownQuery && { 'url.query': JSON.stringify(shownQuery) }),
  };
};

const createTracedFetch =
  ({ startSpan }: TracerHandle): FetchFunction =>
  async (path, queryKey, options = {}) => {
    const { method = 'GET', query } = options;
    const requestId = getRequestId(queryKey);
    const span = startSpan(SPAN_KEYS.FETCH, `${method} ${requestId}`, { kind: SpanKind.CLIENT });
    try {
      // The caller's headers come last and win: an `X-Request-Id` of its own replaces the
      // generated one.
      const headers = { 'X-Request-Id': createUuid(), 'User-Agent': getUserAgent(), ...options.headers };
      // Set before the send, so the span of a failed call also tells what was asked. The bearer
      // token can't appear here, because `tokenMiddleware` adds it further in, to its own copy of
      // the headers.
      span.setAttributes({
        'http.request.method': method,
        'network.protocol.name': 'http',
        'fetch.query_key': JSON.stringify(maskSecrets(queryKey)),
        'fetch.request_id': requestId,
        ...requestHeaderAttributes(headers),
        ...(await urlAttributes(path, query)),
      });
      const response = await fetchClient(path, queryKey, { ...options, headers });
      span.setAttributes(responseAttributes(response));
      return response;
    } catch (error) {
      // A `TimeoutError` isn't a `FetchError`: its span gets the exception and the error status
      // below, but not these attributes.
      if (isFetchError(error)) {
        span.setAttributes(error.response ? responseAttributes(error.response) : NO_ANSWER_ATTRIBUTES);
      }
      span.recordException(error as Error);
      span.setStatus({ code: SpanStatusCode.ERROR, message: (error as Error).message });
      throw error;
    } finally {
      // Runs on success and failure alike, once the response is there; the time the caller takes
      // to read the body isn't part of the span.
      span.end();
    }
  };

/** The way to the REST API for screens and data hooks: it gives the response, and the caller reads its body. */
export const useFetch = (): FetchFunction => {
  const tracer = useNetworkTracer();
  // Effects depend on the function: it stays the same while the tracer does.
  return useMemo(() => createTracedFetch(tracer), [tracer]);
};
