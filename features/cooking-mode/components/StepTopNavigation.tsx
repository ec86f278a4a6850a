/*
 * Draws the bar at the top of a cooking step: a button back, a pill that tells the current step
 * and leads to the choice of another, and a button for ingredients and tools. It floats over the
 * content and keeps no state, so the step shown is the one that the caller passes in. Each of the
 * three buttons is a TransparentButton that reports its press through a callback.
 */
import { createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TransparentButton } from './TransparentButton';

export const STEP_TOP_NAVIGATION_TEST_IDS = {
  CONTAINER: 'step-top-navigation',
  BACK_BUTTON: 'step-top-navigation-back-button',
  SELECT_STEP_BUTTON: 'step-top-navigation-select-step-button',
  INGREDIENTS_AND_TOOLS_BUTTON: 'step-top-navigation-ingredients-and-tools-button',
} as const;

const WHITE = 'global.color.white';

/**
 * The row is positioned absolutely and takes no room in the layout, so the content below starts at
 * the very top and shows behind the buttons. A radius of 24 is half of 48, which makes the 48 by
 * 48 button a full circle. The pill has only a minimum height, so larger text can make it grow.
 */
const stylesConfig = createStylesConfig({
  row: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 'global.spacing.sm2',
  },
  circle: { width: 48, height: 48, borderRadius: 24 },
  pill: {
    flexDirection: 'row',
    gap: 'global.spacing.xs',
    minHeight: 48,
    paddingHorizontal: 'global.spacing.sm2',
    borderRadius: 24,
  },
  label: { color: WHITE },
});

/**
 * Step 2 of 6 gives "Step 2/6". The step counts from 1 and is printed as passed in.
 */
export const getStepLabel = (step: number, totalSteps: number) => `Step ${step}/${totalSteps}`;

interface Props {
  step: number;
  totalSteps: number;
  onBackPress: () => void;
  onSelectStep: () => void;
  onRecipePress: () => void;
}

export const StepTopNavigation = ({ step, totalSteps, onBackPress, onSelectStep, onRecipePress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { top } = useSafeAreaInsets();
  // Used twice, as the visible text and as the accessibility label, so that both say the same.
  const label = getStepLabel(step, totalSteps);

  // With `box-none` the row itself takes no touches but its buttons do, so a swipe that starts
  // between them reaches the content below. The top inset is a margin, which moves the whole row
  // down and leaves its padding as it is.
  return (
    <View style={[styles.row, { marginTop: top }]} pointerEvents="box-none">
      <TransparentButton
        style={styles.circle}
        accessibilityLabel="Back"
        onPress={onBackPress}
        testID={STEP_TOP_NAVIGATION_TEST_IDS.BACK_BUTTON}
      >
        <Icon icon="ArrowLeftOutline24" color={WHITE} />
      </TransparentButton>
      <TransparentButton
        style={styles.pill}
        accessibilityLabel={label}
        accessibilityHint="Select step"
        onPress={onSelectStep}
        testID={STEP_TOP_NAVIGATION_TEST_IDS.SELECT_STEP_BUTTON}
      >
        <Text type="body-sm-bold" style={styles.label}>
          {label}
        </Text>
        <Icon icon="ChevronDownOutline16" color={WHITE} />
      </TransparentButton>
      <TransparentButton
        style={styles.circle}
        accessibilityLabel="Ingredients and tools"
        onPress={onRecipePress}
        testID={STEP_TOP_NAVIGATION_TEST_IDS.INGREDIENTS_AND_TOOLS_BUTTON}
      >
        <Icon icon="BookForkKnifeOutline24" color={WHITE} />
      </TransparentButton>
    </View>
  );
};
