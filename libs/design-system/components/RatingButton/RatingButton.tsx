/*
 * Shows a rating as a row of stars and, in its interactive form, lets the user change it. The
 * value belongs to the caller: star presses, the reset button and the accessibility actions all
 * lead to `change`, which asks for a new value through `onChange`. The stars move only when that
 * value comes back as a prop. The same wording describes the whole rating and each single star,
 * and changes to it feed a live region.
 */
import {
  type AccessibilityActionEvent,
  Platform,
  Pressable,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { AccessibilityLiveRegionText } from '../../accessibility/AccessibilityLiveRegionText';
import { speakForChildren } from '../../accessibility/speakForChildren';
import { useSpokenChange } from '../../accessibility/useSpokenChange';
import { useWords } from '../../accessibility/useWords';
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { Star, type StarSize } from './Star';
import { StarHalfFilled } from './StarHalfFilled';
import { StarPressable } from './StarPressable';

const TOUCH_AREA = { width: 48, height: 48 };

/**
 * Only interactive stars get the touch area; the reset button has it regardless, as it is rendered
 * in the interactive form alone.
 */
const stylesConfig = ({ isInteractive }: { isInteractive: boolean }) =>
  createStylesConfigFor()({
    container: { flexDirection: 'row', alignItems: 'center', gap: 'components.ratingButton.spacing.gap' },
    starContainer: { alignItems: 'center', justifyContent: 'center', ...(isInteractive && TOUCH_AREA) },
    resetContainer: { alignItems: 'center', justifyContent: 'center', ...TOUCH_AREA },
  });

interface Props {
  type?: 'static' | 'interactive';
  /** Any part of a star shows as half a star. */
  value: number;
  /**
   * Number of stars drawn, and the upper limit for the increment action.
   */
  total?: number;
  size?: StarSize;
  /** Interactive form only. The caller passes the new `value`. */
  onChange?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * Used for the whole rating as well as for each star, so `value` may be a fraction.
   */
  starsAccessibilityLabel?: (value: number, total: number) => string;
  resetAccessibilityLabel?: string;
  resetAccessibilityHint?: string;
}

export const RatingButton = ({
  type = 'static',
  value,
  total = 5,
  size = 'md',
  onChange,
  style,
  testID = 'rating-button',
  accessibilityLabel,
  accessibilityHint,
  starsAccessibilityLabel,
  resetAccessibilityLabel,
  resetAccessibilityHint,
}: Props) => {
  const say = useWords();
  const isInteractive = type === 'interactive';
  // The list names what the styles are built from; another option for `stylesConfig` belongs in it
  // too.
  const styles = useVantileStyles(stylesConfig({ isInteractive }), [isInteractive]);
  // The caller's wording wins; otherwise 3 reads as "3 of 5 stars" in the default words.
  const describeStars = (stars: number) =>
    starsAccessibilityLabel?.(stars, total) ?? say('{{position}} of {{total}} stars', { position: stars, total });
  const spokenValue = describeStars(value);
  const label = `${accessibilityLabel ?? say('Rating')}, ${spokenValue}`;
  const { spokenChange, onTouch } = useSpokenChange(spokenValue);

  // The touch is noted before the caller is asked, so it is already registered when the new value
  // arrives.
  const change = (next: number) => {
    onTouch();
    onChange?.(next);
  };

  // Moves by one whole star and clamps: from 4.5 up gives 5, from 0.5 down gives 0. At an end
  // nothing is reported. `activate` matches neither branch, so it changes nothing.
  const onAccessibilityAction = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    if (actionName === 'decrement' && value > 0) change(Math.max(value - 1, 0));
    if (actionName === 'increment' && value < total) change(Math.min(value + 1, total));
  };

  // Shared by both forms, so static stars carry the same test ID although they cannot be pressed.
  const cell = { testID: `${testID}-star-pressable`, style: styles.starContainer };
  // With a value of 3.1, stars 1 to 3 are filled, star 4 is half because 4 is below 4.1, and star
  // 5 is an outline. With exactly 3, star 4 is not below 4 and stays empty.
  const renderStar = (number: number) => {
    if (number <= value) return <Star type="filled" size={size} testID={`${testID}-star-filled`} />;
    if (number < value + 1) return <StarHalfFilled size={size} testID={`${testID}-star-half-filled`} />;
    return <Star type="outline" size={size} testID={`${testID}-star-outline`} />;
  };

  // Spread on the row in the interactive form only; the static row gets its label through
  // `speakForChildren`.
  const adjustable: ViewProps = {
    accessible: true,
    accessibilityLabel: label,
    accessibilityHint,
    // The browser knows no actions: there the stars inside are what a keyboard reaches.
    ...(Platform.OS === 'web' ? { role: 'group' } : { accessibilityRole: 'adjustable' }),
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }, { name: 'activate' }],
    onAccessibilityAction,
  };

  // A star counts as selected only if its number equals the value, so at 3.5 none is. `index` is
  // zero-based while `number` starts at 1. Reset asks for 0, which no star can do.
  return (
    <View
      testID={testID}
      style={[style, styles.container]}
      {...(isInteractive ? adjustable : speakForChildren(label, accessibilityHint))}
    >
      <AccessibilityLiveRegionText accessibilityLabel={spokenChange} />
      {Array.from({ length: total }, (_, index) => index + 1).map((number) =>
        isInteractive ? (
          <StarPressable
            {...cell}
            key={number}
            index={number - 1}
            onChange={change}
            accessibilityRole="radio"
            accessibilityLabel={describeStars(number)}
            {...(Platform.OS === 'web'
              ? { 'aria-checked': number === value }
              : { accessibilityState: { selected: number === value } })}
          >
            {renderStar(number)}
          </StarPressable>
        ) : (
          <View {...cell} key={number}>
            {renderStar(number)}
          </View>
        ),
      )}
      {isInteractive && (
        <Pressable
          testID={`${testID}-reset`}
          onPress={() => change(0)}
          accessibilityRole="button"
          accessibilityLabel={resetAccessibilityLabel ?? say('Reset rating')}
          accessibilityHint={resetAccessibilityHint}
          style={styles.resetContainer}
        >
          <Icon icon="RepeatOutline24" altText="Reset" color="alias.color.neutral.foreground.default" />
        </Pressable>
      )}
    </View>
  );
};
