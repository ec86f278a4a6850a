/*
 * Draws a pressable label in one of two forms: a row with optional icons, or a piece of text
 * inside a sentence. The colours for the resting, pressed and disabled states are worked out first
 * and feed both the label's styles and the icons. The label's looks and the link's behaviour are
 * gathered in two objects, so that both forms share them: the text form puts both on one element,
 * while the row puts the behaviour on the Pressable and the looks on the label within it.
 */
import { type GestureResponderEvent, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { LINE_HIT_SLOP } from '../../accessibility/lineHitSlop';
import { pressOnEnter } from '../../accessibility/pressOnEnter';
import type { IconName } from '../../drawings/icons';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { ColorToken } from '../../theme/VantileTheme';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import type { TextType } from '../Text/typography';
import { getColor, type LinkAppearance, type LinkColor } from './getColor';

/**
 * flexShrink lets a long label wrap within the row instead of pushing the trailing icon out.
 */
const stylesConfig = (colors: Record<'default' | 'pressed' | 'disabled', LinkColor>) =>
  createStylesConfigFor()({
    linkContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: 'components.link.spacing.padding',
      gap: 'components.link.spacing.gap',
    },
    text: { color: colors.default, flexShrink: 1 },
    text_pressed: { color: colors.pressed },
    text_disabled: { color: colors.disabled },
  });

const Label = createVantileStyledComponent(Text);

export interface LinkProps {
  /** The label. */
  children: string;
  /** "text" stands inside a running text; it has no icons and no style of its own. */
  as?: 'link' | 'text';
  type?: TextType;
  appearance?: LinkAppearance;
  color?: LinkColor;
  pressedColor?: LinkColor;
  disabledColor?: LinkColor;
  leadingIcon?: IconName;
  trailingIcon?: IconName;
  onPress?: (event: GestureResponderEvent) => void;
  underlined?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /**
   * Falls back to the label's own text.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const Link = ({
  children,
  as = 'link',
  type = 'body-md-regular',
  appearance = 'brand',
  color,
  pressedColor,
  disabledColor,
  leadingIcon,
  trailingIcon,
  onPress,
  underlined = true,
  disabled = false,
  style,
  testID = 'link',
  accessibilityLabel = children,
  accessibilityHint,
}: LinkProps) => {
  const colors = {
    default: getColor({ appearance, color, type: 'default' }),
    pressed: getColor({ appearance, color: pressedColor, type: 'pressed' }),
    disabled: getColor({ appearance, color: disabledColor, type: 'disabled' }),
  };
  // The config is built anew at each render, so the colours it depends on are listed beside it; a
  // further input to the config belongs in that list too.
  const styles = useVantileStyles(stylesConfig(colors), Object.values(colors));
  const { pressed, onPressIn, onPressOut } = useStateHandlers();

  // Checks disabled itself, because the text form has no Pressable to hold presses back and the
  // Enter key calls this function as well.
  const press = (event: GestureResponderEvent) => {
    if (!disabled) onPress?.(event);
  };

  const label = {
    type,
    decoration: underlined ? ('link' as const) : undefined,
    style: styles.text,
    pressed,
    pressedStyle: styles.text_pressed,
    disabled,
    disabledStyle: styles.text_disabled,
    testID: `${testID}-text`,
  };
  // Holds what makes either form a link, with the disabled state told to assistive technology and
  // the same guarded press for touch and for Enter.
  const link = {
    onPress: press,
    onPressIn,
    onPressOut,
    accessibilityLabel,
    accessibilityHint,
    accessibilityRole: 'link' as const,
    'aria-disabled': disabled,
    ...pressOnEnter(press),
  };

  // Leading and trailing icons, style and the plain testID have no effect in this form; its
  // element carries the testID with "-text". A disabled link leaves the tab order, and the
  // platform's own highlight is off because the pressed colour already shows the touch.
  if (as === 'text') {
    return (
      <Label {...label} {...link} accessible tabIndex={disabled ? -1 : 0} suppressHighlighting>
        {children}
      </Label>
    );
  }

  // Disabled comes before pressed, so a link that is disabled in the middle of a press takes its
  // disabled colour.
  const iconColor = colors[disabled ? 'disabled' : pressed ? 'pressed' : 'default'] as ColorToken;
  // The link's own container style comes after the caller's, so its padding, gap and alignment
  // win. The label isn't accessible by itself, which leaves the Pressable as the one element that
  // a screen reader stops at.
  return (
    <Pressable
      {...link}
      disabled={disabled}
      hitSlop={LINE_HIT_SLOP}
      style={[style, styles.linkContainer]}
      testID={testID}
    >
      {leadingIcon && <Icon icon={leadingIcon} color={iconColor} testID={`${testID}-leading-icon`} />}
      <Label {...label} accessible={false}>
        {children}
      </Label>
      {trailingIcon && <Icon icon={trailingIcon} color={iconColor} testID={`${testID}-trailing-icon`} />}
    </Pressable>
  );
};

// Slots that take a link know it by this name.
Link.displayName = 'Link';
