import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { Image, View } from 'react-native';

export const COOKING_STEP_BANNER_TEST_IDS = {
  CONTAINER: 'cooking-step-banner',
  STEP_IMAGE: 'cooking-step-banner-step-image',
  BACK_BUTTON: 'cooking-step-banner-back-button',
  SELECT_STEP_BUTTON: 'cooking-step-banner-select-step-button',
  INGREDIENTS_AND_TOOLS_BUTTON: 'cooking-step-banner-ingredients-and-tools-button',
} as const;

const stylesConfig = createStylesConfig({
  container: { width: '100%', height: '50%' },
  image: { width: '100%', height: '100%' },
});

export const CookingStepBanner = ({ image }: { image: string }) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.container} testID={COOKING_STEP_BANNER_TEST_IDS.CONTAINER}>
      <Image
        source={{ uri: image }}
        resizeMode="cover"
        accessibilityIgnoresInvertColors
        style={styles.image}
        testID={COOKING_STEP_BANNER_TEST_IDS.STEP_IMAGE}
      />
    </View>
  );
};
