/*
 * Shows the variations of a meal as a carousel under a headline, with the number of servings
 * beside it if asked for. The choice and its setter pass straight through to the cards, which
 * handle presses themselves. Swipes are reported from here, through a callback whose identity
 * never changes although the data behind it does.
 */
import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { Carousel, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { selectNumberOfServings } from '../../selection/productInBox';
import { useMealSelection } from '../../selection/useMealSelection';
import type { CustomizationProps } from './Customization';
import { stylesConfig } from './Customization.styles';
import { RTE_VERTICAL_CARD_WIDTH_WITH_OFFSET, VERTICAL_CARD_WIDTH_WITH_OFFSET } from './cards.styles';
import { useCarouselTracking } from './useCarouselTracking';
import { type Variation, VariationCard } from './VariationCard';

interface Props
  extends Pick<CustomizationProps, 'selectedCustomization' | 'setSelectedCustomization' | 'showServingSize'> {
  variations: Variation[];
  headline?: string;
}

/**
 * What remains in choice is the selected variation and its setter, spread onto each card.
 */
export const VariationSection = ({ variations, headline, showServingSize, ...choice }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  // Subscribes to the selected number alone, so other changes in the box don't render the section
  // again on this account.
  const servings = useMealSelection(selectNumberOfServings);
  const isReadyToEat = useIsReadyToEat();
  const reportSwipe = useReportSwipe();
  // Above the normal font scale of 1, extra styles are laid over those of the headline and title;
  // at 1 or below, isTextLarge is false and adds nothing to the style arrays.
  const isTextLarge = useFontScale() > 1;

  return (
    <View style={styles.section}>
      <View style={[styles.headline, isTextLarge && styles.headline_largeText]}>
        <Text type="headline-md" style={[styles.title, isTextLarge && styles.title_largeText]}>
          {headline}
        </Text>
        {showServingSize && <Text>{translateRaw('recipe-detail.customization.carousel.servings', { servings })}</Text>}
      </View>
      <Carousel
        data={variations}
        itemWidth={isReadyToEat ? RTE_VERTICAL_CARD_WIDTH_WITH_OFFSET : VERTICAL_CARD_WIDTH_WITH_OFFSET}
        keyExtractor={(_, index) => `product-card-${index}`}
        renderItem={({ item }) => <VariationCard {...choice} variation={item} />}
        hidePaginationDots={variations.length <= 1}
        onSwipe={reportSwipe}
        style={styles.carousel}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
};

/** A function that stays the same: the carousel would take a new one for another swipe. */
const useReportSwipe = () => {
  // useCarouselTracking builds this function anew in each render, closing over the product and ids
  // of that render.
  const { trackCarouselSwipe } = useCarouselTracking();
  const latest = useRef(trackCarouselSwipe);
  // Has no dependency list on purpose: it runs after every render, so the ref holds the function
  // with the current ids.
  useEffect(() => {
    latest.current = trackCarouselSwipe;
  });
  // The empty list keeps the callback the same, and reading the ref at the time of the call keeps
  // it current. Passing trackCarouselSwipe to useCallback with an empty list instead would go on
  // reporting the product of the first render.
  return useCallback(() => latest.current(), []);
};
