import { Icon } from '../Icon/Icon';
import { STAR_WIDTH, type StarSize } from './starSize';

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
