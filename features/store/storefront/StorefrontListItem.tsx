import { OptionalPart } from '@app/error-boundary/OptionalPart';
import type { ShoppableProductCardFragment } from '@graphql';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import type { CardAction } from '@shop/product-card/ProductCardData';
import { ProductListItem } from '@shop/product-listing/ProductListItem';
import type { ScreenWidget } from '@shop/screen-configuration/screenConfiguration';
import { WidgetContainer } from '@shop/screen-configuration/WidgetContainer';
import { View } from 'react-native';
import { AllBenefits } from './StorefrontBenefits';

const stylesConfig = createStylesConfig({ widget: { marginBottom: 'global.spacing.xs' } });

export const BENEFITS_CAROUSEL = { id: 'benefits-carousel', type: 'benefits-carousel' } as const;

export type StorefrontItem = ShoppableProductCardFragment | ScreenWidget | typeof BENEFITS_CAROUSEL;

const isBenefitsCarousel = (item: StorefrontItem): item is typeof BENEFITS_CAROUSEL => item === BENEFITS_CAROUSEL;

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
  if (isBenefitsCarousel(item)) return <AllBenefits />;
  if ('displayType' in item) {
    return (
      <View style={styles.widget}>
        <OptionalPart name="WidgetContainer" attributes={{ displayType: item.displayType }}>
          <WidgetContainer widget={item} />
        </OptionalPart>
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
