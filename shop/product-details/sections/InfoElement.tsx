/*
 * Lays out one fact about a product: a small title above an optional icon and a text. The caller's
 * label speaks for the element as a whole, so the parts inside are marked as not accessible and
 * aren't read out a second time.
 */
import { Icon, speakForChildren, Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { stylesConfig } from './QuickInfo.styles';
import type { QuickInfoItem } from './useGetInfo';

interface Props extends QuickInfoItem {
  accessibilityLabel: string;
}

export const InfoElement = ({ title, icon, text, accessibilityLabel }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View {...speakForChildren(accessibilityLabel)} style={styles.item}>
      <Text type="body-xs-bold" accessible={false} style={styles.title}>
        {title}
      </Text>
      <View style={styles.value}>
        {icon && <Icon {...icon} accessible={false} />}
        <Text accessible={false}>{text}</Text>
      </View>
    </View>
  );
};
