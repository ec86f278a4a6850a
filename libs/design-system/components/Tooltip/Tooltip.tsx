import { type ReactNode, useRef, useState } from 'react';
import { Platform, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { AccessibilityLiveRegionText } from '../../accessibility/AccessibilityLiveRegionText';
import { buttonAroundButtons } from '../../accessibility/buttonAroundButtons';
import { useWords } from '../../accessibility/useWords';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { ClosingLayer } from '../Overlay/Overlay';
import { OverlayWindow } from '../Overlay/OverlayWindow';
import { PopoverArrow } from '../Popover/PopoverArrow';
import { PopoverBox } from '../Popover/PopoverBox';
import { type TriggerOptions, useTooltipLayout } from '../Popover/usePopoverLayout';
import { Text } from '../Text/Text';
import { stylesConfig } from './Tooltip.styles';

// Makes an information icon, which is 40 high, easier to hit.
const HIT_SLOP = 4;

export interface TooltipProps extends Partial<TriggerOptions> {
  content?: string;
  /** The element that opens the tooltip when pressed. */
  trigger?: ReactNode;
  /** The trigger holds enabled controls, which VoiceOver doesn't reach inside of an accessible element. */
  hasWorkingControls?: boolean;
  /** The trigger fills the width that there is. */
  fullWidth?: boolean;
  variant?: 'light' | 'dark';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  triggerAccessibilityLabel?: string;
  triggerAccessibilityHint?: string;
  closeTooltipAccessibilityLabel?: string;
  closeTooltipAccessibilityHint?: string;
}

/** Opens by itself at a press on its trigger and closes at the next press beside it. */
export const Tooltip = ({
  content,
  trigger,
  hasWorkingControls = false,
  fullWidth = false,
  variant = 'light',
  triggerAlignment = 'center',
  triggerOffsetX = 0,
  triggerOffsetY = 0,
  style,
  testID = 'tooltip',
  accessibilityLabel = content,
  triggerAccessibilityLabel,
  triggerAccessibilityHint,
  closeTooltipAccessibilityLabel,
  closeTooltipAccessibilityHint,
}: TooltipProps) => {
  const say = useWords();
  const styles = useVantileStyles(stylesConfig({ variant }), [variant]);
  const { triggerRef, ...layout } = useTooltipLayout({ triggerAlignment, triggerOffsetX, triggerOffsetY });
  const [visible, setVisible] = useState(false);
  const boxRef = useRef<View>(null);
  const close = () => setVisible(false);
  // TalkBack also reaches the controls inside of an accessible element, so that it can have both.
  const isStop = !hasWorkingControls || (Platform.OS === 'android' && Boolean(triggerAccessibilityLabel));
  const spokenText = `${accessibilityLabel}, ${say('tooltip')}`;

  return (
    <View testID={testID} collapsable={false}>
      <Pressable
        testID={`${testID}-trigger`}
        accessible={isStop}
        focusable={isStop || Platform.OS === 'web'}
        {...buttonAroundButtons}
        accessibilityLabel={isStop ? triggerAccessibilityLabel : undefined}
        accessibilityHint={triggerAccessibilityHint}
        onPress={() => setVisible(true)}
        hitSlop={HIT_SLOP}
        style={!fullWidth && styles.triggerContainer}
      >
        <View
          ref={triggerRef}
          testID={`${testID}-trigger-container`}
          collapsable={false}
          // TalkBack would stop at a control in here too. In a browser it may take the keyboard, so it can't be hidden.
          aria-hidden={Platform.OS === 'android' && !hasWorkingControls && Boolean(triggerAccessibilityLabel)}
          style={!fullWidth && styles.triggerContainer}
        >
          {trigger}
        </View>
      </Pressable>
      <OverlayWindow visible={visible} onRequestClose={close} accessibilityLabel={accessibilityLabel}>
        {Platform.OS === 'android' && <AccessibilityLiveRegionText accessibilityLabel={spokenText} />}
        <ClosingLayer
          testID={`${testID}-overlay`}
          onClose={close}
          accessibilityLabel={closeTooltipAccessibilityLabel ?? say('Dismiss tooltip')}
          accessibilityHint={closeTooltipAccessibilityHint}
        />
        <PopoverBox
          ref={boxRef}
          layout={layout}
          focusRef={boxRef}
          testID={`${testID}-content-container`}
          accessible
          role="tooltip"
          accessibilityLabel={spokenText}
        >
          <View style={[style, styles.contentContainer]}>
            <Text testID={`${testID}-content`} style={styles.text}>
              {content}
            </Text>
            <PopoverArrow
              testID={`${testID}-pointer`}
              color={`components.tooltip.color.${variant}.background`}
              place={layout.state}
            />
          </View>
        </PopoverBox>
      </OverlayWindow>
    </View>
  );
};
