import type { StyleProp, ViewStyle } from 'react-native';
import { type CountryFlagIconName, flags } from '../../drawings/flags';

interface Props {
  countryFlagIcon: CountryFlagIconName;
  altText?: string;
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const CountryFlagIcon = ({
  countryFlagIcon,
  altText,
  accessible = true,
  style,
  testID = 'country-flag-icon',
}: Props) => {
  const Drawing = flags[countryFlagIcon];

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
