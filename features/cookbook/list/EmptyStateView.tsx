import { ScreenState } from '@app/screen-state/ScreenState';
import illustration from '@assets/cookbook/empty-state-illustration.webp';
import { Link } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';

interface Props {
  onSaveRecipePress: () => void;
  onLearnMorePress?: () => void;
}

const picture = { source: illustration, size: 156 };

export const EmptyStateView = ({ onSaveRecipePress, onLearnMorePress }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <ScreenState
      testID="empty-cookbook"
      picture={picture}
      title={translateRaw('social-recipe-bridge.empty_state.headline', undefined, 'Your cookbook starts here')}
      message={translateRaw(
        'social-recipe-bridge.empty_state.body_text',
        undefined,
        'Save recipes from anywhere online and make them yours.',
      )}
      action={{
        label: translateRaw('social-recipe-bridge.empty_state.add_recipe_button', undefined, 'Add Recipe'),
        onPress: onSaveRecipePress,
        testID: 'save-recipe-button',
      }}
    >
      {onLearnMorePress && (
        <Link onPress={onLearnMorePress} testID="learn-more-link">
          {translateRaw('social-recipe-bridge.empty_state.learn_more_link', undefined, 'Learn how to save recipes')}
        </Link>
      )}
    </ScreenState>
  );
};
