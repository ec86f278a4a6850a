/*
 * Draws the pressable row of an accordion section. It keeps no open or closed state: `expanded`
 * comes in through the props and a press goes out through `onPress`, while the pressed look is
 * tracked here.
 */
import { Pressable, View } from 'react-native';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import type { AccordionProps } from './Accordion';
import { Chevron } from './Chevron';
import { stylesConfig } from './Headline.styles';

type Props = Omit<AccordionProps, 'children' | 'onStateChange' | 'style'>;

/**
 * `accessibilityLabel` falls back to `headline`, which must therefore stay ahead of it in the
 * parameter list.
 */
export const Headline = ({
  headline,
  chevronPlacement = 'left',
  chevronVariant = 'default',
  leadingIcon,
  expanded = false,
  onPress,
  depth = 1,
  testID = 'headline',
  accessibilityLabel = headline,
  accessibilityHint,
}: Props) => {
  // Depth 1 is a top-level section; a panel hands 2 to the sections inside it.
  const nested = depth > 1;
  const styles = useVantileStyles(stylesConfig({ nested }), [nested]);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();

  // Built once and placed on one side below. With the defaults its test ID is
  // "headline-left-chevron".
  const chevron = (
    <Chevron
      expanded={expanded}
      chevronVariant={chevronVariant}
      depth={depth}
      testID={`${testID}-${chevronPlacement}-chevron`}
    />
  );

  // The text and icon are hidden from screen readers because the button's own label speaks for
  // them.
  return (
    <Pressable
      testID={`${testID}-container`}
      style={[styles.headlineContainer, pressed && styles.headlineContainer_pressed]}
      onPress={onPress}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      accessibilityRole="button"
      aria-expanded={expanded}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
    >
      {chevronPlacement === 'left' && chevron}
      <View aria-hidden style={styles.headlineTextContainer}>
        {leadingIcon && <Icon icon={leadingIcon} testID={`${testID}-leading-icon`} />}
        <Text type="body-md-bold" style={styles.headlineText} testID={`${testID}-text`}>
          {headline}
        </Text>
      </View>
      {chevronPlacement === 'right' && chevron}
    </Pressable>
  );
};
