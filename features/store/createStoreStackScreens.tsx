import type { NativeStackNavigationOptions, NativeStackScreenProps } from '@react-navigation/native-stack';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import type { ComponentType } from 'react';
import { PromotionModule } from '../add-on-market/PromotionModule';
import { UpsellModule } from '../add-on-market/UpsellModule';
import { Cart } from '../cart/Cart';
import { OrderConfirmationModule } from '../cart/order-confirmation/OrderConfirmationModule';
import { ProductDetails } from '../product-details/ProductDetails';
import { StorefrontModule } from './storefront/StorefrontModule';

interface StoreScreen<Name extends StoreStackRoutes> {
  /** Loads the screen's code when the route opens. */
  getComponent: () => ComponentType<NativeStackScreenProps<StoreStackParamsList, Name>>;
  animation?: NativeStackNavigationOptions['animation'];
}

/** A screen joins the stacks with its line here. */
const screens: { [Name in StoreStackRoutes]: StoreScreen<Name> } = {
  [StoreStackRoutes.Storefront]: { getComponent: () => StorefrontModule },
  [StoreStackRoutes.ProductDetails]: { getComponent: () => ProductDetails, animation: 'slide_from_right' },
  [StoreStackRoutes.Cart]: { getComponent: () => Cart, animation: 'slide_from_bottom' },
  [StoreStackRoutes.Promotion]: { getComponent: () => PromotionModule },
  [StoreStackRoutes.Upsell]: { getComponent: () => UpsellModule },
  [StoreStackRoutes.OrderConfirmation]: {
    getComponent: () => OrderConfirmationModule,
    animation: 'slide_from_bottom',
  },
};

interface ScreenProps {
  name: StoreStackRoutes;
  // biome-ignore lint/suspicious/noExplicitAny: the list above holds each screen to the parameters of its route.
  getComponent: () => ComponentType<any>;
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
  Object.values(StoreStackRoutes).map((name) => (
    <Stack.Screen
      key={name}
      name={name}
      getComponent={screens[name].getComponent}
      initialParams={initialProps[name]}
      options={{
        animation: name === StoreStackRoutes.Cart && slideCartFromRight ? 'slide_from_right' : screens[name].animation,
      }}
    />
  ));
