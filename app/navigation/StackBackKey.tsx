import { useNavigation } from '@react-navigation/native';
import { goBackOrLeave } from './goBackOrLeave';
import { useBackKey } from './useBackKey';

/** Goes back in this root's stack, or leaves the app at its first screen. Stands before the screens, which may know better. */
export const StackBackKey = () => {
  const navigation = useNavigation();
  useBackKey(() => goBackOrLeave(navigation));
  return null;
};
