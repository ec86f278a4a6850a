import { useIsActing } from '@app/acting-instance/useIsActing';
import { OptionalPart } from '@app/error-boundary/OptionalPart';
import { Drawer } from '@libs/design-system';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { SubscriptionQuestion } from './drawer/SubscriptionQuestion';
import { useAddonSubscriptionModal } from './useAddonSubscriptionModal';

interface Props {
  /** The week of the screen that mounts it. */
  week?: string;
}

/**
 * The drawer in which a customer subscribes to an add-on, changes how many come, skips it or cancels. Each shopping screen
 * mounts its own, because a phone can't open a sheet from a screen that lies below another. All of them follow one store;
 * only the one on the focused screen, in the root that the customer touched last, opens.
 */
export const AddonSubscriptionModal = (props: Props) =>
  useIsFocused() && (
    <OptionalPart name="AddonSubscriptionModal">
      <ModalInFront {...props} />
    </OptionalPart>
  );

const ModalInFront = ({ week }: Props) => {
  const { isAddonSubscription, productId, type, action, hide } = useAddonSubscriptionModal();
  const isOpen = useIsActing('add-on-subscription') && isAddonSubscription;

  // Closing empties the store at once. The add-on stays here until the drawer has slid out of sight.
  const [shown, setShown] = useState({ isOpen: false, opening: 0, productId, type, action });
  if (isOpen !== shown.isOpen) {
    setShown(isOpen ? { isOpen, opening: shown.opening + 1, productId, type, action } : { ...shown, isOpen });
  }

  if (shown.opening === 0) return null;
  return (
    <Drawer visible={isOpen} sizes={['auto', '90%']} hideCloseButton onDismiss={hide} testID="add-on-subscription">
      {shown.productId && (
        <SubscriptionQuestion
          key={shown.opening}
          productId={shown.productId}
          type={shown.type}
          action={shown.action}
          week={week || undefined}
        />
      )}
    </Drawer>
  );
};
