import { createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { TEST_IDS } from '../testIds';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xs' },
  text: { flex: 1, color: 'global.color.black' },
});

export const PromoCodeLimitationNotice = ({ text }: { text: string }) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.row}>
      <Icon icon="CircleInfoOutline16" accessible={false} />
      <Text type="body-sm-regular" style={styles.text} testID={TEST_IDS.PROMO_CODE_INFO_TEXT}>
        {text}
      </Text>
    </View>
  );
};
