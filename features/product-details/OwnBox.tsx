import { useNavigationState } from '@react-navigation/native';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { MealSelectionListener } from '@shop/selection/MealSelectionListener';
import { useCartSetup } from '@shop/selection/useCartSetup';
import { useMealSelection } from '@shop/selection/useMealSelection';

const { Storefront, Upsell, Promotion, Cart } = StoreStackRoutes;
const keepers: string[] = [Storefront, Upsell, Promotion, Cart];

interface Props {
  weekId: string;
}

/** Loads and saves the week's box where no screen below does: a host or a link may open a product by itself. */
export const OwnBox = (props: Props) => {
  const isKeptBelow = useNavigationState(({ routes }) => routes.some(({ name }) => keepers.includes(name)));
  return isKeptBelow ? null : <Keeper {...props} />;
};

const Keeper = ({ weekId }: Props) => {
  const hasBox = useMealSelection(({ selection, owner }) => !!selection && owner.weekId === weekId);
  useCartSetup({ weekId: hasBox ? '' : weekId });
  return <MealSelectionListener deliveryId={weekId} />;
};
