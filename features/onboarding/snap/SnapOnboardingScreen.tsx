/*
 * Shows the snap slides in a carousel as wide as the window, and remembers which pictures have
 * finished loading. Each slide gets its own answer from that list and reports back by index. The
 * top edge is left out of the safe area, so the pictures reach the upper end of the screen.
 */
import { Carousel, createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Slide } from './Slide';
import { SNAP_ONBOARDING_SLIDES } from './slides';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  carousel: { flex: 1 },
  dots: { position: 'absolute', bottom: 'global.spacing.md2', alignSelf: 'center' },
});

export const SnapOnboardingScreen = () => {
  const styles = useVantileStyles(stylesConfig);
  const { width } = useWindowDimensions();
  // Kept here: the carousel unmounts a slide that is swiped far away.
  const [loaded, setLoaded] = useState<readonly number[]>([]);

  // A repeated index returns the same array, so React has nothing to render again. The updater
  // form keeps both indexes when two pictures finish together.
  const markLoaded = (index: number) =>
    setLoaded((indexes) => (indexes.includes(index) ? indexes : [...indexes, index]));

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      <Carousel
        data={SNAP_ONBOARDING_SLIDES}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <Slide slide={item} index={index} isLoaded={loaded.includes(index)} onLoadEnd={() => markLoaded(index)} />
        )}
        itemWidth={width}
        style={styles.carousel}
        paginationDotsStyle={styles.dots}
      />
    </SafeAreaView>
  );
};
