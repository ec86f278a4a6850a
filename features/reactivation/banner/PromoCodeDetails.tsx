import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable, View } from 'react-native';
import { TEST_IDS } from '../testIds';
import type { Voucher } from '../vouchers/Voucher';
import { PromoCodeDetailsCompact } from './PromoCodeDetailsCompact';
import { stylesConfig } from './promoCode.styles';

interface Props {
  voucher: Voucher;
  onApplyCodePress: () => void;
}

/** Offers a voucher that is not applied yet, in its own words where it has some. */
export const PromoCodeDetails = ({ voucher, onApplyCodePress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('reactivation');
  const ctaText = translateRaw('homepage.header.reactivate.promo_badge_cta');
  const message = voucher.discountInfo?.promoDetailsMessage;
  if (!message) return <PromoCodeDetailsCompact ctaText={ctaText} onPress={onApplyCodePress} />;

  return (
    <Pressable
      accessibilityRole="button"
      onPress={onApplyCodePress}
      style={[styles.offer, styles.card]}
      testID={TEST_IDS.PROMO_CODE_CONTAINER}
    >
      <Icon icon="TagPercentageFilled32" color="global.color.korvaneCyan.800" accessible={false} />
      <View style={styles.texts}>
        <Text type="body-sm-bold" style={styles.text} testID={`${TEST_IDS.PROMO_CODE_CONTAINER}-text`}>
          {message}
        </Text>
        <Text type="body-sm-bold" decoration="link" style={styles.text} testID={TEST_IDS.APPLY_CODE_BUTTON}>
          {ctaText}
        </Text>
      </View>
    </Pressable>
  );
};
