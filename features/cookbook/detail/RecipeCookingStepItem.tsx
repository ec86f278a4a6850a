import { Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import type { Step } from '../data/recipeSchemas';
import { stylesConfig } from './RecipeContent.styles';

/** The number is the step's own, wherever it stands. */
export const RecipeCookingStepItem = ({ cookingStep }: { cookingStep: Step }) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={[styles.row, styles.step]}>
      <View style={styles.stepNumber}>
        <Text style={styles.stepNumberText}>{cookingStep.index}</Text>
      </View>
      <Text style={styles.text}>{cookingStep.instructions}</Text>
    </View>
  );
};
