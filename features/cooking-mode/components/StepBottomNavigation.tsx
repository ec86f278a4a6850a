import { Divider, Icon, Text, useVantileStyles } from '@libs/design-system';
import { Pressable, View } from 'react-native';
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
  micActive?: boolean;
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
  const { bottom } = useSafeAreaInsets();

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
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="previous"
          disabled={previousDisabled}
          onPress={onPreviousPress}
          style={[styles.button, previousDisabled && styles.button_disabled]}
          testID={PREVIOUS_BUTTON}
        >
          <Icon icon="ArrowLeftOutline24" altText="previous" />
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="voice-assistance"
          disabled={micDisabled}
          onPress={onMicPress}
          style={[styles.button, styles.mic, micActive && styles.mic_active, micDisabled && styles.button_disabled]}
          testID={MIC_BUTTON}
        >
          <Icon
            icon="MicOutline24"
            altText="voice-assistance"
            color={micActive ? 'global.color.white' : 'global.color.black'}
            testID={MIC_BUTTON_ICON}
          />
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="next"
          disabled={nextDisabled}
          onPress={onNextPress}
          style={[styles.button, nextDisabled && styles.button_disabled]}
          testID={NEXT_BUTTON}
        >
          <Icon icon="ArrowRightOutline24" altText="next" />
        </Pressable>
      </View>
    </View>
  );
};
