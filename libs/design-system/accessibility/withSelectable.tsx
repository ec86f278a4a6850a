import type { ComponentType } from 'react';
import { Platform, type PressableProps } from 'react-native';

type Spoken = Pick<PressableProps, 'accessibilityRole' | 'accessibilityState'>;

/**
 * For pressables that are selected: tags, radio buttons, segments. VoiceOver says of a switch whether it is `checked`, and
 * nothing of one that is `selected`.
 */
export const withSelectable =
  <Props extends object>(Pressable: ComponentType<Props>) =>
  (props: Props) => {
    const { accessibilityRole, accessibilityState }: Spoken = props;
    if (Platform.OS !== 'ios' || accessibilityRole !== 'switch') return <Pressable {...props} />;
    const { selected, ...state } = accessibilityState ?? {};
    return <Pressable {...props} accessibilityState={{ ...state, checked: selected }} />;
  };
