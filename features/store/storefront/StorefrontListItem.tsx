import type { ShoppableProductCardFragment } from '@graphql';
import { useVantileStyles } from '@libs/design-system';
import type { CardAction } from '@shop/product-card/ProductCardData';
import { ProductListItem } from '@shop/product-listing/ProductListItem';
import type { ScreenWidget } from '@shop/screen-configuration/getScreenConfiguration';
import { WidgetContainer } from '@shop/screen-configuration/WidgetContainer';
import { View } from 'react-native';
import { AllBenefits } from './StorefrontBenefits';
import { stylesConfig } from './StorefrontContent.styles';

export type StorefrontItem = ShoppableProductCardFragment | ScreenWidget;

/** Stands among the server's widgets, though the layer puts it there. */
export const BENEFITS_CAROUSEL: ScreenWidget = {
  id: 'benefits-carousel',
  displayType: 'benefits-carousel',
  placement: { index: 0 },
  content: {},
};

interface Props {
  item: StorefrontItem;
  index: number;
  /** How many products, from the first one on, are in the box. */
  selectedCount: number;
  isRunningWeek: boolean;
  handleAction: (action: CardAction) => void;
}

/** One entry of the store's list: a product, or what is placed among them. */
export const StorefrontListItem = ({ item, index, selectedCount, isRunningWeek, handleAction }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  if (item === BENEFITS_CAROUSEL) return <AllBenefits />;
  if ('displayType' in item) {
    return (
      <View style={styles.widget}>
        <WidgetContainer widget={item} />
      </View>
    );
  }
  return (
    <ProductListItem
      product={item}
      position={index + 1}
      isAfterSelected={index > 0 && index === selectedCount}
      isRunningWeek={isRunningWeek}
      handleAction={handleAction}
    />
  );
};
