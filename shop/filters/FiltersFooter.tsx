import { Button, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEFAULT_STORE_CATEGORY } from '../navigation/storeLinks';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { stylesConfig } from './FiltersModal.styles';

interface Props {
  onReset: () => void;
  onApply: () => void;
}

export const FiltersFooter = ({ onReset, onApply }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const { bottom } = useSafeAreaInsets();
  const hasNoResults = useStorefrontStore(({ availableCategories }) =>
    availableCategories.some(({ id, itemCount }) => id === DEFAULT_STORE_CATEGORY && itemCount === 0),
  );

  return (
    <View style={styles.footer}>
      <View style={[styles.buttons, { marginBottom: bottom }]}>
        <Button size="sm" variant="secondary" fullWidth onPress={onReset}>
          {translateRaw('store.filtering.reset-filters')}
        </Button>
        <Button size="sm" fullWidth disabled={hasNoResults} onPress={onApply}>
          {translateRaw('store.filtering.view-results-single')}
        </Button>
      </View>
    </View>
  );
};
