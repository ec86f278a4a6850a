/*
 * Draws one full or empty star by building the icon's name from its kind and its width.
 */
import { Icon } from '../Icon/Icon';

export type StarSize = 'xs' | 'sm' | 'md' | 'lg';

/**
 * The widths are part of the icon names: a filled `md` star asks for `StarFilled32`. A new width
 * therefore needs icons of that size.
 */
export const STAR_WIDTH = { xs: 16, sm: 24, md: 32, lg: 40 } as const satisfies Record<StarSize, number>;

interface Props {
  type: 'filled' | 'outline';
  size?: StarSize;
  testID?: string;
}

export const Star = ({ type, size = 'md', testID }: Props) => {
  const isFilled = type === 'filled';
  return (
    <Icon
      icon={`Star${isFilled ? 'Filled' : 'Outline'}${STAR_WIDTH[size]}`}
      color={isFilled ? 'components.ratingButton.color.selected' : 'components.ratingButton.color.unselected'}
      altText={isFilled ? 'Star Filled' : 'Star Outline'}
      accessible={false}
      testID={testID ?? `star-${type}`}
    />
  );
};
