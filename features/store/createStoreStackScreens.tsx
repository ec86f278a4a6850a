import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import type { ComponentType } from 'react';

interface StoreScreen {
  name: StoreStackRoutes;
  /** Loads the screen's code when the route opens. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen states the parameters that it reads.
  getComponent: () => ComponentType<any>;
  animation?: NativeStackNavigationOptions['animation'];
}

/** A screen joins the stacks with its line here. */
const screens: StoreScreen[] = [
  { name: StoreStackRoutes.Storefront, getComponent: () => require('./storefront/StorefrontModule').StorefrontModule },
  {
    name: StoreStackRoutes.ProductDetails,
    getComponent: () => require('../product-details/ProductDetails').ProductDetails,
    animation: 'slide_from_right',
  },
  {
    name: StoreStackRoutes.Cart,
    getComponent: () => require('../cart/Cart').Cart,
    animation: 'slide_from_bottom',
  },
  {
    name: StoreStackRoutes.Promotion,
    getComponent: () => require('../add-on-market/PromotionModule').PromotionModule,
  },
  { name: StoreStackRoutes.Upsell, getComponent: () => require('../add-on-market/UpsellModule').UpsellModule },
  {
    name: StoreStackRoutes.OrderConfirmation,
    getComponent: () => require('../cart/order-confirmation/OrderConfirmationModule').OrderConfirmationModule,
    animation: 'slide_from_bottom',
  },
];

interface ScreenProps extends Pick<StoreScreen, 'name' | 'getComponent'> {
  initialParams?: StoreStackParamsList[StoreStackRoutes];
  options: NativeStackNavigationOptions;
}

interface Options {
  /** Any navigator that has the store's routes, besides others. */
  Stack: { Screen: (props: ScreenProps) => null };
  /** The host's parameters, by route. */
  initialProps: Partial<StoreStackParamsList>;
  slideCartFromRight?: boolean;
}

/** The store's routes, for every stack that leads to them. */
export const createStoreStackScreens = ({ Stack, initialProps, slideCartFromRight = false }: Options) =>
  screens.map(({ name, getComponent, animation }) => (
    <Stack.Screen
      key={name}
      name={name}
      getComponent={getComponent}
      initialParams={initialProps[name]}
      options={{
        animation: name === StoreStackRoutes.Cart && slideCartFromRight ? 'slide_from_right' : animation,
      }}
    />
  ));
