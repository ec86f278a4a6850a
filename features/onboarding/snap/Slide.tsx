/*
 * Shows one snap slide: picture, close button, and a card with badge, title and text. It keeps no
 * loading state itself; the picture reports the end of loading through onLoadEnd, and the parent
 * answers with isLoaded, which swaps the skeleton for the picture.
 */
import { goBackOrLeave } from '@app/navigation/goBackOrLeave';
import { IconButton, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import { Image, ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Skeleton } from './Skeleton';
import { PICTURE_HEIGHT, stylesConfig } from './Slide.styles';
import { SNAP_ICON, type SnapSlide } from './slides';

const CLOSE_MARGIN = 16;

interface Props {
  slide: SnapSlide;
  /**
   * Position in the list. The first slide, index 0, also shows the snap icon, and the picture's
   * test ID is built from it.
   */
  index: number;
  /**
   * While false, the picture stays mounted but transparent under the skeleton. It has to be there,
   * since it is the loading image that calls onLoadEnd.
   */
  isLoaded: boolean;
  /** Called for a picture that failed to load, too. */
  onLoadEnd: () => void;
}

export const Slide = ({ slide, index, isLoaded, onLoadEnd }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('snap');
  const { translateRaw: translateCommon } = useT9n('common');
  // The skeleton moves its shimmer by a number, so it can't work with a width of '100%'.
  const { width } = useWindowDimensions();
  // The picture runs up behind the status bar, so the close button adds the inset itself: an inset
  // of 47 puts it at 63.
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();

  return (
    <View style={styles.slide}>
      <Image
        source={slide.picture}
        resizeMode="cover"
        style={[styles.picture, !isLoaded && styles.loading]}
        onLoadEnd={onLoadEnd}
        aria-hidden
        accessibilityIgnoresInvertColors
        testID={`carousel-${index}`}
      />
      {!isLoaded && (
        <View style={styles.skeleton} testID="image-skeleton">
          <Skeleton width={width} height={PICTURE_HEIGHT} />
        </View>
      )}
      <IconButton
        icon="CloseOutline24"
        altText={translateCommon('common.close')}
        variant="tertiary"
        onPress={() => goBackOrLeave(navigation)}
        style={[styles.close, { top: top + CLOSE_MARGIN }]}
        testID="close-button"
      />
      <View style={styles.card}>
        <ScrollView bounces={false} contentContainerStyle={styles.texts}>
          <View style={styles.heading}>
            {index === 0 && (
              <Image
                source={SNAP_ICON}
                resizeMode="contain"
                style={styles.icon}
                aria-hidden
                accessibilityIgnoresInvertColors
                testID="snap-icon"
              />
            )}
            <Text type="headline-lg" style={styles.title}>
              {translateRaw(slide.title)}
            </Text>
          </View>
          <Text type="body-md-regular">{translateRaw(slide.body)}</Text>
        </ScrollView>
        <View style={styles.badge}>
          <Text type="body-xs-regular" style={styles.badgeText}>
            {translateRaw(slide.badge)}
          </Text>
        </View>
      </View>
    </View>
  );
};
