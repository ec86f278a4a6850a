import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { type CarouselItem, editAddonsButton } from './CarouselItem';
import { CourseStrip } from './CourseStrip';
import { useHomeUpsell } from './useHomeUpsell';

const stylesConfig = createStylesConfig({
  strip: { marginTop: 'global.spacing.sm2', paddingBottom: 'global.spacing.xs' },
});

interface Props {
  addOns: readonly CarouselItem[];
  deliverySize: number;
  week: string;
  isSubscriptionCancelled?: boolean;
}

export const AddonsCarousel = ({ addOns, week, ...tile }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { navigateToUpsell } = useHomeUpsell();
  return (
    <CourseStrip
      {...tile}
      kind="addon"
      courses={addOns}
      week={week}
      viewAll={{ id: editAddonsButton.id, onPress: () => navigateToUpsell({ weekId: week }) }}
      style={styles.strip}
      testID={`homeAddonsSlider-${week}`}
    />
  );
};
