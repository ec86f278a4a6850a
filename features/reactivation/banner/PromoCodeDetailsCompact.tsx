import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { Pressable, View } from 'react-native';
import { TEST_IDS } from '../testIds';
import { stylesConfig } from './promoCode.styles';

const testID = TEST_IDS.PROMO_CODE_COMPACT_BUTTON;

interface Props {
  ctaText: string;
  onPress: () => void;
}

export const PromoCodeDetailsCompact = ({ ctaText, onPress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.compactRow} testID={testID}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={[styles.offer, styles.compact]}
        testID={`${testID}-button`}
      >
        <Icon
          icon="TagPercentageFilled24"
          color="global.color.korvaneCyan.800"
          accessible={false}
          testID={`${testID}-icon`}
        />
        <Text type="body-sm-bold" style={styles.text} testID={`${testID}-text`}>
          {ctaText}
        </Text>
      </Pressable>
    </View>
  );
};
