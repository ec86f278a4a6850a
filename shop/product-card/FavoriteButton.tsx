import { createStylesConfig, IconButtonToggle, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ComponentProps } from 'react';

const stylesConfig = createStylesConfig({
  button: { position: 'absolute', zIndex: 1, bottom: 'global.spacing.sm1', right: 'global.spacing.sm1' },
});

interface Props extends Pick<ComponentProps<typeof IconButtonToggle>, 'disabled' | 'size' | 'style' | 'testID'> {
  isFavorited: boolean;
  onFavoritePress: () => void;
}

/** Lies at the lower right corner, unless a style places it. */
export const FavoriteButton = ({
  isFavorited,
  onFavoritePress,
  size = 'sm',
  style,
  testID = 'favorite-button',
  disabled,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');

  return (
    <IconButtonToggle
      activeIcon="HeartFilled24"
      inactiveIcon="HeartOutline24"
      isActive={isFavorited}
      onToggle={onFavoritePress}
      // These keys hold the texts for the heart, whatever they are named after.
      altText={translateRaw(
        isFavorited
          ? 'store.meal_card.accessibility.favorite.state_unselected'
          : 'store.meal_card.accessibility.stepper.action_remove',
      )}
      shape="square"
      size={size}
      disabled={disabled}
      style={style ?? styles.button}
      testID={testID}
    />
  );
};
