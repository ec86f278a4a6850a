import placeholder from '@assets/recipe/placeholder.webp';
import { LINE_HIT_SLOP, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Image, Pressable, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CookbookViewExternalRecipeEvent } from '../analytics/cookbookEvents';
import { DETAIL_SCREEN_NAME as screenName } from '../analytics/screenNames';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import type { ExternalRecipe } from '../data/recipeSchemas';
import { SocialRecipePlatformTag } from '../recipe-card/SocialRecipePlatformTag';
import { openRecipeAddress } from '../webAddress';
import { stylesConfig } from './RecipeContent.styles';
import { RecipeContentAccordionGroup } from './RecipeContentAccordionGroup';

export const RecipeContent = ({ recipe }: { recipe: ExternalRecipe }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  const track = useTrackCookbookEvent();
  const { id: recipeId, url: recipeUrl, thumbnail_url: picture } = recipe;

  const viewSource = () => {
    track(CookbookViewExternalRecipeEvent({ screenName, recipeId, recipeUrl, sourcePlatform: 'unknown' }));
    void openRecipeAddress(recipeUrl, screenName);
  };

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <View style={styles.hero}>
        <Image
          source={picture ? { uri: picture } : placeholder}
          style={picture ? styles.picture : styles.placeholder}
          resizeMode={picture ? 'cover' : 'contain'}
          accessible
          accessibilityRole="image"
          accessibilityLabel={translateRaw('social-recipe-bridge.accessibility.picture')}
          accessibilityIgnoresInvertColors
        />
      </View>
      <View style={styles.body}>
        <Text type="headline-md">{recipe.title}</Text>
        <Pressable
          testID="view-recipe-button"
          hitSlop={LINE_HIT_SLOP}
          onPress={viewSource}
          accessibilityRole="button"
          accessibilityLabel={translateRaw(
            'social-recipe-bridge.screen.recipe-detail.view-recipe-button.accessibility-label',
          )}
          accessibilityHint={translateRaw(
            'social-recipe-bridge.screen.recipe-detail.view-recipe-button.accessibility-hint',
          )}
        >
          <SocialRecipePlatformTag platform={recipe.source_platform} />
        </Pressable>
      </View>
      <SafeAreaView edges={['bottom']} style={styles.sections}>
        <RecipeContentAccordionGroup ingredients={recipe.ingredients} steps={recipe.steps} />
      </SafeAreaView>
    </ScrollView>
  );
};
