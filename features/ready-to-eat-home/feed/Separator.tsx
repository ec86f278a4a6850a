import { useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { stylesConfig } from './feed.styles';

export const Separator = () => <View style={useVantileStyles(stylesConfig).itemSeparator} />;
