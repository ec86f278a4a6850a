import { Icon, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { Pressable } from 'react-native';
import { stylesConfig } from './BenefitsCarousel.styles';
import { useBenefitsCarouselTranslations } from './useBenefitsCarouselTranslations';

const WIDTH = 147;

interface Props {
  onSwap: () => void;
}

/** Ends a carousel whose benefits can be swapped for others. */
export const SwapBenefitsCard = ({ onSwap }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const width = WIDTH * useFontScale();
  const { getSwapBenefitsText, getSwapBenefitsAccessibilityDescription } = useBenefitsCarouselTranslations();
  const text = getSwapBenefitsText();

  return (
    <Pressable
      onPress={onSwap}
      accessibilityRole="button"
      accessibilityLabel={text}
      accessibilityHint={getSwapBenefitsAccessibilityDescription()}
      style={[styles.swapBenefitsCard, { width }]}
      testID="swap-benefits-card"
    >
      <Text type="body-sm-bold" accessible={false} style={styles.swapText}>
        {text}
      </Text>
      <Icon icon="ChevronRightOutline24" />
    </Pressable>
  );
};
