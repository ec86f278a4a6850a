import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useEditRecipeHasUnsavedChanges } from './useEditRecipeStore';

/** Holds the customer back while there is something to lose. The guard is off before the screen is left on purpose. */
export const useLeaveGuard = () => {
  const navigation = useNavigation();
  const hasUnsavedChanges = useEditRecipeHasUnsavedChanges();
  const [heldAction, setHeldAction] = useState<NavigationAction>();
  const [isLeaving, setIsLeaving] = useState(false);

  usePreventRemove(hasUnsavedChanges && !isLeaving, ({ data }) => setHeldAction(data.action));
  useEffect(() => {
    if (!isLeaving) return;
    // The action itself: it knows which screens have let it pass.
    if (heldAction) navigation.dispatch(heldAction);
    else navigation.goBack();
  }, [isLeaving, heldAction, navigation]);

  return {
    isAsking: heldAction !== undefined && !isLeaving,
    leave: () => setIsLeaving(true),
    stay: () => setHeldAction(undefined),
  };
};
