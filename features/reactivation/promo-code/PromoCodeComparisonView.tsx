import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { TEST_IDS } from '../testIds';
import type { Voucher } from '../vouchers/Voucher';
import { ServingPrice } from './ServingPrice';

const looks = {
  current: {
    background: 'global.color.korvane.layoutNatural.100',
    color: 'alias.color.neutral.foreground.default',
    discountColor: 'alias.color.positive.foreground.default',
  },
  new: {
    background: 'global.color.korvaneForest.800',
    color: 'global.color.white',
    discountColor: 'global.color.korvaneForest.200',
  },
} as const;

const stylesConfig = (look: keyof typeof looks) =>
  createStylesConfig({
    block: { gap: 'global.spacing.xs' },
    box: {
      padding: 'global.spacing.sm2',
      borderRadius: 'alias.borderRadius.card',
      backgroundColor: looks[look].background,
    },
    message: { color: looks[look].color },
  });

interface BlockProps {
  look: keyof typeof looks;
  title: string;
  voucher?: Voucher;
  servings: number;
  testID: string;
}

const VoucherBlock = ({ look, title, voucher, servings, testID }: BlockProps) => {
  const styles = useVantileStyles(stylesConfig(look), [look]);
  const { color, discountColor } = looks[look];
  return (
    <View style={styles.block} testID={testID}>
      <Text type="body-md-bold">{title}</Text>
      <View style={styles.box}>
        <Text type="body-md-bold" style={styles.message}>
          {voucher?.discountInfo?.shortPromoDetailsMessage}
        </Text>
        {voucher?.priceInfo && (
          <ServingPrice
            servings={servings}
            price={voucher.priceInfo.initialPricePerServing}
            discountedPrice={voucher.priceInfo.discountedPricePerServing}
            color={color}
            discountColor={discountColor}
            testID={testID}
          />
        )}
      </View>
    </View>
  );
};

interface Props {
  currentVoucher?: Voucher;
  newVoucher?: Voucher;
  servings?: number;
}

export const PromoCodeComparisonView = ({ currentVoucher, newVoucher, servings = 0 }: Props) => {
  const { translateRaw } = useT9n('reactivation');
  return (
    <>
      <VoucherBlock
        look="current"
        title={translateRaw('homepage.update_promo_drawer.current_title')}
        voucher={currentVoucher}
        servings={servings}
        testID={TEST_IDS.PROMO_CODE_SWAP_CURRENT}
      />
      <VoucherBlock
        look="new"
        title={translateRaw('homepage.update_promo_drawer.new_promo_title')}
        voucher={newVoucher}
        servings={servings}
        testID={TEST_IDS.PROMO_CODE_SWAP_NEW}
      />
    </>
  );
};
