import { CardBenefitsStore, useFontScale, useVantileStyles } from '@libs/design-system';
import { useWindowDimensions, View } from 'react-native';
import { BenefitType } from '../benefitType';
import type { BenefitCarouselEntry } from './BenefitCarouselEntry';
import { stylesConfig } from './BenefitsCarousel.styles';
import { RewardIcon } from './RewardIcon';
import { useBenefitsCarouselTranslations } from './useBenefitsCarouselTranslations';

const CARD_WIDTH = 264;
const SINGLE_CARD_MARGINS = 2 * 16;

interface Props {
  benefit: BenefitCarouselEntry;
  onPress: (benefit: BenefitCarouselEntry) => void;
  /** The box doesn't come that week. */
  isSkipped: boolean;
  /** Nothing stands beside it: the card takes the whole row. */
  isAlone: boolean;
}

export const BenefitCarouselItem = ({ benefit, onPress, isSkipped, isAlone }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const fontScale = useFontScale();
  const window = useWindowDimensions();
  const texts = useBenefitsCarouselTranslations();

  const isReward = benefit.type === BenefitType.LOYALTY;
  const fullWidth = window.width - SINGLE_CARD_MARGINS;
  const label = texts.getBenefitAccessibilityLabel(benefit, isSkipped);
  const press = benefit.isStatic ? undefined : () => onPress(benefit);

  return (
    <CardBenefitsStore
      testID={benefit.id}
      variant={isReward ? 'rewards' : 'benefits'}
      title={benefit.title}
      subTitle={benefit.description}
      illustration={
        isReward && (
          <View style={styles.benefitIconContainer} testID="brand-benefit-icon">
            <RewardIcon />
          </View>
        )
      }
      tagStatic={
        benefit.isApplied && !isSkipped ? (
          <CardBenefitsStore.TagStatic variant="v2" type="strong" leadingIcon="CheckmarkOutline16">
            {texts.getBenefitFunctionalTag(benefit)}
          </CardBenefitsStore.TagStatic>
        ) : undefined
      }
      link={
        press && !benefit.isApplied ? <CardBenefitsStore.Link onPress={press}>{''}</CardBenefitsStore.Link> : undefined
      }
      onPress={press}
      accessibilityRole={press ? 'button' : 'text'}
      accessibilityLabel={label}
      style={[styles.benefitCard, { width: isAlone ? fullWidth : Math.min(CARD_WIDTH * fontScale, fullWidth) }]}
    />
  );
};
