import { useEffect, useEffectEvent } from 'react';
import { useDiscardModalStore } from '../selection/useDiscardModalStore';
import { QuestionDialog } from './QuestionDialog';
import { useDiscardViewInfo } from './useDiscardViewInfo';
import { useTracking } from './useTracking';

/** Comes up when a customer would leave a box that is too small: more meals, or back to the last good selection. */
export const DiscardModal = () => useDiscardModalStore(({ isBelowMinimum }) => isBelowMinimum) && <DiscardDialog />;

const DiscardDialog = () => {
  const info = useDiscardViewInfo();
  const { trackShoppingActionsHeaderCancel } = useTracking();
  const trackDisplay = useEffectEvent(() => trackShoppingActionsHeaderCancel('display'));
  useEffect(() => trackDisplay(), []);

  return (
    <QuestionDialog
      testID="discard-dialog"
      title={info.title}
      description={info.message}
      acceptButton={info.primaryButton}
      declineButton={info.secondaryButton}
      onAccept={info.onDismiss}
      onDecline={info.onDiscard}
      onDismiss={info.onDialogDismiss}
    />
  );
};
