import { Tag } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { TEST_IDS } from '../testIds';

export const DiscountAppliedPill = () => {
  const { translateRaw } = useT9n('reactivation');
  return (
    <Tag
      size="sm"
      radius="pill"
      backgroundColor="global.color.korvaneForest.200"
      color="alias.color.neutral.foreground.default"
      testID={TEST_IDS.DISCOUNT_PILL}
    >
      {translateRaw('homepage.header.plan_details.discount_applied_badge')}
    </Tag>
  );
};
