/*
 * Draws the bar at the foot of a cooking step: a row with a previous, a microphone and a next
 * button and, while there is text for it, a badge with the transcript above them. The bar keeps no
 * state: the caller decides what is disabled or active, and a press goes straight back through the
 * matching callback. The three buttons share BarButton, which gives them the same role, label
 * handling and disabled look.
 */
import { Divider, Icon, Text, useVantileStyles } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { stylesConfig } from './StepBottomNavigation.styles';

export const STEP_BOTTOM_NAVIGATION_TEST_IDS = {
  CONTAINER: 'step-bottom-navigation',
  TRANSCRIPT_CONTAINER: 'step-bottom-navigation-transcript-container',
  TRANSCRIPT_BADGE: 'step-bottom-navigation-transcript-badge',
  NAVIGATION_CONTAINER: 'step-bottom-navigation-container',
  PREVIOUS_BUTTON: 'step-bottom-navigation-previous-button',
  MIC_BUTTON: 'step-bottom-navigation-mic-button',
  MIC_BUTTON_ICON: 'step-bottom-navigation-mic-button-icon',
  NEXT_BUTTON: 'step-bottom-navigation-next-button',
} as const;

const { TRANSCRIPT_CONTAINER, TRANSCRIPT_BADGE, PREVIOUS_BUTTON, MIC_BUTTON, MIC_BUTTON_ICON, NEXT_BUTTON } =
  STEP_BOTTOM_NAVIGATION_TEST_IDS;

interface Props {
  onPreviousPress: () => void;
  onMicPress: () => void;
  onNextPress: () => void;
  previousDisabled?: boolean;
  micDisabled?: boolean;
  nextDisabled?: boolean;
  /**
   * Changes only the look, to a white icon on the active style. It is independent of
   * `micDisabled`, so both can be set at once.
   */
  micActive?: boolean;
  /**
   * An empty string counts as no transcript: the badge is then left out, not drawn empty.
   */
  transcript?: string;
}

export const StepBottomNavigation = ({
  onPreviousPress,
  onMicPress,
  onNextPress,
  previousDisabled = false,
  micDisabled = false,
  nextDisabled = false,
  micActive = false,
  transcript,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // With a bottom inset of 34, the row's bottom padding becomes 34. With an inset of 0 the
  // condition gives false, which React Native skips in a style list, so the row keeps the padding
  // of its own style.
  const { bottom } = useSafeAreaInsets();

  // The transcript takes no touches, so it never blocks a press meant for what lies beneath it.
  return (
    <View testID={STEP_BOTTOM_NAVIGATION_TEST_IDS.CONTAINER}>
      {transcript ? (
        <View style={styles.transcript} pointerEvents="none" testID={TRANSCRIPT_CONTAINER}>
          <View style={styles.badge} testID={TRANSCRIPT_BADGE}>
            <Text type="body-xs-regular" style={styles.badgeText}>
              {transcript}
            </Text>
          </View>
        </View>
      ) : null}
      <Divider />
      <View
        style={[styles.row, bottom > 0 && { paddingBottom: bottom }]}
        testID={STEP_BOTTOM_NAVIGATION_TEST_IDS.NAVIGATION_CONTAINER}
      >
        <BarButton
          icon="ArrowLeftOutline24"
          label="Previous"
          disabled={previousDisabled}
          onPress={onPreviousPress}
          testID={PREVIOUS_BUTTON}
        />
        <BarButton
          icon="MicOutline24"
          label="Voice assistance"
          disabled={micDisabled}
          color={micActive ? 'global.color.white' : undefined}
          style={[styles.mic, micActive && styles.mic_active]}
          onPress={onMicPress}
          testID={MIC_BUTTON}
          iconTestID={MIC_BUTTON_ICON}
        />
        <BarButton
          icon="ArrowRightOutline24"
          label="Next"
          disabled={nextDisabled}
          onPress={onNextPress}
          testID={NEXT_BUTTON}
        />
      </View>
    </View>
  );
};

interface BarButtonProps extends Pick<ComponentProps<typeof Icon>, 'icon' | 'color'> {
  /**
   * Meant for screen readers: on screen the button is just its icon.
   */
  label: string;
  disabled: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
  iconTestID?: string;
}

/**
 * What isn't named here, `onPress` and `testID`, goes on to the Pressable as it is. `disabled` is
 * named because it is used twice, to block presses and to pick a style. That style comes last in
 * the list, so it wins over an active microphone's where both set the same property.
 */
const BarButton = ({ icon, color, label, disabled, style, iconTestID, ...pressable }: BarButtonProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <Pressable
      {...pressable}
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      style={[styles.button, style, disabled && styles.button_disabled]}
    >
      <Icon icon={icon} color={color} testID={iconTestID} />
    </Pressable>
  );
};
