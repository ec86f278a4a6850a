import { Text, useVantileStyles } from '@libs/design-system';
import type { WeekItem } from '@shop/storefront/WeekItem';
import { singleWeekHeaderStylesConfig } from './SingleWeekHeader.styles';

interface Props {
  week: WeekItem;
}

export const ActiveWeekContent = ({ week: { deliveryDay, deliveryDate } }: Props) => {
  const styles = useVantileStyles(singleWeekHeaderStylesConfig);
  return (
    <>
      <Text type="body-sm-regular" style={styles.text}>
        {deliveryDay}
      </Text>
      <Text type="headline-md" accessibilityRole="text" style={styles.text}>
        {deliveryDate}
      </Text>
    </>
  );
};
