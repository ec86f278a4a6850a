/*
 * Passes `TabGroupNavigator` to React Navigation's factory and types the result, so that route
 * names, params, options and events are checked together. At run time there is only that one call;
 * the rest is types.
 */
import type {
  MaterialTopTabNavigationEventMap,
  MaterialTopTabNavigationProp,
} from '@react-navigation/material-top-tabs';
import {
  createNavigatorFactory,
  type NavigatorTypeBagBase,
  type ParamListBase,
  type StaticConfig,
  type TabNavigationState,
  type TypedNavigator,
} from '@react-navigation/native';
import type { TabGroupNavigationOptions } from './TabBar';
import { TabGroupNavigator } from './TabGroupNavigator';

/**
 * Tells React Navigation's types what this navigator works with.
 */
interface TabGroupTypeBag<ParamList extends ParamListBase, NavigatorID extends string | undefined> {
  ParamList: ParamList;
  NavigatorID: NavigatorID;
  State: TabNavigationState<ParamList>;
  /**
   * Lets a screen's `options` take the `tabGroup…` settings besides those of material top tabs.
   */
  ScreenOptions: TabGroupNavigationOptions;
  EventMap: MaterialTopTabNavigationEventMap;
  /**
   * One navigation prop for each route, typed by that route's own params.
   */
  NavigationList: {
    [RouteName in keyof ParamList]: MaterialTopTabNavigationProp<ParamList, RouteName, NavigatorID>;
  };
  Navigator: typeof TabGroupNavigator;
}

/** Makes a navigator whose screens are tabs, with a `TabGroup` for its bar. */
export const createTabGroupNavigator = <
  const ParamList extends ParamListBase,
  const NavigatorID extends string | undefined = string | undefined,
  const TypeBag extends NavigatorTypeBagBase = TabGroupTypeBag<ParamList, NavigatorID>,
  const Config extends StaticConfig<TypeBag> = StaticConfig<TypeBag>,
>(
  config?: Config,
): TypedNavigator<TypeBag, Config> => createNavigatorFactory(TabGroupNavigator)(config);
