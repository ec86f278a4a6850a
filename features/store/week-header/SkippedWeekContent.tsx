import { Icon, Text, useVantileStyles } from '@libs/design-system';
import type { WeekItem } from '@shop/storefront/WeekItem';
import { View } from 'react-native';
import { singleWeekHeaderStylesConfig } from './SingleWeekHeader.styles';

interface Props {
  week: WeekItem;
  deliveryStatusPausedText: string;
}

export const SkippedWeekContent = ({ week: { deliveryDate }, deliveryStatusPausedText }: Props) => {
  const styles = useVantileStyles(singleWeekHeaderStylesConfig);
  return (
    <>
      <Text type="body-sm-regular" style={styles.text}>
        {deliveryStatusPausedText}
      </Text>
      <View style={styles.date}>
        <Icon icon="PauseFilled16" altText={deliveryStatusPausedText} color="alias.color.neutral.foreground.inverse" />
        <Text type="body-md-regular" decoration="strikethrough" style={styles.text}>
          {deliveryDate}
        </Text>
      </View>
    </>
  );
};
