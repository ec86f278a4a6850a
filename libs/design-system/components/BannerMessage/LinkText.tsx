/*
 * Draws the bold link that either banner can put after its message. With no text, or an empty one,
 * it renders nothing, so the static banner can include it without a check.
 */
import { View } from 'react-native';
import type { VantileStyles } from '../../theme/stylesConfig';
import { Link, type LinkProps } from '../Link/Link';

interface Props {
  linkText?: string;
  onPressLink?: LinkProps['onPress'];
  testID: string;
  styles: VantileStyles<'linkText'>;
}

/** The link at the end of a message. */
export const LinkText = ({ linkText, onPressLink, testID, styles }: Props) => {
  if (!linkText) return null;
  return (
    <View style={styles.linkText}>
      <Link type="body-md-bold" onPress={onPressLink} testID={`${testID}-link`}>
        {linkText}
      </Link>
    </View>
  );
};
