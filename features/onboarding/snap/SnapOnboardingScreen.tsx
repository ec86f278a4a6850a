import { goBackOrLeave } from '@app/navigation/goBackOrLeave';
import { Carousel, createStylesConfig, IconButton, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Slide } from './Slide';
import { SNAP_ONBOARDING_SLIDES } from './slides';

const CLOSE_MARGIN = 16;

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  carousel: { flex: 1 },
  dots: { position: 'absolute', bottom: 'global.spacing.md2', alignSelf: 'center' },
  close: {
    position: 'absolute',
    right: 'global.spacing.sm2',
    borderRadius: 'global.borderRadius.circle',
    backgroundColor: 'global.color.white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
});

export const SnapOnboardingScreen = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  // Here, since a slide that is swiped far away is taken down.
  const [loaded, setLoaded] = useState<readonly number[]>([]);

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
      <IconButton
        icon="CloseOutline24"
        altText={translateRaw('common.close', undefined, 'Close')}
        variant="tertiary"
        onPress={() => goBackOrLeave(navigation)}
        style={[styles.close, { top: top + CLOSE_MARGIN }]}
        testID="close-button"
      />
    </SafeAreaView>
  );
};
