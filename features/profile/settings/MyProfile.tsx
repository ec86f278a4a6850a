import { useT9n } from '@libs/i18n/useT9n';
import { SettingsItem } from '../elements/SettingsItem';
import { openHostScreen } from '../hostEvents';

export const MyProfile = () => {
  const { translateRaw } = useT9n('main');
  return (
    <SettingsItem
      leadingIcon="ProfileOutline24"
      title={translateRaw('myProfile', undefined, 'My Profile')}
      accessibilityHint={translateRaw('myProfileHint', undefined, 'Opens your account profile page')}
      onPress={() => openHostScreen('openMyProfile')}
    />
  );
};
