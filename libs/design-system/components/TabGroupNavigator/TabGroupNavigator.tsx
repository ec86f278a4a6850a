/*
 * Joins React Navigation's tab router to the pager of its material top tabs, with `TabBar` as the
 * bar. `useNavigationBuilder` turns the screens among the children into state and descriptors, and
 * the view draws the pager from them.
 */
import {
  type MaterialTopTabNavigationEventMap,
  type MaterialTopTabNavigationProp,
  MaterialTopTabView,
} from '@react-navigation/material-top-tabs';
import {
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { TabBar, type TabGroupNavigationOptions } from './TabBar';

/**
 * The omitted props are those the navigator supplies itself.
 */
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  TabGroupNavigationOptions,
  MaterialTopTabNavigationEventMap,
  MaterialTopTabNavigationProp<ParamListBase>
> &
  TabRouterOptions &
  Omit<ComponentProps<typeof MaterialTopTabView>, 'state' | 'navigation' | 'descriptors' | 'tabBar'>;

/** Screens side by side in a pager, below a `TabGroup`. */
export const TabGroupNavigator = ({
  id,
  initialRouteName,
  children,
  layout,
  screenListeners,
  screenOptions,
  screenLayout,
  backBehavior,
  ...viewProps
}: Props) => {
  // Whatever the builder or the router needs is taken from the props by name and listed here;
  // anything else ends up in `viewProps` and goes to the pager.
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabGroupNavigationOptions,
    MaterialTopTabNavigationEventMap
  >(TabRouter, {
    id,
    initialRouteName,
    children,
    layout,
    screenListeners,
    screenOptions,
    screenLayout,
    backBehavior,
  });

  // `viewProps` is spread first, so it can't replace the state, the descriptors or the bar.
  // `NavigationContent` has to wrap the view, as it provides the context that the builder set up.
  return (
    <NavigationContent>
      <MaterialTopTabView
        {...viewProps}
        state={state}
        navigation={navigation}
        descriptors={descriptors}
        tabBar={(props) => <TabBar {...props} />}
      />
    </NavigationContent>
  );
};
