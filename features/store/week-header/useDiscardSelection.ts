import { NavigationBarDataAccess } from '@bridge/repositories/navigationBar';
import { usePreventRemove } from '@react-navigation/native';
import { useDiscardModalStore } from '@shop/selection/useDiscardModalStore';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { isBelowMinimumSelector } from '@shop/selection/useMealSelectionInfo';
import { useEffect, useRef } from 'react';

/**
 * Keeps a customer whose box is too small from leaving it unawares: the question is asked instead, also of one who
 * swipes back, and when the host asks for it. The customer then tries again.
 */
export const useDiscardSelection = () => {
  const isBelowMinimum = useMealSelection(isBelowMinimumSelector);
  const show = useDiscardModalStore((state) => state.show);
  const { data: requestedAt = 0 } = NavigationBarDataAccess.queries.useDiscardSelectionDialogState();
  const lastRequestedAt = useRef(0);

  usePreventRemove(isBelowMinimum, show);

  useEffect(() => {
    const isNewRequest = requestedAt > lastRequestedAt.current;
    lastRequestedAt.current = requestedAt;
    if (isNewRequest && isBelowMinimum) show();
  }, [requestedAt, isBelowMinimum, show]);

  return (leave: () => void) => (isBelowMinimum ? show() : leave());
};
