import { useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Skeleton } from '@shop/product-card/Skeleton';
import { FloatingBackButton } from '@shop/screen-configuration/widgets/FloatingBackButton';
import { View } from 'react-native';
import { stylesConfig } from './PromotionModule.styles';

/** The promotion's header while it loads, with a working back button. */
export const HeaderLoader = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  return (
    <View
      style={styles.loader}
      accessibilityLabel={translateRaw('common.loading')}
      accessibilityLiveRegion="polite"
      testID="header-loader"
    >
      <Skeleton animate width="100%" height={320} />
      <FloatingBackButton />
      <View style={styles.loaderTexts}>
        <Skeleton animate width="65%" height={48} marginBottom={16} />
        <View style={styles.loaderDescription}>
          <Skeleton animate width="100%" height={20} />
          <Skeleton animate width="100%" height={20} />
          <Skeleton animate width="100%" height={20} />
        </View>
      </View>
    </View>
  );
};
