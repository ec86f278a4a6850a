import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { CountryFlagIcon, createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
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
  const { data: market } = AppConfigDataAccess.queries.useCurrentCountryState();
  if (!market?.locale) return null;
  const { locale } = market;

  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.button} testID="country-selector">
      <CountryFlagIcon countryFlagIcon={getCountryFlag(locale)} altText={locale} />
      <Text type="body-sm-bold">{locale.split('-')[1]}</Text>
      <Icon icon="ChevronDownOutline16" altText="arrow-down" />
    </Pressable>
  );
};
