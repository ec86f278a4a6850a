import type { ComponentType } from 'react';
import { Platform, type PressableProps } from 'react-native';

type Spoken = Pick<PressableProps, 'accessibilityRole' | 'accessibilityState'>;

/**
 * Marks a pressable that customers select: a tag, a radio button, a tab. Screen readers hear of the `selected` state as it
 * is, but for iOS's switches: these are on or off, and one that is selected would never say which.
 */
export const withSelectable =
  <Props extends object>(Pressable: ComponentType<Props>) =>
  (props: Props) => {
    const { accessibilityRole, accessibilityState }: Spoken = props;
    if (Platform.OS !== 'ios' || accessibilityRole !== 'switch') return <Pressable {...props} />;
    const { selected, ...state } = accessibilityState ?? {};
    return <Pressable {...props} accessibilityState={{ ...state, checked: selected }} />;
  };
