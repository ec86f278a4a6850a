import header from '@assets/loyalty-program/header.webp';
import { Image, useWindowDimensions } from 'react-native';

const requirePositive = (name: string, value: number) => {
  if (value <= 0) throw new Error(`${name} must be greater than 0`);
};

/** The height that keeps a picture's proportions at the width of the screen. */
export const calculateAspectRatioHeight = (screenWidth: number, imageWidth: number, imageHeight: number) => {
  requirePositive('Screen width', screenWidth);
  requirePositive('Image width', imageWidth);
  requirePositive('Image height', imageHeight);
  return screenWidth / (imageWidth / imageHeight);
};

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
