import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { DiscountAppliedPill } from '../promo-code/DiscountAppliedPill';
import { useReactivationBannerContext } from '../ReactivationBannerProvider';
import { TEST_IDS } from '../testIds';
import { PlanDetails } from './PlanDetails';
import { PromoCodeCTA } from './PromoCodeCTA';
import { PromoCodeDetails } from './PromoCodeDetails';

const stylesConfig = createStylesConfig({
  banner: {
    gap: 'global.spacing.sm2',
    padding: 'global.spacing.sm2',
    borderBottomLeftRadius: 'alias.borderRadius.card',
    borderBottomRightRadius: 'alias.borderRadius.card',
    backgroundColor: 'alias.color.brand.background.default',
  },
  plan: { gap: 'global.spacing.xs' },
  planTitle: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 'global.spacing.xs' },
  white: { color: 'global.color.white' },
});

interface Props {
  onMaxHeightChange: (height: number) => void;
}

/** The cancelled plan with its price, and what makes it cheaper. Stands at the top of a list and scrolls with it. */
export const ReactivationBannerExpanded = ({ onMaxHeightChange }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('reactivation');
  const { subscription, activeVoucher, availableVoucher, ...banner } = useReactivationBannerContext();
  if (!subscription) return null;

  return (
    <View
      style={styles.banner}
      onLayout={({ nativeEvent }) => onMaxHeightChange(nativeEvent.layout.height)}
      testID={TEST_IDS.EXPANDED_BANNER}
    >
      <View>
        <Text accessibilityRole="header" type="body-lg-bold" style={styles.white} testID={TEST_IDS.EXPANDED_TITLE}>
          {translateRaw('homepage.header.inactive_plan_title')}
        </Text>
        <Text type="body-sm-regular" style={styles.white} testID={TEST_IDS.EXPANDED_DESCRIPTION}>
          {translateRaw('homepage.header.inactive_plan_subtitle')}
        </Text>
      </View>
      <View style={styles.plan} testID={TEST_IDS.PLAN_CONTAINER}>
        <View style={styles.planTitle}>
          <Text type="body-md-bold" style={styles.white} testID={TEST_IDS.PLAN_TITLE}>
            {translateRaw('homepage.header.plan_details_title')}
          </Text>
          {activeVoucher && <DiscountAppliedPill />}
        </View>
        <PlanDetails subscription={subscription} />
      </View>
      {availableVoucher ? (
        <PromoCodeDetails voucher={availableVoucher} onApplyCodePress={() => banner.applyVoucher(availableVoucher)} />
      ) : (
        <PromoCodeCTA discountApplied={activeVoucher !== undefined} onPress={banner.showUpdatePromoCodeModal} />
      )}
    </View>
  );
};
