import { tellHost } from '@bridge/events';
import { AuthDataAccess } from '@bridge/repositories/auth';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { LoadingView } from '../repository-gate/LoadingView';
import { ScreenState } from '../screen-state/ScreenState';

const stylesConfig = createStylesConfig({ page: { backgroundColor: 'alias.color.pageBackground.default' } });

/** What a guard shows in place of a screen that customers may look at when they have just signed out. */
export const SignedOut = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('main');
  const { data: isSignedIn } = AuthDataAccess.queries.useIsSignedInState();
  // The host is still to say who is there.
  if (isSignedIn === undefined) return <LoadingView />;
  return (
    <ScreenState
      style={styles.page}
      testID="signed-out"
      title={translateRaw('loginSignup', undefined, 'Log in or sign up')}
      action={{
        label: translateRaw('login', undefined, 'Log in'),
        onPress: () => tellHost('triggerNavigateToLogIn'),
      }}
    />
  );
};
