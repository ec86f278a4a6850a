import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useWords } from '../../accessibility/useWords';
import type { IconName } from '../../drawings/icons';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { ColorToken } from '../../theme/VantileTheme';
import { FacePressable } from '../Button/FacePressable';
import { Icon } from '../Icon/Icon';
import { stylesConfig } from './IconButtonToggle.styles';

/** Makes the touch area 48 by 48. */
const HIT_SLOP = { sm: 8, md: 4, lg: 0 };

interface Props {
  activeIcon: IconName;
  inactiveIcon: IconName;
  activeColor?: ColorToken;
  inactiveColor?: ColorToken;
  altText?: string;
  size?: 'sm' | 'md' | 'lg';
  shape?: 'circle' | 'square' | 'squareSm';
  disabled?: boolean;
  /** Given, the owner decides what is shown; otherwise the toggle keeps its own state. */
  isActive?: boolean;
  defaultActive?: boolean;
  focused?: boolean;
  onToggle?: (active: boolean) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const IconButtonToggle = ({
  activeIcon,
  inactiveIcon,
  activeColor = 'components.iconButtonToggled.color.selected.foreground.default',
  inactiveColor = 'components.iconButtonToggled.color.default.foreground.default',
  altText,
  size = 'md',
  shape = 'circle',
  disabled = false,
  isActive,
  defaultActive = false,
  focused = false,
  onToggle,
  style,
  testID = 'icon-button-toggle',
  accessibilityLabel = altText,
  accessibilityHint,
}: Props) => {
  const say = useWords();
  const [keptActive, setKeptActive] = useState(defaultActive);
  const active = isActive ?? keptActive;
  const styles = useVantileStyles(stylesConfig({ size, shape, active }), [size, shape, active]);

  const toggle = () => {
    if (isActive === undefined) setKeptActive(!active);
    onToggle?.(!active);
  };

  return (
    <View testID={`${testID}-container`} style={[styles.container, style]}>
      <FacePressable
        testID={testID}
        disabled={disabled}
        onPress={toggle}
        hitSlop={HIT_SLOP[size]}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint ?? say(active ? 'Double tap to deactivate' : 'Double tap to activate')}
        // The browser reads no hints: there the state says what a press will do.
        {...{ 'aria-pressed': active }}
        face={{
          style: styles.button,
          pressedStyle: styles.button_pressed,
          focused: focused && !disabled,
          focusedStyle: styles.button_focused,
          disabledStyle: styles.button_disabled,
        }}
      >
        <Icon
          icon={active ? activeIcon : inactiveIcon}
          color={active ? activeColor : inactiveColor}
          altText={altText}
          testID={`${testID}-icon`}
        />
      </FacePressable>
    </View>
  );
};
