/*
 * Shows a number between a minus and a plus button and asks its owner for the next one. The value
 * comes in as a prop, and from it follow the disabled sides, the collapsed form and the spoken
 * label. A press or an accessibility action notes the touch and then calls back with the value one
 * lower or higher; the number on screen changes when the owner passes a new one. The same content
 * goes into an animated or a plain container.
 */
import { type AccessibilityActionEvent, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { LayoutAnimationConfig } from 'react-native-reanimated';
import { AccessibilityLiveRegionText } from '../../accessibility/AccessibilityLiveRegionText';
import { useSpokenChange } from '../../accessibility/useSpokenChange';
import { useWords } from '../../accessibility/useWords';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Button } from './Button';
import type { StepperSize } from './Button.styles';
import { layoutTransition, SlideWrapper } from './SlideWrapper';
import { ValueContainer } from './ValueContainer';

/**
 * The clipping keeps parts that slide in or out within the rounded outline.
 */
const stylesConfig = createStylesConfig({
  numberStepper: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'components.numberStepper.spacing.gap',
    overflow: 'hidden',
    borderRadius: 'components.numberStepper.borderRadius.incrementButton',
  },
});

interface Props {
  /** The stepper shows it and never changes it: the callbacks ask for a new one. */
  value: number;
  /**
   * Defaults to 0, while maxValue defaults to infinity, which leaves the upper side open.
   */
  minValue?: number;
  maxValue?: number;
  /** "collapsed" leaves only the plus button while the value is at its lower bound. */
  state?: 'expanded' | 'collapsed';
  size?: StepperSize;
  disabledDecrement?: boolean;
  disabledIncrement?: boolean;
  onPressDecrement?: (value: number) => void;
  onPressIncrement?: (value: number) => void;
  animated?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  decrementAccessibilityLabel?: string;
  decrementAccessibilityHint?: string;
  incrementAccessibilityLabel?: string;
  incrementAccessibilityHint?: string;
}

export const NumberStepper = ({
  value,
  minValue = 0,
  maxValue = Number.POSITIVE_INFINITY,
  state = 'expanded',
  size = 'sm',
  disabledDecrement = false,
  disabledIncrement = false,
  onPressDecrement,
  onPressIncrement,
  animated = true,
  style,
  testID = 'stepper',
  accessibilityLabel,
  accessibilityHint,
  decrementAccessibilityLabel,
  decrementAccessibilityHint,
  incrementAccessibilityLabel,
  incrementAccessibilityHint,
}: Props) => {
  const say = useWords();
  const styles = useVantileStyles(stylesConfig);
  // The bounds are compared with <= and >= because the owner may pass a value beyond them. With 6
  // and a maximum of 5, plus is disabled and minus asks for 5.
  const isDecrementDisabled = value <= minValue || disabledDecrement;
  const isIncrementDisabled = value >= maxValue || disabledIncrement;
  // With a minimum of 0, a collapsed stepper shows the plus alone at 0 and opens at 1. A disabled
  // decrement doesn't collapse it.
  const isExpanded = state === 'expanded' || value > minValue;
  const { spokenChange, onTouch } = useSpokenChange(String(value));

  // The touch is noted before the owner is asked, so the new value that may follow counts as the
  // customer's change and is spoken.
  const decrement = () => {
    onTouch();
    onPressDecrement?.(value - 1);
  };
  const increment = () => {
    onTouch();
    onPressIncrement?.(value + 1);
  };

  // These actions arrive at the container and bypass the buttons, so the disabled sides must be
  // checked again here. Other action names do nothing.
  const onAccessibilityAction = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    if (actionName === 'decrement' && !isDecrementDisabled) decrement();
    if (actionName === 'increment' && !isIncrementDisabled) increment();
  };

  // On a phone the stepper is one accessible element whose label carries the value, such as
  // 'Stepper, 3', and the actions stand in for the buttons inside. The stepper's own style comes
  // last and wins over the caller's.
  const container = {
    testID,
    style: [style, styles.numberStepper],
    accessible: true,
    // The browser knows no actions: there the buttons inside are what a keyboard reaches.
    ...(Platform.OS === 'web' ? { role: 'group' as const } : { accessibilityRole: 'adjustable' as const }),
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction,
    accessibilityLabel: `${accessibilityLabel ?? say('Stepper')}, ${value}`,
    accessibilityHint,
  };
  // The spoken text stays outside the condition, so it's still there when the stepper collapses to
  // its lower bound. The minus button and the value share one wrapper and come and go together;
  // the wrapper does the moving, so the minus has its own animation off. The plus is always
  // rendered, and just changes its shape and place.
  const content = (
    <>
      <AccessibilityLiveRegionText accessibilityLabel={spokenChange} />
      {isExpanded && (
        <SlideWrapper animated={animated}>
          <Button
            type="minus"
            size={size}
            disabled={isDecrementDisabled}
            onPress={decrement}
            animated={false}
            testID={`${testID}-decrement-button`}
            accessibilityLabel={decrementAccessibilityLabel ?? say('Decrement Stepper')}
            accessibilityHint={decrementAccessibilityHint}
          />
          <ValueContainer value={value} size={size} testID={`${testID}-value`} />
        </SlideWrapper>
      )}
      <Button
        type="plus"
        size={size}
        disabled={isIncrementDisabled}
        onPress={increment}
        isExpanded={isExpanded}
        animated={animated}
        testID={`${testID}-increment-button`}
        accessibilityLabel={incrementAccessibilityLabel ?? say('Increment Stepper')}
        accessibilityHint={incrementAccessibilityHint}
      />
    </>
  );

  // The config skips the entering and exiting animations when the whole stepper appears or leaves;
  // parts that come or go later still animate. Switching animated while the stepper is shown
  // changes the container's component, so React mounts the content anew.
  return (
    <LayoutAnimationConfig skipEntering skipExiting>
      {animated ? (
        <Animated.View {...container} layout={layoutTransition}>
          {content}
        </Animated.View>
      ) : (
        <View {...container}>{content}</View>
      )}
    </LayoutAnimationConfig>
  );
};
