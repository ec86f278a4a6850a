import type { StyleProp, ViewStyle } from 'react-native';
import { type CountryFlagIconName, flags } from '../../drawings/pictures';

interface Props {
  countryFlagIcon: CountryFlagIconName;
  altText?: string;
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const CountryFlagIcon = ({ countryFlagIcon, altText, testID = 'country-flag-icon', ...props }: Props) => {
  const Drawing = flags[countryFlagIcon];
  return <Drawing {...props} accessibilityLabel={altText} testID={testID} />;
};
