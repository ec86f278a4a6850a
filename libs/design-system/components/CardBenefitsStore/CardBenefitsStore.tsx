/*
 * Draws a benefit offer as a navigational card: icon, illustration and texts on the left, an
 * optional tag and link on the right. The slots are plain nodes as far as the types go, so
 * `renderElementOfType` checks them during rendering and throws on a wrong element. Whether a tag
 * is present also decides how the right column is aligned.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useFontScale } from '../../accessibility/accessibilityScale';
import type { IconName } from '../../drawings/icons';
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Card } from '../Card/Card';
import type { CardNavigationalProps } from '../Card/CardNavigational';
import { renderElementOfType } from '../Card/renderElementOfType';
import { Icon } from '../Icon/Icon';
import { Link } from '../Link/Link';
import { TagStatic } from '../TagStatic/TagStatic';
import { Text } from '../Text/Text';

/**
 * In a row `alignSelf` works vertically: with a tag the right column starts at the top, without
 * one it is centred. `flex: 1` gives the content the remaining width, so long texts don't push
 * that column out.
 */
const stylesConfig = ({ hasTag }: { hasTag: boolean }) =>
  createStylesConfigFor()({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 'global.spacing.xs',
      paddingHorizontal: 'global.spacing.sm2',
      paddingVertical: 'global.spacing.sm1',
    },
    contentContainer: { flex: 1, flexDirection: 'row', gap: 'global.spacing.xs' },
    textContainer: { flex: 1 },
    ctaContainer: {
      alignSelf: hasTag ? 'flex-start' : 'center',
      justifyContent: 'center',
      gap: 'global.spacing.xxs',
    },
  });

/**
 * Children and padding are left out because the card fills in both itself.
 */
interface Props extends Omit<CardNavigationalProps, 'children' | 'padding'> {
  title?: string;
  subTitle?: string;
  icon?: IconName;
  illustration?: ReactNode;
  /** A `CardBenefitsStore.TagStatic`, or nothing. */
  tagStatic?: ReactNode;
  /** A `CardBenefitsStore.Link`, or nothing. */
  link?: ReactNode;
}

/**
 * The test ID comes before the props, so a caller can still set another.
 */
const CardBenefitsStoreTagStatic = (props: ComponentProps<typeof TagStatic>) => (
  <TagStatic testID="card-benefits-store-tag-static" {...props} />
);
// `renderElementOfType` compares this name, so it must stay equal to that of the plain `TagStatic`
// for both to fit the slot.
CardBenefitsStoreTagStatic.displayName = 'TagStatic';

/**
 * Used in both forms of the link: after its text, or alone when there is none.
 */
const CHEVRON = 'ChevronRightOutline16';

/** Without a text only the chevron: nothing to press, as the card itself is the button. */
const CardBenefitsStoreLink = (props: ComponentProps<typeof Link>) =>
  props.children ? (
    <Link testID="card-benefits-store-link" type="body-sm-bold" underlined trailingIcon={CHEVRON} {...props} />
  ) : (
    <Icon icon={CHEVRON} accessible={false} />
  );
// Has to match the plain `Link` for the same reason as the tag's name above.
CardBenefitsStoreLink.displayName = 'Link';

const CardBenefitsStoreRoot = ({
  style,
  title,
  subTitle,
  icon,
  illustration,
  tagStatic,
  link,
  testID = 'card-benefits-store',
  variant = 'benefits',
  ...props
}: Props) => {
  // Null, false and an empty string all count as no tag. As a real boolean it can also stand
  // before `&&` in the markup without being drawn itself.
  const hasTag = Boolean(tagStatic);
  const hasLink = Boolean(link);
  // Larger texts would be cut after a word or two.
  const numberOfLines = useFontScale() > 1 ? undefined : 1;
  const styles = useVantileStyles(stylesConfig({ hasTag }), [hasTag]);

  // The padding is `none` because `styles.container` brings its own: in React Native
  // `paddingHorizontal` and `paddingVertical` win over `padding`, even though the card adds its
  // padding later. The container also follows the caller's style, so its layout takes precedence.
  // With neither tag nor link the right column is left out, so no gap is kept for it.
  return (
    <Card.Navigational {...props} testID={testID} variant={variant} padding="none" style={[style, styles.container]}>
      <View style={styles.contentContainer}>
        {icon && <Icon icon={icon} testID={`${testID}-icon`} />}
        {illustration}
        <View style={styles.textContainer}>
          <Text type="headline-md" numberOfLines={numberOfLines}>
            {title}
          </Text>
          <Text type="body-sm-bold" numberOfLines={numberOfLines}>
            {subTitle}
          </Text>
        </View>
      </View>
      {(hasTag || hasLink) && (
        <View style={styles.ctaContainer}>
          {hasTag && renderElementOfType(tagStatic, CardBenefitsStoreTagStatic, 'CardBenefitsStore', 'TagStatic')}
          {hasLink && renderElementOfType(link, CardBenefitsStoreLink, 'CardBenefitsStore', 'Link')}
        </View>
      )}
    </Card.Navigational>
  );
};

/** One benefit offer in the store: a card that is pressed as a whole. */
export const CardBenefitsStore = Object.assign(CardBenefitsStoreRoot, {
  TagStatic: CardBenefitsStoreTagStatic,
  Link: CardBenefitsStoreLink,
});
