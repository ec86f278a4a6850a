import { Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { WeekItem } from '@shop/storefront/WeekItem';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Pressable, ScrollView } from 'react-native';
import { useWeekSelectorAnalytics } from './useWeekSelectorAnalytics';
import {
  PAST_DELIVERIES_BUTTON_WIDTH,
  WEEK_SELECTOR_MARGIN,
  WEEK_SELECTOR_WIDTH,
  weekSelectorStylesConfig,
} from './WeekSelector.styles';
import { WeekSelectorItem } from './WeekSelectorItem';

interface Props {
  weeks?: readonly WeekItem[];
  selectedWeekId?: string;
  onSelectWeek: (week: WeekItem) => void;
  onViewPastDeliveries?: () => void;
}

const noWeeks: readonly WeekItem[] = [];

/** The weeks that can be shopped for, side by side. */
export const WeekSelector = ({ weeks = noWeeks, selectedWeekId, onSelectWeek, onViewPastDeliveries }: Props) => {
  const styles = useVantileStyles(weekSelectorStylesConfig);
  const { translateRaw } = useT9n('store');
  const { trackWeekPress } = useWeekSelectorAnalytics();
  const list = useRef<ScrollView>(null);
  const fontScale = useFontScale();
  const pitch = WEEK_SELECTOR_WIDTH * fontScale + WEEK_SELECTOR_MARGIN;
  const selectedIndex = weeks.findIndex(({ id }) => id === selectedWeekId);

  const selectFirst = useEffectEvent(() => {
    const [first] = weeks;
    if (!selectedWeekId && first?.id) onSelectWeek(first);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when one of them changes
  useEffect(selectFirst, [weeks, selectedWeekId]);

  useLayoutEffect(() => {
    if (selectedIndex < 0) return;
    const scroll = () => list.current?.scrollTo({ x: selectedIndex * pitch, animated: true });
    scroll();
    // Weeks that have just been added are laid out in the next frame.
    const frame = requestAnimationFrame(scroll);
    return () => cancelAnimationFrame(frame);
  }, [selectedIndex, pitch]);

  return (
    <ScrollView
      ref={list}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      // Not a tablist, which may hold nothing but tabs: the first button leads to past orders.
      accessibilityRole="toolbar"
      accessibilityLabel={translateRaw('store.accessibility.weeks')}
      accessibilityHint={translateRaw('store.accessibility.weeks.hint')}
      style={styles.container}
      contentContainerStyle={styles.content}
    >
      <Pressable
        testID="view-past-deliveries-button"
        accessibilityRole="button"
        accessibilityLabel={translateRaw('store.week-selector.past-deliveries.button.accessibility.label')}
        accessibilityHint={translateRaw('store.week-selector.past-deliveries.button.accessibility.hint')}
        onPress={onViewPastDeliveries}
        style={[styles.pastDeliveries, { maxWidth: PAST_DELIVERIES_BUTTON_WIDTH * fontScale }]}
      >
        <Text type="body-xs-bold" decoration="link" style={styles.pastDeliveries_text}>
          {translateRaw('store.week-selector.past-deliveries.button.text')}
        </Text>
      </Pressable>
      {weeks.map((week) => (
        <WeekSelectorItem
          key={week.id}
          week={week}
          isSelected={week.id === selectedWeekId}
          onPress={() => {
            onSelectWeek(week);
            trackWeekPress(week);
          }}
        />
      ))}
    </ScrollView>
  );
};
