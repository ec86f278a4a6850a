/*
 * Shows CalendarIcon with one fixed date across its variants, disabled, and in four locales, so
 * that the date stays the same from run to run.
 */
import { CalendarIcon } from '@libs/design-system';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

/**
 * Noon UTC is still 5 March in local zones from UTC-12 to just short of UTC+12. Midnight UTC would
 * already be 4 March anywhere west of Greenwich.
 */
const date = new Date('2027-03-05T12:00:00Z');
const variants = ['brandActive', 'neutralActive', 'pastDeliveries', 'shifts', 'skipped'] as const;
const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });

export const story: Story = {
  'by state of the delivery': () => (
    <View style={styles.row}>
      {variants.map((variant) => (
        <CalendarIcon key={variant} date={date} variant={variant} />
      ))}
    </View>
  ),
  disabled: () => <CalendarIcon date={date} disabled />,
  'other languages': () => (
    <View style={styles.row}>
      {['de-AT', 'fr-FR', 'nl-NL', 'sv-SE'].map((locale) => (
        <CalendarIcon key={locale} date={date} locale={locale} />
      ))}
    </View>
  ),
};
