import { useT9n } from '@libs/i18n/useT9n';
import { OverlayButton } from './OverlayButton';

interface Props {
  isFavorited: boolean;
  onToggle: () => void;
  disabled: boolean;
}

export const FavoriteButton = ({ isFavorited, onToggle, disabled }: Props) => {
  const { translateRaw } = useT9n('store');
  // The keys say something else than their texts, which name what a press will do.
  const label = isFavorited
    ? translateRaw('store.meal_card.accessibility.favorite.state_unselected')
    : translateRaw('store.meal_card.accessibility.stepper.action_remove');

  return (
    <OverlayButton
      icon={isFavorited ? 'HeartFilled24' : 'HeartOutline24'}
      altText={label}
      disabled={disabled}
      onPress={onToggle}
    />
  );
};
