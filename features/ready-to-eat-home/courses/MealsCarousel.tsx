import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { useStoreNavigation } from '@shop/navigation/useStoreNavigation';
import { type CarouselItem, editMealsButton } from './CarouselItem';
import { CourseStrip } from './CourseStrip';

interface Props {
  meals: readonly CarouselItem[];
  deliverySize: number;
  week: string;
  isSubscriptionCancelled?: boolean;
}

export const MealsCarousel = ({ meals, week, ...tile }: Props) => {
  const navigation = useStoreNavigation();
  const openStore = () => navigation.navigate(StoreStackRoutes.Storefront, { selectedWeek: week });
  return (
    <CourseStrip
      {...tile}
      kind="meal"
      courses={meals}
      week={week}
      viewAll={{ id: editMealsButton.id, onPress: openStore }}
      testID={`homeRecipeSlider-${week}`}
    />
  );
};
