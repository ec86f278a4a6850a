import { Card, Icon, IconButton, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { memo } from 'react';
import { Image, View } from 'react-native';
import type { ExternalRecipeListItem } from '../data/recipeSchemas';
import { stylesConfig } from './RecipeCard.styles';
import { SocialRecipePlatformTag, useTranslatedPlatformName } from './SocialRecipePlatformTag';

/** Has screen readers call the card a button, which it is here, and not a switch. */
const opener = { accessibilityRole: 'button', 'aria-checked': undefined } as const;

interface Props {
  recipe: ExternalRecipeListItem;
  onPress: (recipe: ExternalRecipeListItem) => void;
  onDelete?: (recipe: ExternalRecipeListItem) => void;
}

export const RecipeCard = memo(({ recipe, onPress, onDelete }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  const platform = useTranslatedPlatformName(recipe.source_platform);
  const title = recipe.title || recipe.url;
  const isLarge = useFontScale() > 1;

  return (
    <View style={styles.container}>
      <Card.Selectable
        padding="none"
        variant="transparent"
        testID={`recipe-card-${recipe.id}`}
        onPress={() => onPress(recipe)}
        {...opener}
        accessibilityLabel={translateRaw('social-recipe-bridge.recipe_card.accessibility.recipe_label', {
          title,
          platform,
        })}
        accessibilityHint={translateRaw('social-recipe-bridge.recipe_card.accessibility.tap_to_open')}
      >
        <View aria-hidden style={styles.row}>
          <RecipeImage address={recipe.thumbnail_url} />
          <View style={styles.content}>
            <Text type="body-md-bold" numberOfLines={isLarge ? undefined : 2}>
              {title}
            </Text>
            {!!recipe.headline && (
              <Text type="body-sm-regular" numberOfLines={isLarge ? undefined : 1} ellipsizeMode="tail">
                {recipe.headline}
              </Text>
            )}
            <View style={styles.tag}>
              <SocialRecipePlatformTag platform={recipe.source_platform} />
            </View>
          </View>
        </View>
      </Card.Selectable>
      {/* Beside the card, not in it: screen readers reach no button within another. */}
      {onDelete && (
        <IconButton
          icon="BookmarkFilled16"
          appearance="neutral"
          shape="square"
          size="sm"
          style={styles.bookmark}
          testID={`delete-recipe-${recipe.id}`}
          onPress={() => onDelete(recipe)}
          altText={translateRaw('social-recipe-bridge.recipe_card.accessibility.delete_recipe')}
          accessibilityHint={translateRaw('social-recipe-bridge.recipe_card.accessibility.delete_recipe.hint')}
        />
      )}
    </View>
  );
});
RecipeCard.displayName = 'RecipeCard';

const RecipeImage = ({ address }: { address?: string }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <View style={styles.image}>
      {address ? (
        <Image
          source={{ uri: address }}
          style={styles.picture}
          resizeMode="cover"
          accessibilityRole="image"
          accessibilityLabel={translateRaw('social-recipe-bridge.recipe_card.accessibility.recipe_image')}
          accessibilityIgnoresInvertColors
        />
      ) : (
        <Icon icon="ImageOutline24" accessible={false} />
      )}
    </View>
  );
};
