import type { ComponentType } from 'react';

/**
 * Marks a pressable that customers select: a tag, a radio button, a tab. React Native tells both screen readers of the
 * `selected` state itself, so the pressable serves as it is; a platform that needs more gets it here, for all of them.
 */
export const withSelectable = <Props extends object>(Pressable: ComponentType<Props>) => Pressable;
