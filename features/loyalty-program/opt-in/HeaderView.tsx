import header from '@assets/loyalty-program/header.webp';
import { Image, useWindowDimensions } from 'react-native';
import { calculateAspectRatioHeight } from './calculateAspectRatioHeight';

/** The picture's own size, which not every platform tells. */
const SIZE = { width: 900, height: 600 };

export const HeaderView = () => {
  const { width } = useWindowDimensions();
  return (
    <Image
      source={header}
      resizeMode="contain"
      style={{ width: '100%', height: calculateAspectRatioHeight(width, SIZE.width, SIZE.height) }}
      aria-hidden
      accessibilityIgnoresInvertColors
      testID="header-image"
    />
  );
};
