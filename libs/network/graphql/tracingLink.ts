import { ApolloLink } from '@apollo/client';
import { maskSecrets } from '@bridge/maskSecrets';
import { type Attributes, type Span, SpanKind, SpanStatusCode } from '@opentelemetry/api';
import { Kind } from 'graphql';
import { finalize, tap } from 'rxjs';
import { getTracer } from '../../tracing/getTracer';
import { SPAN_KEYS } from '../../tracing/spanKeys';
import { NO_ANSWER_ATTRIBUTES, requestHeaderAttributes, responseAttributes } from '../common/httpAttributes';

const getOperationType = ({ query }: ApolloLink.Operation) => {
  const [first] = query.definitions;
  return first?.kind === Kind.OPERATION_DEFINITION ? first.operation : 'unknown';
};

const urlAttributes = (uri: string): Attributes => {
  try {
    const { pathname, protocol } = new URL(uri);
    return { 'url.full': uri, 'url.path': pathname, 'url.scheme': protocol };
  } catch {
    return { 'url.full': uri };
  }
};

const describeRequest = (operation: ApolloLink.Operation): Attributes => {
  const { uri = '', fetchOptions, headers } = operation.getContext();
  const { variables = {} } = operation;
  return {
    'http.request.method': fetchOptions?.method?.toUpperCase() ?? 'POST',
    'network.protocol.name': 'http',
    ...urlAttributes(String(uri)),
    ...requestHeaderAttributes(headers),
    'graphql.operation.type': getOperationType(operation),
    'graphql.operation.name': operation.operationName ?? 'unknown',
    ...(Object.keys(variables).length > 0 && { 'graphql.variables': JSON.stringify(maskSecrets(variables)) }),
  };
};

const describeAnswer = (operation: ApolloLink.Operation): Attributes | undefined => {
  const { response } = operation.getContext() as { response?: Response };
  return response && responseAttributes(response);
};

const describeResult = (span: Span, { data, errors = [] }: ApolloLink.Result) => {
  if (errors.length > 0) {
    span.setAttributes({
      'graphql.errors.count': errors.length,
      'graphql.errors.messages': JSON.stringify(errors.map(({ message }) => message)),
    });
  }
  span.setStatus(
    errors.length > 0
      ? { code: SpanStatusCode.ERROR, message: `GraphQL operation returned ${errors.length} error(s)` }
      : { code: SpanStatusCode.OK },
  );
  span.setAttributes({ 'graphql.response.has_data': Boolean(data), 'graphql.response.has_errors': errors.length > 0 });
};

/** One client span for each operation; it ends with it, also when the caller cancels. */
export const tracingLink = new ApolloLink((operation, forward) => {
  const name = `${getOperationType(operation).toUpperCase()} ${operation.operationName ?? 'unknown'}`;
  const span = getTracer().startSpan(SPAN_KEYS.GRAPHQL_OPERATION, name, { kind: SpanKind.CLIENT });
  span.setAttributes(describeRequest(operation));

  return forward(operation).pipe(
    tap({
      next: (result) => {
        span.setAttributes(describeAnswer(operation) ?? {});
        describeResult(span, result);
      },
      error: (error: Error) => {
        span.setAttributes(describeAnswer(operation) ?? NO_ANSWER_ATTRIBUTES);
        span.recordException(error);
        span.setStatus({ code: SpanStatusCode.ERROR, message: error.message || 'GraphQL operation failed' });
      },
    }),
    finalize(() => span.end()),
  );
});
