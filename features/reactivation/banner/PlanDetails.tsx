import { createStylesConfig, Icon, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable, View } from 'react-native';
import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { useReactivationBannerContext } from '../ReactivationBannerProvider';
import { TEST_IDS } from '../testIds';
import { MealPlan } from './MealPlan';
import { useReviewPlan } from './useReviewPlan';

// What the plan's texts need at normal text size. Where less is left beside the link, the link stands below them.
const PLAN_WIDTH = 150;

const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 'global.spacing.xs',
    padding: 'global.spacing.sm2',
    borderRadius: 'alias.borderRadius.card',
    backgroundColor: 'alias.color.interactive.button.foreground.darkest',
  },
  plan: { flexGrow: 1, flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center' },
  white: { color: 'global.color.white' },
});

/** What the plan brings and costs; leads to the host's page about it. */
export const PlanDetails = ({ subscription }: { subscription: ReactivationSubscription }) => {
  const styles = useVantileStyles(stylesConfig);
  const flexBasis = PLAN_WIDTH * useFontScale();
  const { translateRaw } = useT9n('reactivation');
  const { activeVoucher } = useReactivationBannerContext();
  const reviewPlan = useReviewPlan();

  return (
    <Pressable accessibilityRole="button" onPress={reviewPlan} style={styles.row} testID={TEST_IDS.PLAN_DETAILS_BUTTON}>
      <View style={[styles.plan, { flexBasis }]}>
        <MealPlan
          meals={subscription.meals}
          servings={subscription.servings}
          pricePerServing={subscription.pricePerServing}
          voucher={activeVoucher}
          zipCode={subscription.shippingAddress.postcode}
        />
      </View>
      <View style={styles.link} testID={TEST_IDS.REVIEW_PLAN_BUTTON}>
        <Text type="body-sm-bold" decoration="link" style={styles.white}>
          {translateRaw('homepage.header.review_plan_cta')}
        </Text>
        <Icon icon="ChevronRightOutline16" color="global.color.white" accessible={false} />
      </View>
    </Pressable>
  );
};
