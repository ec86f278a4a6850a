import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { Platform, View } from 'react-native';

const stylesConfig = createStylesConfig({ item: { flexShrink: 1 } });

interface Props {
  label: string;
  value: string;
  accessibilityLabel?: string;
}

/** A figure below its name. */
export const HeaderItem = ({ label, value, accessibilityLabel = label }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // Browsers know values of controls only: there the two texts speak for themselves.
  const spoken = Platform.OS !== 'web' && {
    accessible: true,
    accessibilityLabel,
    accessibilityValue: { text: value },
  };
  return (
    <View {...spoken} style={styles.item}>
      <Text type="body-md-bold">{label}</Text>
      <Text type="body-md-bold">{value}</Text>
    </View>
  );
};
