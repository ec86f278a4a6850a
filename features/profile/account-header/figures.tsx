import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Platform, View } from 'react-native';
import { BoxStreakOrFreebiesState } from './useBoxStatus';

const stylesConfig = createStylesConfig({ item: { flexShrink: 1 } });

interface HeaderItemProps {
  label: string;
  value: string;
  accessibilityLabel?: string;
}

/** A figure below its name. */
const HeaderItem = ({ label, value, accessibilityLabel = label }: HeaderItemProps) => {
  const styles = useVantileStyles(stylesConfig);
  // Browsers read out the values of form controls only. There, the two texts are read as they stand.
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

export const BoxReceived = ({ boxesReceived }: { boxesReceived: number }) => {
  const { translateRaw } = useT9n();
  return <HeaderItem label={translateRaw('settings.label.boxes')} value={String(boxesReceived)} />;
};

interface BoxStatusProps {
  boxStreakOrFreebiesState: BoxStreakOrFreebiesState;
  count: number;
}

export const BoxStatus = ({ boxStreakOrFreebiesState, count }: BoxStatusProps) => {
  const { translateRaw } = useT9n();
  if (boxStreakOrFreebiesState === BoxStreakOrFreebiesState.EMPTY) return null;

  const label =
    boxStreakOrFreebiesState === BoxStreakOrFreebiesState.BOX_STREAK
      ? translateRaw('settings.label.boxStreak')
      : translateRaw('settings.label.freebies');
  return <HeaderItem label={label} value={String(count)} />;
};

interface CreditProps {
  credit: string;
  /** Adds an asterisk, which refers to the banner below the header. */
  showIndicator?: boolean;
}

export const Credit = ({ credit, showIndicator = false }: CreditProps) => {
  const { translateRaw } = useT9n();
  const label = translateRaw('settings.label.credits');
  return showIndicator ? (
    <HeaderItem label={`${label}*`} value={credit} accessibilityLabel={`${label}* ${credit}`} />
  ) : (
    <HeaderItem label={label} value={credit} />
  );
};
