import { Text, type TextType } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  type?: TextType;
  style?: StyleProp<ViewStyle>;
}

export const AddonsCarouselHeader = ({ type = 'headline-sm', style }: Props) => {
  const { translateRaw } = useT9n('home-page-meals');
  return (
    <View style={style}>
      <Text type={type}>{translateRaw('homepage.addonsheader')}</Text>
    </View>
  );
};
