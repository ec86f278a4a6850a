import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import type { QuickInfoItem } from '../getShoppableProductQuickInfo';
import { getQuickInfoIcon, getQuickInfoText } from './quickInfoLooks';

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
