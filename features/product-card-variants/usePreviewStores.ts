import { useAddonSubscriptionModal } from '@shop/add-on-subscription/useAddonSubscriptionModal';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useEffect } from 'react';
import type { CardParameters } from './cardParameters';
import { createPreviewSelection, PREVIEW_SELECTION_ID } from './createPreviewSelection';

/** Gives the cards a box of their own, unless another screen has loaded a customer's: then they show that one. */
const usePreviewSelection = (parameters: CardParameters) => {
  useEffect(() => {
    const { selection, overrideSelection } = useMealSelection.getState();
    if (!selection || selection.id === PREVIEW_SELECTION_ID) overrideSelection(createPreviewSelection(parameters));
  }, [parameters]);

  useEffect(
    () => () => {
      const { selection, resetSelection } = useMealSelection.getState();
      if (selection?.id === PREVIEW_SELECTION_ID) resetSelection();
    },
    [],
  );
};

/** No drawer opens from here; afterwards it does again. */
const useWithoutSubscriptionModal = () => {
  useEffect(() => {
    useAddonSubscriptionModal.setState({ show: () => undefined });
    return () => useAddonSubscriptionModal.setState({ show: useAddonSubscriptionModal.getInitialState().show });
  }, []);
};

export const usePreviewStores = (parameters: CardParameters) => {
  usePreviewSelection(parameters);
  useWithoutSubscriptionModal();
};
