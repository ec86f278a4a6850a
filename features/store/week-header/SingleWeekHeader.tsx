import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useMealSelection } from '@shop/selection/useMealSelection';
import type { WeekItem } from '@shop/storefront/WeekItem';
import { Pressable, View } from 'react-native';
import { describeWeek } from './describeWeek';
import { singleWeekHeaderStylesConfig } from './SingleWeekHeader.styles';

/** Waits for a running save, so that the home screens show what was chosen last. */
const BackButton = ({ onPress }: { onPress: () => void }) => {
  const styles = useVantileStyles(singleWeekHeaderStylesConfig);
  const { translateRaw } = useT9n('store');
  const { translateRaw: translateCommon } = useT9n('common');
  const isSaving = useMealSelection((state) => state.isSaving);

  return (
    <Pressable
      testID="back-button"
      accessibilityRole="button"
      accessibilityLabel={translateCommon('common.back')}
      accessibilityHint={translateRaw('store.accessibility.back.hint')}
      accessibilityState={{ disabled: isSaving }}
      disabled={isSaving}
      onPress={onPress}
      style={[styles.backButton, isSaving && styles.backButton_disabled]}
    >
      <Icon icon="ChevronLeftOutline24" color="alias.color.neutral.foreground.inverse" />
    </Pressable>
  );
};

const ActiveWeekContent = ({ week: { deliveryDay, deliveryDate } }: { week: WeekItem }) => {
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

const SkippedWeekContent = ({ week: { deliveryDate } }: { week: WeekItem }) => {
  const styles = useVantileStyles(singleWeekHeaderStylesConfig);
  const { translateRaw } = useT9n('store');
  const pausedText = translateRaw('store.delivery-status.paused');
  return (
    <>
      <Text type="body-sm-regular" style={styles.text}>
        {pausedText}
      </Text>
      <View style={styles.date}>
        <Icon icon="PauseFilled16" altText={pausedText} color="alias.color.neutral.foreground.inverse" />
        <Text type="body-md-regular" decoration="strikethrough" style={styles.text}>
          {deliveryDate}
        </Text>
      </View>
    </>
  );
};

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
        {week.isSkipped ? <SkippedWeekContent week={week} /> : <ActiveWeekContent week={week} />}
      </View>
    </View>
  );
};
