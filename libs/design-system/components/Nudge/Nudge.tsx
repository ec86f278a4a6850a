/*
 * Shows a card that points at a trigger element, with texts, an optional asset and buttons. The
 * trigger stays in the normal layout, while the card is drawn in an overlay window above a scrim.
 * The layout hook links the two: its ref measures the trigger, and the rest of its result goes to
 * the box that places the card and to the arrow. Whether the nudge is open is the owner's
 * decision; closing from inside is only a request through onDismiss.
 */
import { type ReactNode, useRef } from 'react';
import { type Text as PlatformText, type StyleProp, View, type ViewStyle } from 'react-native';
import { GroupAccessibilityChildrenView } from '../../accessibility/GroupAccessibilityChildrenView';
import { useWords } from '../../accessibility/useWords';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { type ButtonDescription, ButtonGroup } from '../Button/ButtonGroup';
import { CloseButton } from '../CloseButton/CloseButton';
import { Overlay } from '../Overlay/Overlay';
import { OverlayWindow } from '../Overlay/OverlayWindow';
import { PopoverArrow } from '../Popover/PopoverArrow';
import { PopoverBox } from '../Popover/PopoverBox';
import { type TriggerOptions, useNudgeLayout } from '../Popover/usePopoverLayout';
import { Text } from '../Text/Text';
import { stylesConfig } from './Nudge.styles';

/**
 * The trigger options may be left out here, but the layout hook takes them complete, so the
 * component fills in 'center' and two offsets of 0.
 */
interface Props extends Partial<TriggerOptions> {
  visible?: boolean;
  /** The customer wants the nudge gone. It stays until `visible` turns false. */
  onDismiss?: () => void;
  /** The element that the nudge points at. It stays in its place on the screen. */
  trigger?: ReactNode;
  title?: string;
  description?: string;
  /** A graphic beside the texts, or above them in the vertical layout. */
  asset?: ReactNode;
  layout?: 'horizontal' | 'vertical';
  buttons?: readonly ButtonDescription[];
  hideCloseButton?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /**
   * Names the scrim, not the close button; without it the scrim is called by the word for 'Dismiss
   * nudge'.
   */
  closeNudgeAccessibilityLabel?: string;
  closeNudgeAccessibilityHint?: string;
}

export const Nudge = ({
  visible = false,
  onDismiss,
  trigger,
  triggerAlignment = 'center',
  triggerOffsetX = 0,
  triggerOffsetY = 0,
  title,
  description,
  asset,
  layout = 'horizontal',
  buttons = [],
  hideCloseButton = false,
  style,
  testID = 'nudge',
  closeNudgeAccessibilityLabel,
  closeNudgeAccessibilityHint,
}: Props) => {
  const say = useWords();
  const isHorizontal = layout === 'horizontal';
  // isHorizontal is the one input of the config, so it's also the one listed dependency.
  const styles = useVantileStyles(stylesConfig({ isHorizontal }), [isHorizontal]);
  // The ref belongs on the trigger's container; what remains is the place, passed on whole to
  // PopoverBox, while the arrow needs its state alone.
  const { triggerRef, ...place } = useNudgeLayout({ triggerAlignment, triggerOffsetX, triggerOffsetY });
  // PopoverBox gets this as the element to focus. It stays null when there is no title.
  const titleRef = useRef<PlatformText>(null);
  // Takes no arguments, so the owner's callback doesn't receive the press event, and does nothing
  // when onDismiss is absent.
  const close = () => onDismiss?.();

  // The trigger's container isn't collapsable: Android may otherwise drop a plain View from the
  // native tree, and there would be nothing to measure. The card's own style comes after the
  // caller's and wins where both set a value. The arrow takes the card's background token, so the
  // two must change together to look like one shape. Texts are tested with !! because a bare empty
  // string would be rendered as a child of a View, which React Native doesn't allow.
  return (
    <View testID={testID} collapsable={false}>
      <View ref={triggerRef} testID={`${testID}-trigger-container`} collapsable={false} style={styles.triggerContainer}>
        {trigger}
      </View>
      <OverlayWindow visible={visible} onRequestClose={close} accessibilityLabel={title || description}>
        <Overlay
          testID={`${testID}-overlay`}
          onClose={close}
          accessibilityLabel={closeNudgeAccessibilityLabel ?? say('Dismiss nudge')}
          accessibilityHint={closeNudgeAccessibilityHint}
        />
        <PopoverBox layout={place} focusRef={titleRef} testID={`${testID}-content-container`}>
          <View style={[style, styles.contentContainer]}>
            <PopoverArrow testID={`${testID}-pointer`} color="components.nudge.color.background" place={place.state} />
            {!hideCloseButton && (
              <View style={styles.closeButtonContainer}>
                <CloseButton testID={`${testID}-close-button`} onPress={close} />
              </View>
            )}
            <GroupAccessibilityChildrenView style={styles.headerContainer}>
              {asset}
              <GroupAccessibilityChildrenView style={styles.header}>
                {!!title && (
                  <Text ref={titleRef} accessible type="body-md-bold" testID={`${testID}-title`} style={styles.text}>
                    {title}
                  </Text>
                )}
                {!!description && (
                  <Text testID={`${testID}-description`} style={styles.text}>
                    {description}
                  </Text>
                )}
              </GroupAccessibilityChildrenView>
            </GroupAccessibilityChildrenView>
            <ButtonGroup buttons={buttons} style={styles.buttonContainer} />
          </View>
        </PopoverBox>
      </OverlayWindow>
    </View>
  );
};
