/*
 * Shows a date as a tile of weekday, day and month, and speaks for it with a single label. The
 * locale tag is turned into a date-fns locale first, and both the shown texts and the label are
 * made from that. The tile stores its measured size in state, since the strokes that cross it out
 * are drawn to that size and can appear only in a later render.
 */
import type { Locale } from 'date-fns';
import { useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useFontScale } from '../../accessibility/accessibilityScale';
import { speakForChildren } from '../../accessibility/speakForChildren';
import { useWords } from '../../accessibility/useWords';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Text } from '../Text/Text';
import { type CalendarIconVariant, stylesConfig } from './CalendarIcon.styles';
import { defaultAccessibilityLabel, getTileTexts } from './calendarDay';
import { Diagonal } from './Diagonal';
import { getDateLocale } from './dateLocale';

/**
 * Wrapped so that it takes flags paired with styles, such as `disabled` with `disabledStyle`.
 */
const Tile = createVantileStyledComponent(View);

interface Props {
  /** The tile shows its day in UTC. */
  date: Date;
  variant?: CalendarIconVariant;
  disabled?: boolean;
  /** A tag such as "de-AT". */
  locale?: string;
  testID?: string;
  /**
   * Replaces the whole default label. It receives the date as passed in, so it must read the UTC
   * fields to agree with the tile, and a date-fns locale rather than the tag.
   */
  accessibilityLabel?: (date: Date, variant: CalendarIconVariant, locale: Locale) => string;
  /**
   * Dropped along with the label while the tile is disabled.
   */
  accessibilityHint?: string;
}

export const CalendarIcon = ({
  date,
  variant = 'brandActive',
  disabled = false,
  locale = 'en-US',
  testID = 'calendar-icon',
  accessibilityLabel,
  accessibilityHint,
}: Props) => {
  const say = useWords();
  const fontScale = useFontScale();
  // `fontScale` belongs in the list because the gap between the texts is multiplied by it.
  const styles = useVantileStyles(stylesConfig({ variant, fontScale }), [variant, fontScale]);
  const [dimensions, setDimensions] = useState({ width: 0, height: 0 });
  const dateLocale = getDateLocale(locale);
  const { weekday, day, month } = getTileTexts(date, dateLocale);

  // The default steps in when no function is passed; an empty string returned by one is kept as
  // the label.
  const label =
    accessibilityLabel?.(date, variant, dateLocale) ?? defaultAccessibilityLabel(date, variant, dateLocale, say);

  const isCrossedOut = variant === 'skipped' || disabled;
  // Both sides are 0 until the first layout. `Diagonal` divides height by width, and 0 / 0 would
  // give it `NaN` for coordinates.
  const isMeasured = dimensions.width > 0 && dimensions.height > 0;
  // The later style wins, so the disabled colour replaces the variant's.
  const textStyle = [styles.text, disabled && styles.text_disabled];

  return (
    <View style={styles.wrapper}>
      <Tile
        testID={testID}
        style={styles.container}
        isPastDeliveries={variant === 'pastDeliveries'}
        isPastDeliveriesStyle={styles.container_isPastDeliveries}
        disabled={disabled}
        disabledStyle={styles.container_disabled}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => setDimensions(nativeEvent.layout)}
        {...(!disabled && speakForChildren(label, accessibilityHint))}
      >
        {isCrossedOut && isMeasured && (
          <Diagonal disabled={disabled} dimensions={dimensions} testID={`${testID}-diagonal`} />
        )}
        <View aria-hidden style={styles.contentContainer}>
          <Text type="body-xs-regular" accessible={false} style={textStyle}>
            {weekday}
          </Text>
          <Text type="body-lg-bold" accessible={false} style={[textStyle, styles.text_day]}>
            {day}
          </Text>
          <Text type="body-xs-regular" accessible={false} style={textStyle}>
            {month}
          </Text>
        </View>
      </Tile>
    </View>
  );
};
