import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

// biome-ignore lint/suspicious/noExplicitAny: the host decides the properties; each root states its own.
type ComponentGetter = () => ComponentType<any>;

const registerAs = (suffix: string) => (name: string, getComponent: ComponentGetter) => {
  let component: ReturnType<ComponentGetter> | undefined;
  // React Native asks again when the host changes a mounted root's properties; a new component would lose the root's state.
  AppRegistry.registerComponent(`${name}${suffix}`, () => {
    component ??= getComponent();
    return component;
  });
};

/** Make a component mountable by the host, under its name and kind; the caller wraps it in its provider chain. */
export const registerStack = registerAs('Stack');
export const registerView = registerAs('View');
export const registerScreen = registerAs('Screen');
