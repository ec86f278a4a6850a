import { type ShoppableProductCardFragment, SpiceLevel } from '@graphql';
import { Icon, Text, type TextType, useFontScale } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Platform, type TextStyle } from 'react-native';

type Suffix = 'spicy' | 'extra-spicy';

/** What the title of a product ends with. */
export const getSuffixes = ({
  product: { spiceLevel },
}: {
  product: Pick<ShoppableProductCardFragment['product'], 'spiceLevel'>;
}): Suffix[] => {
  if (spiceLevel === SpiceLevel.Spicy) return ['spicy'];
  return spiceLevel === SpiceLevel.ExtraSpicy ? ['extra-spicy'] : [];
};

/** How many peppers each is drawn with, and what a screen reader says in their place. */
const SUFFIXES = {
  spicy: { peppers: ['first'], key: 'store.meal_card.accessibility.spice.level.1' },
  'extra-spicy': { peppers: ['first', 'second'], key: 'store.meal_card.accessibility.spice.level.2' },
} as const;

/** Browsers break a line before a picture, whatever stands there. */
const UNBROKEN = Platform.OS === 'web' && ({ whiteSpace: 'nowrap' } as TextStyle);

interface Props {
  /** The product's name. */
  children: string;
  type: TextType;
  suffix?: readonly Suffix[];
}

export const Title = ({ children, type, suffix = [] }: Props) => {
  const { translateRaw } = useT9n('store');
  const { translateRaw: translateCard } = useT9n('features.ProductCard');
  const lines = Math.ceil(2 * useFontScale());
  const spoken = [children, ...suffix.map((each) => translateRaw(SUFFIXES[each].key))].join(', ');

  return (
    // The hint is for small cards, of which screen readers reach each part: nothing else says that a press opens them.
    <Text
      type={type}
      numberOfLines={lines}
      accessibilityLabel={spoken}
      accessibilityHint={translateCard('features.ProductCard.accessibility.details')}
    >
      {children}
      {suffix.map((each) => (
        <Text key={each} type={type} style={UNBROKEN} accessibilityRole="text" accessible={false} aria-hidden>
          {/* Peppers never stand alone on the second line. */}
          {'\u00A0'}
          {SUFFIXES[each].peppers.map((pepper) => (
            <Icon
              key={pepper}
              icon="PepperFilled16"
              color="global.color.cherry.500"
              altText={each}
              accessible={false}
            />
          ))}
        </Text>
      ))}
    </Text>
  );
};
