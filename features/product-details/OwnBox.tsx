import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { MealSelectionListener } from '@shop/selection/MealSelectionListener';
import { useCartSetup } from '@shop/selection/useCartSetup';
import { useIsBoxKept } from '@shop/selection/useIsBoxKept';
import { useMealSelection } from '@shop/selection/useMealSelection';

interface Props {
  weekId: string;
}

/** Loads and saves the week's box where no screen below does: a host or a link may open a product by itself. */
export const OwnBox = (props: Props) => {
  const isKeptBelow = useIsBoxKept(StoreStackRoutes.Cart);
  return isKeptBelow ? null : <Keeper {...props} />;
};

const Keeper = ({ weekId }: Props) => {
  const hasBox = useMealSelection(({ selection, owner }) => !!selection && owner.weekId === weekId);
  useCartSetup({ weekId: hasBox ? '' : weekId });
  return <MealSelectionListener deliveryId={weekId} />;
};
