/*
 * Gives the header the cookbook's title and its own close button instead of the native back
 * button, and leaves the whole body to the auth guard's `SignedOut`.
 */
import { SignedOut } from '@app/auth-guard/SignedOut';
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { useNavigation } from '@react-navigation/native';
import { CloseButton } from './CloseButton';
import { useCookbookTitle } from './useCookbookTitle';

/** In place of the cookbook's screens: a guest has no recipes. */
export const GuestScreen = () => {
  const title = useCookbookTitle();
  const navigation = useNavigation();
  useNavigationHeader({
    navigation,
    options: { title, headerBackVisible: false, headerLeft: () => <CloseButton /> },
  });
  return <SignedOut />;
};
