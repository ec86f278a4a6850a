/*
 * Lists the cooking steps in their order, with a button that adds one, and holds the state of a
 * drag for all rows. A handle reports its drag to `followDrag`, which stores it for the rows and
 * tells the form that a drag is on. On release the handle first reports `undefined` and then, if
 * the step has a new place, calls the store's `reorderSteps`.
 */
import { Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { View } from 'react-native';
import { AddRowButton } from './AddRowButton';
import { DraggableStepItem } from './DraggableStepItem';
import { stylesConfig } from './EditRecipeForm.styles';
import type { StepDrag } from './stepDrag';
import { useEditRecipeActions, useEditRecipeSteps } from './useEditRecipeStore';

interface Props {
  /** The form must not scroll under the customer's finger. */
  onDraggingChange: (isDragging: boolean) => void;
}

export const StepSection = ({ onDraggingChange }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  const steps = useEditRecipeSteps();
  const { addStep, reorderSteps } = useEditRecipeActions();
  // Zero-based places in `steps`: where the dragged step is and where it would land. Undefined
  // between drags.
  const [drag, setDrag] = useState<StepDrag>();

  // Moves within the same place, such as from 2 to 3 twice running, leave the state alone. The row
  // still follows the finger, whose distance goes through the handle's shared `offset`.
  const followDrag = (next: StepDrag | undefined) => {
    // Keeping the old object saves a redraw for each point that the finger moves.
    setDrag((current) => (current && next && current.from === next.from && current.to === next.to ? current : next));
    onDraggingChange(next !== undefined);
  };

  return (
    <View style={styles.steps}>
      <Text type="body-md-bold">{translateRaw('social-recipe-bridge-edit-recipe.field.5')}</Text>
      {steps.map((step, index) => (
        <DraggableStepItem
          key={step.id}
          step={step}
          index={index}
          totalSteps={steps.length}
          drag={drag}
          onDrag={followDrag}
          onReorder={reorderSteps}
        />
      ))}
      <AddRowButton
        onPress={addStep}
        testID="add-step-button"
        accessibilityLabel={translateRaw('social-recipe-bridge-edit-recipe.accessibility.add.cooking.step.cta')}
      >
        {translateRaw('social-recipe-bridge-edit-recipe.cta.add.cooking.step')}
      </AddRowButton>
    </View>
  );
};
