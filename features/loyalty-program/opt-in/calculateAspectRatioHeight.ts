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
