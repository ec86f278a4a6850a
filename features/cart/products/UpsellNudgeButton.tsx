import { Icon, useVantileStyles } from '@libs/design-system';
import { ActionRow } from './ActionRow';
import { stylesConfig } from './ProductsList.styles';
import { useUpsellNudgeButtonInfo } from './useUpsellNudgeButtonInfo';

interface Props {
  isAddon: boolean;
  onPress: () => void;
}

/** The last row of each list: invites to add one more, and says what it costs, or that the box is full. */
export const UpsellNudgeButton = ({ isAddon, onPress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const info = useUpsellNudgeButtonInfo(isAddon);
  if (!info) return null;
  return (
    <ActionRow
      testID={`upsell-nudge-button-${isAddon ? 'addons' : 'meals'}`}
      text={info.title}
      icon={
        <Icon
          icon={info.isDisabled ? 'CircleInfoOutline24' : 'PlusOutline24'}
          accessible={false}
          testID="upsell-nudge-button-icon"
        />
      }
      chevronTestID="upsell-nudge-button-chevron"
      disabled={info.isDisabled}
      onPress={onPress}
      style={styles.nudge}
    />
  );
};
