/*
 * Draws one row of the country selection: a flag, the translated name and a checkmark if it is
 * chosen. It keeps no state; the list tells it whether it is selected or awaited, and a press
 * hands the item back.
 */
import { CountryFlagIcon, createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Platform, Pressable } from 'react-native';
import type { CountryListItem } from '../routes';
import { COUNTRY_SELECTION_TEST_IDS } from './constants';
import { getCountryFlag } from './localeCountryIconMapping';

/**
 * A scale transform enlarges the flag without taking more room in the layout, so its margin keeps
 * it off its neighbours.
 */
const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.sm2',
    minHeight: 56,
    paddingHorizontal: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.sm1',
    borderBottomWidth: 'global.borderWidth.xs',
    borderBottomColor: 'alias.color.neutral.border.default',
  },
  requested: { opacity: 'global.opacity.50' },
  flag: { marginHorizontal: 'global.spacing.xs', transform: [{ scale: 1.5 }] },
  label: { flex: 1 },
  checkmark: { transform: [{ scale: 1.3 }] },
});

interface Props extends CountryListItem {
  /**
   * Also true for a row that is only requested, so the checkmark can show before the host has
   * answered.
   */
  selected: boolean;
  /** The host was asked for it and hasn't answered yet. */
  isOptimisticSelection: boolean;
  onSelectCountry: (item: CountryListItem) => void;
}

export const CountrySelectionItem = ({ country, locale, selected, isOptimisticSelection, onSelectCountry }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('country-selection');
  // The keys are in lower case: 'de-DE' looks up 'country_de-de'.
  const label = translateRaw(`country_${locale.toLowerCase()}`);

  // An awaited row is dimmed and can't be pressed, so the same request isn't sent twice; other
  // rows stay open to a change of mind. On other platforms than the web the condition is false,
  // and spreading false adds no props.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected, disabled: isOptimisticSelection }}
      {...(Platform.OS === 'web' && { 'aria-pressed': selected })}
      disabled={isOptimisticSelection}
      onPress={() => onSelectCountry({ country, locale })}
      style={[styles.row, isOptimisticSelection && styles.requested]}
      testID={COUNTRY_SELECTION_TEST_IDS.container(locale, country)}
    >
      <CountryFlagIcon
        countryFlagIcon={getCountryFlag(locale)}
        altText={locale}
        style={styles.flag}
        testID={COUNTRY_SELECTION_TEST_IDS.flagIcon}
      />
      <Text type="body-md-regular" style={styles.label}>
        {label}
      </Text>
      {selected && (
        <Icon
          icon="CheckmarkOutline24"
          color="global.color.black"
          style={styles.checkmark}
          testID={COUNTRY_SELECTION_TEST_IDS.checkmarkIcon}
        />
      )}
    </Pressable>
  );
};
