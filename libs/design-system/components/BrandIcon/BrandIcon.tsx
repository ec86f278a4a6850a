import type { StyleProp, ViewStyle } from 'react-native';
import { type BrandIconName, logos } from '../../drawings/logos';

interface Props {
  brandIcon: BrandIconName;
  altText?: string;
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const BrandIcon = ({ brandIcon, altText, accessible = true, style, testID = 'brand-icon' }: Props) => {
  const Drawing = logos[brandIcon];

  return (
    <Drawing
      accessible={accessible}
      accessibilityLabel={altText}
      importantForAccessibility={accessible ? 'yes' : 'no'}
      style={style}
      testID={testID}
    />
  );
};
