import { ErrorBoundary } from '@app/error-boundary/ErrorBoundary';
import { reportError, reportMessage } from '@bridge/errorReporting';
import { AuthDataAccess } from '@bridge/repositories/auth';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';
import { useEffect, useEffectEvent } from 'react';
import { AuthenticationForm } from './AuthenticationForm';
import { SignedInConfirmation } from './SignedInConfirmation';

export const SignIn = () => {
  const { trackOpenScreenEvent } = useAnalyticsTracker();
  const { data: isSignedIn } = AuthDataAccess.queries.useIsSignedInState();

  const trackOpening = useEffectEvent(() =>
    trackOpenScreenEvent({ screenName: 'SignIn', parameters: { someParam: 'someValue' } }),
  );
  useEffect(() => void trackOpening(), []);

  if (isSignedIn) return <SignedInConfirmation />;
  return (
    <ErrorBoundary
      scope={{ moduleName: 'AuthenticationForm' }}
      onError={reportError}
      onReset={(error) => error instanceof Error && reportMessage(error.message)}
    >
      <AuthenticationForm />
    </ErrorBoundary>
  );
};
