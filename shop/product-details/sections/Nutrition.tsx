/*
 * Shows the nutrition values of the loaded product as a table with a disclaimer below. If there
 * are amounts per 100 g, two tabs above it switch between those and the amounts per serving. The
 * chosen tab is kept as an index in local state, from which both the shown amount and the unit in
 * the spoken text follow.
 */
import { RenderSanitizedHTML } from '@app/rich-text/RenderSanitizedHTML';
import { createStylesConfig, speakForChildren, TabGroup, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { View } from 'react-native';
import { useData } from '../data/DataProvider';

const stylesConfig = createStylesConfig({
  table: { gap: 'global.spacing.sm1' },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.xs',
    borderBottomWidth: 'global.borderWidth.xs',
    borderBottomColor: 'alias.color.elevation.border.divider.base',
  },
  name: { flexShrink: 1 },
  disclaimer: {
    color: 'alias.color.elevation.foreground.subtle',
    fontSize: 'global.fontSize.body.bodyS',
    lineHeight: 'global.lineHeight.md1',
  },
});

export const Nutrition = () => {
  const styles = useVantileStyles(stylesConfig);
  const { productDetails } = useData();
  const { translateRaw } = useT9n('recipe-detail');
  const [tabIndex, setTabIndex] = useState(0);
  const nutrition = productDetails?.product.nutrition;
  // Has to stay below the hooks, which React needs in the same order on each render. It covers a
  // missing product as well as a missing or empty list.
  if (!nutrition?.length) return null;

  // The order matters: the code below takes index 0 for a serving and index 1 for 100 g.
  const tabs = [
    { id: 'per-serving', title: translateRaw('recipe-detail.recipe-detail.per-serving') },
    { id: 'per-100g', title: translateRaw('recipe-detail.recipe-detail.per-100g') },
  ];
  // One row with such an amount is enough for the tabs to appear.
  const hasAmountsPer100g = nutrition.some(({ displayAmountPer100g }) => displayAmountPer100g);
  // The index alone won't do: it can still be 1 from an earlier product when the current one has
  // no amounts per 100 g, and then the table falls back to servings.
  const isPer100g = hasAmountsPer100g && tabIndex === 1;
  const unit = tabs[isPer100g ? 1 : 0]?.title;

  return (
    <View style={styles.table}>
      {hasAmountsPer100g && (
        <TabGroup tabs={tabs} activeTabIndex={tabIndex} onTabIndexChange={setTabIndex} expandToFullWidth />
      )}
      <View>
        {nutrition.map(({ type, name, displayAmount, displayAmountPer100g }) => {
          // A row can lack its amount per 100 g while others have one, and then gets a dash.
          const amount = isPer100g ? (displayAmountPer100g ?? '–') : displayAmount;
          const spokenText = `${name}, ${unit}: ${amount}`;
          return (
            <View key={type} style={styles.row} {...speakForChildren(spokenText)}>
              <Text accessible={false} style={styles.name}>
                {name}
              </Text>
              <Text type="body-md-bold" accessible={false}>
                {amount}
              </Text>
            </View>
          );
        })}
      </View>
      <RenderSanitizedHTML
        source={{ html: translateRaw('recipe-detail.nutritional-values.disclaimer') }}
        style={styles.disclaimer}
      />
    </View>
  );
};
