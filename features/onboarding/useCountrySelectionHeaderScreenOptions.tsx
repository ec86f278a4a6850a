import { PlatformIs } from '@app/device/PlatformIs';
import { useVantileTheme } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { HeaderLeft, HeaderRight } from './country-selection/HeaderButtons';

/** The header of the country selection, for every stack that mounts it. */
export const useCountrySelectionHeaderScreenOptions = (): NativeStackNavigationOptions => {
  const { alias, global } = useVantileTheme();
  const { translateRaw } = useT9n('country-selection');

  return {
    headerShown: true,
    title: translateRaw('Select your country'),
    headerTitleStyle: {
      fontFamily: global.fontFamily.bodyBold,
      fontSize: global.fontSize.body.bodyL,
      color: global.color.white,
    },
    headerStyle: { backgroundColor: alias.color.brand.background.default },
    headerTintColor: global.color.white,
    headerBackVisible: false,
    ...(PlatformIs.android() ? { headerLeft: () => <HeaderLeft /> } : { headerRight: () => <HeaderRight /> }),
  };
};
