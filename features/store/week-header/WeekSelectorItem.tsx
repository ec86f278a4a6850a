import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { WeekItem } from '@shop/storefront/WeekItem';
import { Pressable, View } from 'react-native';
import { describeWeek, hintAtWeek } from './describeWeek';
import { weekSelectorStylesConfig } from './WeekSelector.styles';

interface Props {
  week: WeekItem;
  isSelected: boolean;
  onPress: () => void;
}

export const WeekSelectorItem = ({ week, isSelected, onPress }: Props) => {
  const styles = useVantileStyles(weekSelectorStylesConfig);
  const { translateRaw } = useT9n('store');
  const textStyle = isSelected ? styles.text_selected : styles.text;
  const pausedText = translateRaw('store.delivery-status.paused');

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      accessibilityLabel={describeWeek(week, translateRaw, isSelected)}
      accessibilityHint={hintAtWeek(week, translateRaw)}
      hitSlop={4}
      onPress={onPress}
      style={[styles.week, isSelected && styles.week_selected]}
    >
      <Text type="body-xs-regular" style={textStyle}>
        {week.isSkipped ? pausedText : week.deliveryDay}
      </Text>
      <View style={styles.date}>
        {week.isSkipped && (
          <Icon
            icon="PauseFilled16"
            altText={pausedText}
            color={isSelected ? 'alias.color.elevation.foreground.base' : 'alias.color.neutral.foreground.inverse'}
          />
        )}
        <Text type="headline-sm" decoration={week.isSkipped ? 'strikethrough' : 'none'} style={textStyle}>
          {week.deliveryDate}
        </Text>
      </View>
    </Pressable>
  );
};
