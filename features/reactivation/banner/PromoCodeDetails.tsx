import { createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable, View } from 'react-native';
import { TEST_IDS } from '../testIds';
import type { Voucher } from '../vouchers/Voucher';

const stylesConfig = createStylesConfig({
  compactRow: { flexDirection: 'row', marginTop: 'global.spacing.xs' },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.xs',
    borderRadius: 'alias.borderRadius.card',
    backgroundColor: 'global.color.korvaneCyan.100',
  },
  compact: { flexShrink: 1, paddingHorizontal: 'global.spacing.sm2', paddingVertical: 'global.spacing.xs' },
  card: { padding: 'global.spacing.sm2' },
  texts: { flex: 1 },
  text: { flexShrink: 1, color: 'global.color.korvaneCyan.800' },
});

interface CompactProps {
  ctaText: string;
  onPress: () => void;
}

/** The small form: for the collapsed banner, and for a voucher without a text of its own. */
export const PromoCodeDetailsCompact = ({ ctaText, onPress }: CompactProps) => {
  const styles = useVantileStyles(stylesConfig);
  const testID = TEST_IDS.PROMO_CODE_COMPACT_BUTTON;
  return (
    <View style={styles.compactRow} testID={testID}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={[styles.offer, styles.compact]}
        testID={`${testID}-button`}
      >
        <Icon
          icon="TagPercentageFilled24"
          color="global.color.korvaneCyan.800"
          accessible={false}
          testID={`${testID}-icon`}
        />
        <Text type="body-sm-bold" style={styles.text} testID={`${testID}-text`}>
          {ctaText}
        </Text>
      </Pressable>
    </View>
  );
};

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
