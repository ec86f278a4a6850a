import { actionOverridesMapSelector } from '../selection/selectors';
import { useMealSelection } from '../selection/useMealSelection';

/** What the server says of one action on a product, such as "Subscribe"; nothing where it has no objection. */
export const useActionOverride = (productId: string, action: 'Subscribe' | 'Unsubscribe') =>
  useMealSelection((store) =>
    actionOverridesMapSelector(store)[productId]?.actionsOverrides?.find(({ type }) => type === action),
  );
