/*
 * Draws one icon of a tag, or nothing where no icon is given. Position and the tag's test id make
 * its own: `tag` and `leading` give `tag-leading-icon`.
 */
import type { IconName } from '../../drawings/icons';
import type { ColorToken } from '../../theme/VantileTheme';
import { Icon } from '../Icon/Icon';

interface Props {
  icon?: IconName;
  position: 'leading' | 'trailing' | 'only';
  color: ColorToken;
  /** The tag's own. */
  testID: string;
}

export const TagIcon = ({ icon, position, color, testID }: Props) =>
  icon && (
    <Icon
      icon={icon}
      color={color}
      accessible={false}
      altText={`${position} Icon`}
      testID={`${testID}-${position}-icon`}
    />
  );
