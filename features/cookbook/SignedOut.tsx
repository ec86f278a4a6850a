/*
 * Joins the cookbook's header, which has a close button instead of the native back button, to a
 * message whose one action leads to the login.
 */
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { ScreenState } from '@app/screen-state/ScreenState';
import { tellHost } from '@bridge/events';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import { CloseButton } from './CloseButton';
import { useCookbookTitle } from './useCookbookTitle';

/** In place of the cookbook's screens: a guest has no recipes. */
export const SignedOut = () => {
  const { translateRaw } = useT9n('main');
  const title = useCookbookTitle();
  const navigation = useNavigation();
  useNavigationHeader({
    navigation,
    options: { title, headerBackVisible: false, headerLeft: () => <CloseButton /> },
  });
  return (
    <ScreenState
      testID="signed-out"
      title={translateRaw('loginSignup', undefined, 'Log in or sign up')}
      action={{
        label: translateRaw('login', undefined, 'Log in'),
        // Logging in is up to the host app: the press only sends it an event, and nothing here
        // waits for the outcome.
        onPress: () => tellHost('triggerNavigateToLogIn'),
      }}
    />
  );
};
