import { AuthDataAccess } from '@bridge/repositories/auth';
import { useIsCustomerTold } from '@bridge/repositories/customerChange';
import { useTracer } from '@libs/observability/useTracer';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import { type PropsWithChildren, type ReactNode, useEffect, useRef } from 'react';
import { ProductionErrorFallback } from '../error-boundary/ProductionErrorFallback';
import { LoadingView } from '../repository-gate/LoadingView';
import { restartApp } from '../restartApp';

type Props = PropsWithChildren<{
  /** Names the guarded area in traces. */
  stackName: string;
  /** Shown instead. An empty element or null counts, too: nothing shows then. */
  fallback?: ReactNode;
}>;

/** Content for signed-in customers only. It follows the host, and doesn't ask for a sign-in itself. */
export const AuthGuard = ({ children, stackName, fallback }: Props) => {
  const { data: isSignedIn } = AuthDataAccess.queries.useIsSignedInState();
  const isTold = useIsCustomerTold();
  const { createEventSpan } = useTracer();
  const isReported = useRef(false);
  const fallbackKind = fallback === undefined ? 'default' : 'custom';

  useEffect(() => {
    if (isSignedIn || isReported.current) return;
    isReported.current = true;
    createEventSpan(SPAN_KEYS.AUTH_GUARD, 'auth_guard_unexpected_block', {
      'stack.name': stackName,
      'guard.fallback': fallbackKind,
    });
  }, [isSignedIn, stackName, fallbackKind, createEventSpan]);

  if (isSignedIn) return children;
  if (fallback !== undefined) return fallback;
  // While the host hasn't said who is signed in, nobody should read that the app has stopped working.
  if (!isTold) return <LoadingView />;
  return <ProductionErrorFallback scope="auth-guard" hideButton resetError={restartApp} />;
};
