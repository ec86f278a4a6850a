/*
 * Shows Carousel, AutoPlayCarousel and PaginationDots with sample meal names. Two render functions
 * at module level supply the items, one for meals and one for banners, and the entries pass them
 * different slices of the same list. Only the first story keeps state, to print the meal that the
 * last swipe reported.
 */
import { AutoPlayCarousel, Card, Carousel, PaginationDots, Text } from '@libs/design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Story } from '../story';

const meals = ['Gnocchi', 'Ramen', 'Burrito', 'Curry', 'Risotto', 'Tacos', 'Paella', 'Pho', 'Pizza', 'Falafel'];
const styles = StyleSheet.create({ banner: { height: 120 } });

const renderMeal = ({ item }: { item: string }) => (
  <Card variant="outlined">
    <Text>{item}</Text>
  </Card>
);

/**
 * The fixed height keeps the banners equally high whatever their text.
 */
const renderBanner = ({ item }: { item: string }) => (
  <Card variant="benefits" style={styles.banner}>
    <Text type="headline-md">{item}</Text>
  </Card>
);

/**
 * The index that onSwipe reports goes straight into state and is looked up in the same array that
 * the carousel gets. Before any swipe the text reads "Now at Gnocchi". Data and lookup must stay
 * the same list, or the text names the wrong meal.
 */
const Reported = () => {
  const [index, setIndex] = useState(0);
  return (
    <>
      <Carousel
        data={meals}
        renderItem={renderMeal}
        itemWidth={200}
        itemGap="components.carousel.spacing.mobile.gap"
        onSwipe={setIndex}
      />
      <Text testID="swiped-to">{`Now at ${meals[index]}`}</Text>
    </>
  );
};

export const story: Story = {
  'Carousel with a gap': () => <Reported />,
  'Carousel with padding, large dots': () => (
    <Carousel
      testID="padded-carousel"
      data={meals.slice(0, 4)}
      renderItem={renderMeal}
      itemWidth={280}
      itemGap="global.spacing.xs"
      size="lg"
      contentContainerStyle={{ paddingHorizontal: 16 }}
    />
  ),
  'Carousel, disabled': () => (
    <Carousel data={meals.slice(0, 3)} renderItem={renderMeal} itemWidth={200} disabled testID="disabled-carousel" />
  ),
  AutoPlayCarousel: () => <AutoPlayCarousel data={meals.slice(0, 3)} renderItem={renderBanner} />,
  'AutoPlayCarousel without a pause button': () => (
    <AutoPlayCarousel
      testID="quiet-carousel"
      data={meals.slice(0, 1)}
      renderItem={renderBanner}
      showPlayPause={false}
    />
  ),
  PaginationDots: () => (
    <>
      <PaginationDots numberOfDots={5} activeDotIndex={2} />
      <PaginationDots numberOfDots={5} activeDotIndex={2} size="lg" />
      <PaginationDots numberOfDots={5} activeDotIndex={2} disabled />
    </>
  ),
};
