import { ProductSubscriptionStatus } from '@graphql';
import { Drawer, Spinner, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { View } from 'react-native';
import { useAddonInBox } from '../useAddonInBox';
import {
  type AddonSubscriptionModalAction,
  AddonSubscriptionModalType,
  useAddonSubscriptionModal,
} from '../useAddonSubscriptionModal';
import { useAddonSubscriptionTracking } from '../useAddonSubscriptionTracking';
import { ChangeQuantityContent } from './ChangeQuantityContent';
import { getStartQuantity } from './getStartQuantity';
import { PauseContent } from './PauseContent';
import { getPriceForQuantity } from './priceForQuantity';
import { SubscribeContent } from './SubscribeContent';
import { stylesConfig } from './SubscriptionContent.styles';
import { useAddonSubscriptionData } from './useAddonSubscriptionData';

interface Props {
  productId: string;
  type: AddonSubscriptionModalType;
  action?: AddonSubscriptionModalAction;
  week?: string;
}

const chooseContent = (type: AddonSubscriptionModalType, status: ProductSubscriptionStatus) => {
  if (type === AddonSubscriptionModalType.PAUSE) return PauseContent;
  return status === ProductSubscriptionStatus.Subscribed ? ChangeQuantityContent : SubscribeContent;
};

/**
 * What the drawer shows from one opening to its close. A button changes the box at once; the content must not follow
 * while the drawer slides away.
 */
export const SubscriptionQuestion = ({ productId, type, action, week }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const { isAddonSubscription: isOpen, hide } = useAddonSubscriptionModal();
  const box = useAddonInBox(productId);
  const details = useAddonSubscriptionData(productId, week);
  const addonData = details.state === 'success' ? details.addonData : undefined;
  const track = useAddonSubscriptionTracking({
    recipeId: addonData?.product.id,
    productSku: box.productSku,
    deliveryId: week ?? '',
  });

  const [Content] = useState(() => chooseContent(type, box.status));
  const startQuantity = getStartQuantity({ quantity: box.quantity, type, action });
  const [start, setStart] = useState(startQuantity);
  const [quantity, setQuantity] = useState(startQuantity);
  if (isOpen && start !== startQuantity) {
    setStart(startQuantity);
    setQuantity(startQuantity);
  }

  if (details.state === 'loading') {
    return (
      <View style={styles.state}>
        <Spinner size="lg" />
      </View>
    );
  }
  const price = getPriceForQuantity(addonData, quantity);
  return (
    <Drawer.ScrollView>
      {details.state === 'success' && price ? (
        <Content {...details} price={price} quantity={quantity} setQuantity={setQuantity} track={track} hide={hide} />
      ) : (
        <View style={styles.state}>
          <Text type="body-md-regular">{translateRaw('store.addon-subscription.error')}</Text>
        </View>
      )}
    </Drawer.ScrollView>
  );
};
