import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useEditRecipeHasUnsavedChanges } from './useEditRecipeStore';

/**
 * Stops whatever would close the screen while there are unsaved changes, until the customer has confirmed. `leave`
 * first switches the guard off, and the next effect closes the screen.
 */
export const useLeaveGuard = () => {
  const navigation = useNavigation();
  const hasUnsavedChanges = useEditRecipeHasUnsavedChanges();
  const [heldAction, setHeldAction] = useState<NavigationAction>();
  const [isLeaving, setIsLeaving] = useState(false);

  usePreventRemove(hasUnsavedChanges && !isLeaving, ({ data }) => setHeldAction(data.action));
  useEffect(() => {
    if (!isLeaving) return;
    // Dispatching the very action that was stopped keeps the navigation from asking this screen again.
    if (heldAction) navigation.dispatch(heldAction);
    else navigation.goBack();
  }, [isLeaving, heldAction, navigation]);

  return {
    isAsking: heldAction !== undefined && !isLeaving,
    leave: () => setIsLeaving(true),
    stay: () => setHeldAction(undefined),
  };
};
