import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { ToastMessage } from './toastStore';

/** A press on the toast's link calls `onPress`, or else opens the named route in the root that shows the toast. */
export const useToastAction = (action: ToastMessage['action'], onDone: () => void) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  const handleActionPress = () => {
    if (action?.onPress) action.onPress();
    else if (action?.screenName) navigation.navigate(action.screenName, action.params ?? {});
    onDone();
  };
  return { handleActionPress };
};
