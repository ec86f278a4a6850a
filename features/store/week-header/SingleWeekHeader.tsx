import { useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { WeekItem } from '@shop/storefront/WeekItem';
import { View } from 'react-native';
import { ActiveWeekContent } from './ActiveWeekContent';
import { BackButton } from './BackButton';
import { describeWeek } from './describeWeek';
import { singleWeekHeaderStylesConfig } from './SingleWeekHeader.styles';
import { SkippedWeekContent } from './SkippedWeekContent';

interface Props {
  week: WeekItem;
  onBackPress: () => void;
}

/** Ready meals are shopped for one week at a time, chosen on the home screen. */
export const SingleWeekHeader = ({ week, onBackPress }: Props) => {
  const styles = useVantileStyles(singleWeekHeaderStylesConfig);
  const { translateRaw } = useT9n('store');

  return (
    <View style={styles.container}>
      <BackButton onPress={onBackPress} />
      <View
        accessible
        accessibilityRole="header"
        accessibilityLabel={describeWeek(week, translateRaw)}
        style={styles.week}
      >
        {week.isSkipped ? (
          <SkippedWeekContent week={week} deliveryStatusPausedText={translateRaw('store.delivery-status.paused')} />
        ) : (
          <ActiveWeekContent week={week} />
        )}
      </View>
    </View>
  );
};
