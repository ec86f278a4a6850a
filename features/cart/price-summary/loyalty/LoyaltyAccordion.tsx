import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { RewardIcon } from '@shop/benefits/carousel/RewardIcon';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { SlideInDown, SlideOutUp } from 'react-native-reanimated';
import type { PriceRow } from '../rows/PriceRow';
import { useDescriptionText } from '../useDescriptionText';
import { stylesConfig } from './loyalty.styles';

const DURATION = 300;
const entering = SlideInDown.duration(DURATION);
const exiting = SlideOutUp.duration(DURATION);

interface HeaderProps {
  hasMultipleBenefits: boolean;
  isExpanded: boolean;
  title: string;
  total?: string;
  onTap: () => void;
}

const LoyaltyAccordionHeader = ({ hasMultipleBenefits, isExpanded, title, total, onTap }: HeaderProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <Pressable
      testID="loyalty-breakdown-header"
      accessibilityRole={hasMultipleBenefits ? 'button' : 'text'}
      aria-expanded={hasMultipleBenefits ? isExpanded : undefined}
      disabled={!hasMultipleBenefits}
      onPress={onTap}
      style={styles.header}
    >
      <View style={styles.title}>
        <RewardIcon />
        <Text style={styles.titleText} accessible={false} testID="loyalty-breakdown-header-title">
          {title}
        </Text>
        {hasMultipleBenefits && (
          <Icon
            icon={isExpanded ? 'ChevronUpOutline16' : 'ChevronDownOutline16'}
            accessible={false}
            testID="loyalty-breakdown-chevron"
          />
        )}
      </View>
      {total && (
        <Text style={styles.reduced} accessible={false} testID="loyalty-breakdown-header-price">
          {`-${total}`}
        </Text>
      )}
    </Pressable>
  );
};

/** The discounts of the loyalty programme. Several are summed up in one line, which opens to show each. */
export const LoyaltyAccordion = ({ benefits }: { benefits: PriceRow[] }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const formatCurrency = useFormatCurrency();
  const getDescriptionText = useDescriptionText();
  const [isExpanded, setIsExpanded] = useState(false);

  const lines = benefits.map(({ descriptions, price }) => ({ text: getDescriptionText(descriptions), price }));
  const total = benefits.reduce((sum, { price }) => sum + price, 0);
  const hasMultipleBenefits = lines.length > 1;
  const title = hasMultipleBenefits
    ? translateRaw('cart.loyaltyProgram.eos.accordion.title', { numberOfBenefits: lines.length })
    : lines[0]?.text;
  if (!title) return null;

  return (
    <View style={styles.accordion} testID="loyalty-breakdown-accordion">
      <LoyaltyAccordionHeader
        hasMultipleBenefits={hasMultipleBenefits}
        isExpanded={isExpanded}
        title={title}
        total={total > 0 ? formatCurrency(total) : undefined}
        onTap={() => setIsExpanded(!isExpanded)}
      />
      {hasMultipleBenefits && isExpanded && (
        <Animated.View entering={entering} exiting={exiting} style={styles.content} testID="loyalty-breakdown-content">
          {lines.map(({ text, price }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two benefits may read the same.
            <View key={index} style={styles.benefit} testID={`loyalty-breakdown-benefit-row-${index}`}>
              <Text style={styles.benefitText} testID="loyalty-breakdown-benefit-description">
                {text}
              </Text>
              {price > 0 && <Text testID="loyalty-breakdown-benefit-value">{`(-${formatCurrency(price)})`}</Text>}
            </View>
          ))}
        </Animated.View>
      )}
    </View>
  );
};
