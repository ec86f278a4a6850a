import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { useWords } from '../../accessibility/useWords';
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { FacePressable } from '../Button/FacePressable';
import { Icon } from '../Icon/Icon';

const stylesConfig = ({ placement }: { placement: 'standAlone' | 'overAssets' }) =>
  createStylesConfigFor()({
    touchArea: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
    button: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 'components.closeButton.borderRadius.default',
      backgroundColor: `components.closeButton.color.${placement}.background.default`,
    },
    button_pressed: { backgroundColor: `components.closeButton.color.${placement}.background.pressed` },
    button_disabled: { backgroundColor: `components.closeButton.color.${placement}.background.disabled` },
  });

interface Props {
  /** "overAssets" is for a button drawn over a picture. */
  placement?: 'standAlone' | 'overAssets';
  onPress?: PressableProps['onPress'];
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const CloseButton = ({
  placement = 'standAlone',
  disabled = false,
  style,
  testID = 'close-button',
  accessibilityLabel,
  ...pressable
}: Props) => {
  const say = useWords();
  const styles = useVantileStyles(stylesConfig({ placement }), [placement]);
  const state = disabled ? 'disabled' : 'default';

  return (
    <FacePressable
      {...pressable}
      testID={testID}
      disabled={disabled}
      style={[style, styles.touchArea]}
      accessibilityLabel={accessibilityLabel ?? say('Close')}
      face={{ style: styles.button, pressedStyle: styles.button_pressed, disabledStyle: styles.button_disabled }}
    >
      <Icon
        icon="CloseOutline24"
        altText="Close"
        color={
          placement === 'overAssets'
            ? `components.closeButton.color.overAssets.foreground.${state}`
            : `components.closeButton.color.foreground.${state}`
        }
      />
    </FacePressable>
  );
};
