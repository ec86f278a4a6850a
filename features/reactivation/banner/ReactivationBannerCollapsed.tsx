import { createStylesConfig, Icon, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useReactivationBannerContext } from '../ReactivationBannerProvider';
import { TEST_IDS } from '../testIds';
import { PromoCodeDetailsCompact } from './PromoCodeDetails';
import { useReviewPlan } from './useReviewPlan';

const stylesConfig = createStylesConfig({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    paddingHorizontal: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.xs',
    backgroundColor: 'alias.color.interactive.button.foreground.darkest',
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xs' },
  texts: { flex: 1 },
  white: { color: 'global.color.white' },
});

export interface BarPlace {
  /** How far the list below is scrolled. */
  scrollY: SharedValue<number>;
  /** Height of the banner at the top of that list; 0 until it is laid out. */
  bannerHeight: number;
}

/** Height of the bar with an offer in it, at normal text size. It appears when just this much of the banner is in sight. */
export const BAR_HEIGHT = 104;

/**
 * A window that is lower, at normal text size, gets no bar: greeting, bar and floating button would cover most of the list,
 * and the button leads to the same page.
 */
const LEAST_WINDOW_HEIGHT = 450;

const Bar = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('reactivation');
  const { activeVoucher, availableVoucher, applyVoucher } = useReactivationBannerContext();
  const reviewPlan = useReviewPlan();

  return (
    <View style={styles.bar}>
      <Pressable accessibilityRole="button" onPress={reviewPlan} style={styles.link} testID={TEST_IDS.COLLAPSED_BANNER}>
        <View style={styles.texts}>
          <Text type="body-md-bold" style={styles.white} testID={TEST_IDS.COLLAPSED_TITLE}>
            {translateRaw('homepage.header.reactivate_your_plan_title')}
          </Text>
          <Text type="body-xs-regular" style={styles.white} testID={TEST_IDS.COLLAPSED_DESCRIPTION}>
            {activeVoucher?.discountInfo?.collapsedDiscountAppliedMessage ??
              translateRaw('homepage.header.no_discount.reactivate_your_plan_subtitle')}
          </Text>
        </View>
        <Icon icon="ChevronRightOutline16" color="global.color.white" accessible={false} />
      </Pressable>
      {availableVoucher && (
        <PromoCodeDetailsCompact
          ctaText={
            availableVoucher.discountInfo?.collapsedDiscountAvailableMessage ||
            translateRaw('homepage.header.reactivate.promo_badge_cta')
          }
          onPress={() => applyVoucher(availableVoucher)}
        />
      )}
    </View>
  );
};

/** One line in place of the banner, once that has been scrolled away. */
export const ReactivationBannerCollapsed = ({ scrollY, bannerHeight }: BarPlace) => {
  const [isCollapsed, setIsCollapsed] = useState(false);
  const hasRoom = useWindowDimensions().height / useFontScale() >= LEAST_WINDOW_HEIGHT;
  useAnimatedReaction(
    () => bannerHeight > 0 && scrollY.get() > bannerHeight - BAR_HEIGHT,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsCollapsed, now);
    },
    [bannerHeight],
  );
  return isCollapsed && hasRoom && <Bar />;
};
