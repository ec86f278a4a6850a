/*
 * Looks a logo up by name in `logos` and renders it, with the alt text as its accessibility label
 * and the remaining props handed on.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type BrandIconName, logos } from '../../drawings/pictures';

interface Props {
  brandIcon: BrandIconName;
  altText?: string;
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const BrandIcon = ({ brandIcon, altText, testID = 'brand-icon', ...props }: Props) => {
  const Drawing = logos[brandIcon];
  return <Drawing {...props} accessibilityLabel={altText} testID={testID} />;
};
