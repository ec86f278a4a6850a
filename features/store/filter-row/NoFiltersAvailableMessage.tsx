import { Divider, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { AdvancedFilterTag } from '@shop/filters/AdvancedFilterTag';
import { stylesConfig } from '@shop/filters/FilterList.styles';
import { ScrollView, View } from 'react-native';

/** Takes the place of the filters in a category that has none. */
export const NoFiltersAvailableMessage = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');

  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      <AdvancedFilterTag accessibilityLabel={translateRaw('store.accessibility.no-filters')} />
      <View aria-hidden>
        <Divider variant="vertical" style={styles.divider} />
      </View>
      <Text type="body-sm-regular">{translateRaw('store.filtering.no-filters-available.message')}</Text>
    </ScrollView>
  );
};
