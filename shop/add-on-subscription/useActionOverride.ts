import { useShallow } from 'zustand/react/shallow';
import { actionOverridesMapSelector } from '../selection/selectors';
import { useMealSelection } from '../selection/useMealSelection';

/** What the server says of one action on a product, such as "Subscribe"; nothing where it has no objection. */
export const useActionOverride = (productId: string, action: 'Subscribe' | 'Unsubscribe') =>
  useMealSelection(
    // Each save brings the same again.
    useShallow((store) =>
      actionOverridesMapSelector(store)[productId]?.actionsOverrides?.find(({ type }) => type === action),
    ),
  );
