import { OptionalPart } from '@app/error-boundary/OptionalPart';
import { NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { createStylesConfig, Link, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { MerchBannersCarousel } from '@shop/merch-banners/MerchBannersCarousel';
import { View } from 'react-native';
import { askHost } from '../askHost';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';
import { BrandSwitchBanner } from './BrandSwitchBanner';
import { DeliveryHolidayChangeMessage } from './DeliveryHolidayChangeMessage';

const stylesConfig = createStylesConfig({
  orders: { padding: 'global.spacing.sm2', gap: 'global.spacing.sm2' },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 'global.spacing.xs',
  },
});

interface Props {
  deliveries: readonly EnrichedDelivery[];
  scrollToHolidayDelivery: () => void;
  showMerchBanners?: boolean;
}

export const Header = ({ deliveries, scrollToHolidayDelivery, showMerchBanners = true }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('home-page-meals');
  return (
    <>
      <OptionalPart name="MerchBannersCarousel">{showMerchBanners && <MerchBannersCarousel />}</OptionalPart>
      <OptionalPart name="BrandSwitchBanner">
        <BrandSwitchBanner deliveries={deliveries} />
      </OptionalPart>
      {deliveries.length > 0 && (
        <View style={styles.orders}>
          <View style={styles.titleRow}>
            <Text type="headline-lg">{translateRaw('homepage.orders_title')}</Text>
            <Link type="body-md-bold" onPress={() => askHost(NavigationDataAccess.events.openRateTab)}>
              {translateRaw('homepage.cta_rate_meals')}
            </Link>
          </View>
          <DeliveryHolidayChangeMessage deliveries={deliveries} onPress={scrollToHolidayDelivery} />
        </View>
      )}
    </>
  );
};
