import { useTracer } from '@libs/observability/useTracer';
import { SessionManager } from '@libs/tracing/SessionManager';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import type { Attributes } from '@opentelemetry/api';
import { Component, type ErrorInfo, type ReactElement, type ReactNode } from 'react';
import { restartApp } from '../restartApp';
import { ProductionErrorFallback } from './ProductionErrorFallback';

export interface ErrorBoundaryScope {
  /** Names the guarded part in traces. */
  moduleName: string;
  attributes?: Attributes;
}

interface Crash {
  error: unknown;
  componentStack: string;
}

interface Props {
  scope: ErrorBoundaryScope;
  fallback?: ReactElement | ((crash: Crash & { resetError: () => void }) => ReactElement | null) | null;
  beforeCapture?: (scope: ErrorBoundaryScope, error: unknown, componentStack: string) => void;
  onError?: (error: unknown, componentStack: string) => void;
  onMount?: () => void;
  onUnmount?: (error?: unknown, componentStack?: string) => void;
  onReset?: (error?: unknown, componentStack?: string) => void;
  children?: ReactNode | (() => ReactNode);
}

interface RootProps extends Props {
  tracer: ReturnType<typeof useTracer>;
}

/** Says nothing of the error, which is in the trace. */
const DefaultErrorFallback = ({ resetError }: { resetError: () => void }) => (
  <ProductionErrorFallback scope="default-error" resetError={resetError} />
);

/** Only a class can catch what its descendants throw while they render. */
class ErrorBoundaryRoot extends Component<RootProps, { crash?: Crash }> {
  override state: { crash?: Crash } = {};

  /** Even `undefined` can be thrown, so the record tells that there was a crash, and not the error in it. */
  static getDerivedStateFromError(error: unknown) {
    return { crash: { error, componentStack: '' } };
  }

  override componentDidMount() {
    this.props.onMount?.();
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { scope, tracer, beforeCapture, onError } = this.props;
    const stack = componentStack ?? '';
    beforeCapture?.(scope, error, stack);
    this.setState({ crash: { error, componentStack: stack } });
    onError?.(error, stack);

    const span = tracer.startSpan(SPAN_KEYS.ERROR_BOUNDARY, `ErrorBoundary ${scope.moduleName}`, {
      attributes: { componentStack: stack, ...scope.attributes, 'module.name': scope.moduleName },
    });
    span.recordException(error instanceof Error ? error : String(error));
    span.end();
    SessionManager.getInstance().setSessionHasErrorBoundaryEvent();
  }

  override componentWillUnmount() {
    const { crash } = this.state;
    this.props.onUnmount?.(crash?.error, crash?.componentStack);
  }

  resetError = () => {
    const { crash } = this.state;
    this.setState({ crash: undefined });
    this.props.onReset?.(crash?.error, crash?.componentStack);
    restartApp();
  };

  override render() {
    const { children, fallback } = this.props;
    const { crash } = this.state;
    if (!crash) return typeof children === 'function' ? children() : children;
    if (typeof fallback === 'function') return fallback({ ...crash, resetError: this.resetError });
    return fallback ?? <DefaultErrorFallback resetError={this.resetError} />;
  }
}

/** Keeps a crash below it from taking the app down: records it, and shows a fallback in its place. */
export const ErrorBoundary = (props: Props) => <ErrorBoundaryRoot {...props} tracer={useTracer()} />;
