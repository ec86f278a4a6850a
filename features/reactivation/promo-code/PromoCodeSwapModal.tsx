import { Button, Drawer, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { View } from 'react-native';
import { useBannerTrackUserSawPrice } from '../analytics/useBannerTrackUserSawPrice';
import { useReactivationBannerContext } from '../ReactivationBannerProvider';
import { TEST_IDS } from '../testIds';
import { DiscountAppliedPill } from './DiscountAppliedPill';
import { PromoCodeComparisonView } from './PromoCodeComparisonView';
import { PromoCodeLimitationNotice } from './PromoCodeLimitationNotice';
import { stylesConfig } from './promoCodeModals.styles';

/** Lets the customer choose when a link brings another voucher than the one that is applied. */
export const PromoCodeSwapModal = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('reactivation');
  const { activeVoucher, incomingDeeplinkVoucher, subscription, ...banner } = useReactivationBannerContext();
  useBannerTrackUserSawPrice(incomingDeeplinkVoucher, subscription?.shippingAddress.postcode);

  // The choice clears the incoming voucher at once, while the drawer still shows both as it slides away.
  const [shown, setShown] = useState({ current: activeVoucher, incoming: incomingDeeplinkVoucher });
  if (incomingDeeplinkVoucher && incomingDeeplinkVoucher !== shown.incoming) {
    setShown({ current: activeVoucher, incoming: incomingDeeplinkVoucher });
  }

  return (
    <Drawer
      testID={TEST_IDS.PROMO_CODE_SWAP_MODAL}
      visible={incomingDeeplinkVoucher !== undefined}
      onDismiss={banner.clearIncomingDeeplinkVoucher}
      sizes={['auto']}
    >
      <Drawer.ScrollView contentContainerStyle={styles.content}>
        <View style={styles.title}>
          <Text type="body-lg-bold" accessibilityRole="header" testID={TEST_IDS.PROMO_CODE_SWAP_TITLE}>
            {translateRaw('homepage.update_promo_drawer.title')}
          </Text>
          <DiscountAppliedPill />
        </View>
        <PromoCodeComparisonView
          currentVoucher={shown.current}
          newVoucher={shown.incoming}
          servings={subscription?.servings}
        />
        <PromoCodeLimitationNotice text={translateRaw('homepage.update_promo_drawer.info_subtitle')} />
        <Button size="sm" fullWidth onPress={banner.takeIncomingDeeplinkVoucher} testID={TEST_IDS.UPDATE_PROMO_BUTTON}>
          {translateRaw('homepage.update_promo_drawer.update_code_cta')}
        </Button>
        <Button
          size="sm"
          fullWidth
          variant="secondary"
          onPress={banner.clearIncomingDeeplinkVoucher}
          testID={TEST_IDS.KEEP_PROMO_BUTTON}
        >
          {translateRaw('homepage.update_promo_drawer.keep_current_cta')}
        </Button>
      </Drawer.ScrollView>
    </Drawer>
  );
};
