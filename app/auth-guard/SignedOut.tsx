import { tellHost } from '@bridge/events';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { ScreenState } from '../screen-state/ScreenState';

const stylesConfig = createStylesConfig({ page: { backgroundColor: 'alias.color.pageBackground.default' } });

/** For whoever looks at a root that the host has left mounted through a sign-out. */
export const SignedOut = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('main');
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
