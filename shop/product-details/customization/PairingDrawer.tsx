/*
 * Shows one add-on in a modal drawer by swapping the data context. Content looks the add-on up
 * among the pairings of the meal in the surrounding context, then wraps the details in a new
 * DataProvider that presents the add-on as the product. Closing from inside takes two steps:
 * isOpen hides the drawer first, and onDismiss then tells the parent.
 */
import { Drawer } from '@libs/design-system';
import { useState } from 'react';
import { SOURCE, TOP_LAYER } from '../../analytics/analyticsValues';
import { DataProvider, useData } from '../data/DataProvider';
import { DetailsAnalytics } from '../sections/DetailsAnalytics';
import { ErrorView } from '../sections/ErrorView';
import { PairingDetails } from './PairingDetails';

interface Props {
  /** The add-on whose details are shown. */
  pairingDrawerId: string;
  showSustainability: boolean;
  /** The drawer has closed. */
  onDismiss: () => void;
}

/** The details of an add-on, in a drawer over the meal that it goes with. */
export const PairingDrawer = ({ onDismiss, ...props }: Props) => {
  // Starts open because the parent mounts the drawer when an add-on is to be shown. Setting it to
  // false leaves the component mounted, so the Drawer itself can close before the parent removes
  // it.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Drawer type="modal" sizes={['auto']} hideCloseButton visible={isOpen} onDismiss={onDismiss}>
      <Drawer.ScrollView>
        <Content {...props} dismissDrawer={() => setIsOpen(false)} />
      </Drawer.ScrollView>
    </Drawer>
  );
};

const Content = ({
  pairingDrawerId,
  showSustainability,
  dismissDrawer,
}: Omit<Props, 'onDismiss'> & { dismissDrawer: () => void }) => {
  // Called outside the DataProvider rendered below, so this is still the meal's data, not the
  // add-on's.
  const { productDetails, subscriptionId, customerId, deliveryId, trackingParams } = useData();
  const pairings = productDetails?.isAddon ? [] : (productDetails?.pairings?.pair ?? []);
  // An unknown id gives -1, and pairings[-1] is undefined, so the lookup ends in ErrorView. An
  // add-on as the current product ends there too, since its list is taken as empty.
  const index = pairings.findIndex(({ product }) => product.id === pairingDrawerId);
  const addOn = pairings[index]?.product;
  if (!addOn) return <ErrorView />;

  // The position sent with events counts from 1: the third pairing has index 2 and recipePosition
  // 3.
  return (
    <DataProvider
      productDetails={{ ...addOn, type: 'ShoppableProduct', isSubscribable: false }}
      id={addOn.id}
      subscriptionId={subscriptionId}
      customerId={customerId}
      deliveryId={deliveryId}
      trackingParams={{
        ...trackingParams,
        recipePosition: index + 1,
        topLayer: trackingParams.topLayer ?? TOP_LAYER.NO_POPUP,
        source: SOURCE.CAROUSEL,
      }}
    >
      <DetailsAnalytics>
        <PairingDetails showSustainability={showSustainability} dismissDrawer={dismissDrawer} />
      </DetailsAnalytics>
    </DataProvider>
  );
};
