import { Icon } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useRef } from 'react';
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { getTarget, type StepDrag } from './stepDrag';

interface Props {
  index: number;
  totalSteps: number;
  /** How much larger than normal the rows are. */
  scale: number;
  /** How far the row is from its place, in points. */
  offset: SharedValue<number>;
  onDrag: (drag: StepDrag | undefined) => void;
  onReorder: (from: number, to: number) => void;
  style: StyleProp<ViewStyle>;
}

const always = () => true;
const never = () => false;

/** Starts the drag at once, and keeps the touch from other views. Screen readers offer "Move up" and "Move down". */
export const DragHandle = ({ index, totalSteps, scale, offset, onDrag, onReorder, style }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  // The shared `offset` can't tell: its value on this thread may be one move old.
  const grip = useRef({ startY: 0, target: index });

  const start = ({ nativeEvent }: GestureResponderEvent) => {
    grip.current = { startY: nativeEvent.pageY, target: index };
    onDrag({ from: index, to: index });
    // Else the form around it, a native view, would scroll.
    return true;
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const distance = nativeEvent.pageY - grip.current.startY;
    const target = getTarget(index, distance / scale, totalSteps);
    grip.current.target = target;
    offset.set(distance);
    onDrag({ from: index, to: target });
  };
  const moveTo = (target: number) => {
    if (target !== index && target >= 0 && target < totalSteps) onReorder(index, target);
  };
  const end = () => {
    offset.set(0);
    onDrag(undefined);
    moveTo(grip.current.target);
  };

  return (
    <View
      testID={`drag-step-${index}`}
      style={style}
      onStartShouldSetResponder={always}
      onStartShouldSetResponderCapture={always}
      onMoveShouldSetResponder={always}
      onMoveShouldSetResponderCapture={always}
      onResponderTerminationRequest={never}
      onResponderGrant={start}
      onResponderMove={move}
      onResponderRelease={end}
      onResponderTerminate={end}
      accessible
      accessibilityRole="button"
      accessibilityLabel={translateRaw('social-recipe-bridge-edit-recipe.accessibility.move.step')}
      accessibilityHint={translateRaw('social-recipe-bridge-edit-recipe.accessibility.move.step.hint')}
      accessibilityActions={[
        {
          name: 'moveUp',
          label: translateRaw('social-recipe-bridge-edit-recipe.accessibility.move.up'),
        },
        {
          name: 'moveDown',
          label: translateRaw('social-recipe-bridge-edit-recipe.accessibility.move.down'),
        },
      ]}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        moveTo(index + (nativeEvent.actionName === 'moveUp' ? -1 : 1))
      }
    >
      <Icon icon="NavigationMenuOutline24" accessible={false} />
    </View>
  );
};
