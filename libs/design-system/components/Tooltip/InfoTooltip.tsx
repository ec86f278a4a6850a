import { View } from 'react-native';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { Tooltip, type TooltipProps } from './Tooltip';

interface Props extends TooltipProps {
  infoIconAccessibilityLabel?: string;
  infoIconAccessibilityHint?: string;
}

const stylesConfig = createStylesConfig({
  iconButtonContainer: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});

/** A tooltip behind an information icon. */
export const InfoTooltip = ({
  infoIconAccessibilityLabel,
  infoIconAccessibilityHint,
  testID = 'subscribe-add-on-info-tooltip',
  ...props
}: Props) => {
  const styles = useVantileStyles(stylesConfig);

  return (
    <Tooltip
      testID={testID}
      variant="dark"
      triggerOffsetY={-12}
      triggerAccessibilityLabel={infoIconAccessibilityLabel}
      triggerAccessibilityHint={infoIconAccessibilityHint}
      trigger={
        <View style={styles.iconButtonContainer}>
          <Icon icon="CircleInfoOutline24" altText="Info" />
        </View>
      }
      {...props}
    />
  );
};
