/*
 * Draws one row of the step list: a drag handle, a text area and a delete button. The handle
 * reports a drag through `onDrag`, and the list sends it back to its rows as `drag`, which
 * `useStepMovement` takes to give the row its look. Text changes and removal go straight to the
 * edit store. The text can't be edited while its own row is dragged.
 */
import { IconButton, TextArea, useFontScale, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { memo } from 'react';
import Animated from 'react-native-reanimated';
import { getRowHeight, stylesConfig } from './DraggableStepItem.styles';
import { DragHandle } from './DragHandle';
import type { StepRow } from './recipeForm';
import type { StepDrag } from './stepDrag';
import { useEditRecipeActions } from './useEditRecipeStore';
import { useStepMovement } from './useStepMovement';

interface Props {
  step: StepRow;
  index: number;
  totalSteps: number;
  /** The drag that is under way, of this step or another. */
  drag: StepDrag | undefined;
  onDrag: (drag: StepDrag | undefined) => void;
  onReorder: (from: number, to: number) => void;
}

/** A cooking step with a handle by which it is dragged to another place. */
export const DraggableStepItem = memo(({ step, index, totalSteps, drag, onDrag, onReorder }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  // Both are given the step's id and not its index, which shifts when a row above is removed.
  const { updateStep, removeStep } = useEditRecipeActions();
  const scale = useFontScale();
  // The handle gets the same `offset`: it sets the finger's distance there on each move and 0 on
  // release. `look` stands last in the row's styles, so it wins over the others.
  const { offset, look } = useStepMovement(index, drag, scale);
  const { id, instructions } = step;

  return (
    <Animated.View style={[styles.row, { minHeight: getRowHeight(scale) }, look]}>
      <DragHandle
        index={index}
        totalSteps={totalSteps}
        scale={scale}
        offset={offset}
        onDrag={onDrag}
        onReorder={onReorder}
        style={styles.handle}
      />
      <TextArea
        value={instructions}
        onChangeText={(text) => updateStep(id, text)}
        readOnly={drag?.from === index}
        style={styles.text}
        testID={`step-instructions-${index}`}
        placeholder={translateRaw('social-recipe-bridge-edit-recipe.field.5.placeholder')}
        accessibilityLabel={
          instructions
            ? translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.cooking.step.pre-filled')
            : translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.cooking.step.empty')
        }
      />
      <IconButton
        icon="TrashCanOutline24"
        variant="tertiary"
        onPress={() => removeStep(id)}
        testID={`remove-step-${index}`}
        altText={translateRaw('social-recipe-bridge-edit-recipe.accessibility.remove.cooking.step.icon')}
      />
    </Animated.View>
  );
});
// The arrow function inside `memo` has no name of its own, so React's developer tools need this
// one.
DraggableStepItem.displayName = 'DraggableStepItem';
