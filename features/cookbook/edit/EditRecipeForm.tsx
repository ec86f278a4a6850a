/*
 * Lays out the edit form: picture, error, title, source, ingredients and steps scroll, with the
 * save bar over them and a dialog for leaving. The texts live in the edit store, which the parts
 * read and write themselves. This component joins what lies between them: a drag in the steps
 * stops the scrolling, a failed save scrolls to the top, and a successful one leaves the form.
 */
import { InlineMessage, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useRef, useState } from 'react';
import { Image, KeyboardAvoidingView, Platform, ScrollView, View } from 'react-native';
import { stylesConfig } from './EditRecipeForm.styles';
import { ExitDialog } from './ExitDialog';
import { IngredientSection } from './IngredientSection';
import { SaveBar } from './SaveBar';
import { StepSection } from './StepSection';
import { SourceField, TitleField } from './TextFields';
import {
  useEditRecipeErrorMessage,
  useEditRecipeIsSaving,
  useEditRecipeSaveError,
  useEditRecipeThumbnailUrl,
} from './useEditRecipeStore';
import { useLeaveGuard } from './useLeaveGuard';
import { useSaveRecipe } from './useSaveRecipe';

/**
 * Spread onto the `KeyboardAvoidingView`. `as const` keeps `behavior` a literal type, since a
 * plain string wouldn't fit that prop.
 */
const keyboard = Platform.select({
  ios: { behavior: 'padding', keyboardVerticalOffset: 90 } as const,
  default: { behavior: 'height', keyboardVerticalOffset: 0 } as const,
});

export const EditRecipeForm = ({ recipeId }: { recipeId: string }) => {
  const styles = useVantileStyles(stylesConfig);
  const isSaving = useEditRecipeIsSaving();
  const [isDragging, setIsDragging] = useState(false);
  const { isAsking, leave, stay } = useLeaveGuard();
  // Null again once the form is gone, so a save that fails after that scrolls nothing.
  const form = useRef<ScrollView>(null);
  // The error stands at the top of the form, out of sight for who has scrolled down to the steps.
  const showError = () => form.current?.scrollTo({ y: 0 });
  // A finished save and the dialog's exit button share the same `leave`.
  const save = useSaveRecipe(recipeId, { onSaved: leave, onFailed: showError });

  return (
    <KeyboardAvoidingView style={styles.screen} {...keyboard}>
      <ScrollView
        ref={form}
        scrollEnabled={!isDragging}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        // What is typed during a save would be lost with the form.
        pointerEvents={isSaving ? 'none' : 'auto'}
      >
        <Picture />
        <View style={styles.body}>
          <SaveError />
          <TitleField />
          <SourceField />
          <IngredientSection />
          <StepSection onDraggingChange={setIsDragging} />
          <View style={styles.end} />
        </View>
      </ScrollView>
      <SaveBar onSave={save} />
      <ExitDialog visible={isAsking} onExit={leave} onStay={stay} />
    </KeyboardAvoidingView>
  );
};

/**
 * For display only: the address comes from the edit store, and none of the form's fields changes
 * it.
 */
const Picture = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  const address = useEditRecipeThumbnailUrl();
  return (
    address && (
      <Image
        source={{ uri: address }}
        style={styles.picture}
        resizeMode="cover"
        accessible
        accessibilityRole="image"
        accessibilityLabel={translateRaw('social-recipe-bridge-edit-recipe.accessibility.recipe.image')}
        accessibilityIgnoresInvertColors
      />
    )
  );
};

/**
 * Needs both the flag and a text. The same message is also given as the announcement, for
 * customers who can't see it appear.
 */
const SaveError = () => {
  const hasFailed = useEditRecipeSaveError();
  const message = useEditRecipeErrorMessage();
  return (
    hasFailed &&
    message && (
      <InlineMessage variant="negative" hideCloseButton announcement={message} testID="error-message">
        {message}
      </InlineMessage>
    )
  );
};
