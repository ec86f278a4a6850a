/*
 * Keeps a horizontal, paged list in step with an index that the parent owns. A new index from a
 * button scrolls the list, and a list that comes to rest on another slide reports that index back
 * through onSlideChange. Every slide is exactly SLIDE_WIDTH wide, so offsets and indexes convert
 * by plain multiplication and division, and FlatList can start at an index without measuring.
 */
import { createStylesConfig, useRestEvents, useVantileStyles } from '@libs/design-system';
import { useEffect, useRef } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from 'react-native';
import { SLIDE_WIDTH, Slide } from './Slide';
import { TEST_IDS } from './testIds';
import type { OnboardingSlide } from './useContent';

const stylesConfig = createStylesConfig({
  body: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  content: { flexGrow: 1, alignItems: 'center' },
  slides: { width: SLIDE_WIDTH },
});

interface Props {
  slides: OnboardingSlide[];
  currentSlideIndex?: number;
  onSlideChange?: (index: number) => void;
}

/** The slides side by side; on a low screen they scroll down as well. */
export const Body = ({ slides, currentSlideIndex = 0, onSlideChange }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const list = useRef<FlatList<OnboardingSlide>>(null);
  const isInside = (index: number) => index >= 0 && index < slides.length;
  const isKnown = isInside(currentSlideIndex);

  // Index 2 at a width of 390 scrolls to 780. After a swipe the list already rests at that offset,
  // so the same call moves it nowhere new.
  useEffect(() => {
    if (isKnown) list.current?.scrollToOffset({ offset: currentSlideIndex * SLIDE_WIDTH, animated: true });
  }, [currentSlideIndex, isKnown]);

  const stopAtSlide = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Rounding absorbs small deviations of the resting place: 779 / 390 is about 1.997 and gives
    // slide 2.
    const index = Math.round(nativeEvent.contentOffset.x / SLIDE_WIDTH);
    // The scroll started by a button ends on the current slide and must not be reported as a
    // swipe. Indexes outside the list are dropped, so the parent never receives one without a
    // slide.
    if (index !== currentSlideIndex && isInside(index)) onSlideChange?.(index);
  };

  const restEvents = useRestEvents(stopAtSlide);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.body}
      contentContainerStyle={styles.content}
      testID={TEST_IDS.BODY}
    >
      <FlatList
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        decelerationRate="normal"
        removeClippedSubviews={false}
        data={slides}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => <Slide item={item} index={index} />}
        getItemLayout={(_, index) => ({ length: SLIDE_WIDTH, offset: SLIDE_WIDTH * index, index })}
        initialScrollIndex={currentSlideIndex}
        style={styles.slides}
        testID="onboarding-carousel"
        {...restEvents}
      />
    </ScrollView>
  );
};
