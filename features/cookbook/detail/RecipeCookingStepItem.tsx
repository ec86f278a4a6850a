import { Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import type { Step } from '../data/recipeSchemas';
import { stylesConfig } from './RecipeContent.styles';

const NUMBER_SIZE = 24;

/** The number is the step's own, wherever it stands. */
export const RecipeCookingStepItem = ({ cookingStep }: { cookingStep: Step }) => {
  const styles = useVantileStyles(stylesConfig);
  const size = NUMBER_SIZE * useFontScale();
  return (
    <View style={[styles.row, styles.step]}>
      <View style={[styles.stepNumber, { minWidth: size, height: size }]}>
        <Text style={styles.stepNumberText}>{cookingStep.index}</Text>
      </View>
      <Text style={styles.text}>{cookingStep.instructions}</Text>
    </View>
  );
};
