/*
 * Shows the flag and region of the current market as a button that runs onPress. The market comes
 * from the app's configuration, so the button changes by itself when the host applies another one.
 * Where the press leads is up to the parent.
 */
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { CountryFlagIcon, createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable } from 'react-native';
import { getCountryFlag } from '../country-selection/localeCountryIconMapping';

const stylesConfig = createStylesConfig({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 'global.spacing.xs',
    minHeight: 48,
    paddingHorizontal: 'global.spacing.sm2',
  },
});

interface Props {
  onPress: () => void;
}

/** The current market, and the way to the others. */
export const CountrySelectorCTA = ({ onPress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('country-selection');
  const { data: market } = AppConfigDataAccess.queries.useCurrentCountryState();
  // Renders nothing until a locale is known. The return has to stay below the hooks, which must
  // run in the same order on each render.
  if (!market?.locale) return null;
  const { locale } = market;
  // The part after the hyphen: en-CA gives CA. It is both the visible text and the start of the
  // label.
  const region = locale.split('-')[1];

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${region}, ${translateRaw('Select your country')}`}
      onPress={onPress}
      style={styles.button}
      testID="country-selector"
    >
      <CountryFlagIcon countryFlagIcon={getCountryFlag(locale)} />
      <Text type="body-sm-bold">{region}</Text>
      <Icon icon="ChevronDownOutline16" />
    </Pressable>
  );
};
