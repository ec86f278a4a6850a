import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { createStylesConfig, Icon, type IconName, Text, useVantileStyles } from '@libs/design-system';
import type { Translations } from '@libs/i18n/translations';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import type { Duration, QuickInfoItem } from '../getShoppableProductQuickInfo';

/** "45 min", "1h 30min" or "2h"; empty for less than a minute. */
export const getDurationText = ({ hours, minutes }: Duration, { translateRaw }: Translations): string => {
  const hour = hours ? `${hours}${translateRaw('features.ProductCard.preparation-time.hours')}` : '';
  const unit = minutes ? translateRaw('features.ProductCard.preparation-time.minutes') : '';
  if (!unit) return hour;
  return hour ? `${hour} ${minutes}${unit}` : `${minutes} ${unit}`;
};

/** The icon of each fact, and the one that praises the product for it. The text beside it says what it is. */
const icons: Record<QuickInfoItem['type'], { icon: IconName; highlighted?: IconName }> = {
  calories: { icon: 'FlameFilled16', highlighted: 'FlameMagicFilled16' },
  protein: { icon: 'MuscleProteinFilled16', highlighted: 'MuscleSparkleFilled16' },
  prepTime: { icon: 'WhiskFilled16', highlighted: 'WhiskFastFilled16' },
  totalTime: { icon: 'ClockFilled16', highlighted: 'ClockFastFilled16' },
  servings: { icon: 'ProfileFilled24' },
};

const getQuickInfoIcon = ({ type, highlight }: QuickInfoItem) => {
  const { icon, highlighted } = icons[type];
  return highlight && highlighted ? { icon: highlighted, isHighlighted: true } : { icon, isHighlighted: false };
};

const getQuickInfoText = (item: QuickInfoItem, translations: Translations): string => {
  const { translateRaw } = translations;
  switch (item.type) {
    case 'totalTime':
    case 'prepTime':
      return getDurationText(item.value, translations);
    case 'calories':
      return `${item.value} ${translateRaw('features.ProductCard.info.calories')}`;
    case 'protein': {
      const grams = translateRaw('features.ProductCard.info.grams', { amount: item.value });
      return `${grams} ${translateRaw('features.ProductCard.info.protein.largecard')}`;
    }
    case 'servings':
      return `${item.value} ${translateRaw('features.ProductCard.quick-info.servings')}`;
  }
};

const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    // Large texts take a second row rather than lose their ends.
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 'global.spacing.sm1',
    rowGap: 'global.spacing.xxs',
  },
  item: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 'global.spacing.xxs' },
  icon: { maxWidth: 16, maxHeight: 16 },
  text: { flexShrink: 1 },
});

const isTime = ({ type }: QuickInfoItem) => type === 'totalTime' || type === 'prepTime';

const Item = ({ item }: { item: QuickInfoItem }) => {
  const styles = useVantileStyles(stylesConfig);
  const translations = useT9n('features.ProductCard');
  const { icon, isHighlighted } = getQuickInfoIcon(item);

  return (
    <View style={styles.item}>
      <Icon
        icon={icon}
        color={isHighlighted ? 'alias.color.positive.foreground.default' : 'alias.color.neutral.foreground.default'}
        style={styles.icon}
      />
      <Text type={item.textType} numberOfLines={1} style={styles.text}>
        {getQuickInfoText(item, translations)}
      </Text>
    </View>
  );
};

/** The short facts of a product in one row. Nobody cooks a ready meal, so its times say nothing. */
export const QuickInfo = ({ items }: { items: readonly QuickInfoItem[] }) => {
  const styles = useVantileStyles(stylesConfig);
  const isReadyToEat = useIsReadyToEat();
  const shown = isReadyToEat ? items.filter((item) => !isTime(item)) : items;

  return (
    <View style={styles.row}>
      {shown.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a type may come twice.
        <Item key={`${item.type} ${index}`} item={item} />
      ))}
    </View>
  );
};
