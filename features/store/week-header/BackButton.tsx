import { Icon, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { Pressable } from 'react-native';
import { singleWeekHeaderStylesConfig } from './SingleWeekHeader.styles';

interface Props {
  onPress: () => void;
}

/** Waits for a running save, so that the home screens show what was chosen last. */
export const BackButton = ({ onPress }: Props) => {
  const styles = useVantileStyles(singleWeekHeaderStylesConfig);
  const { translateRaw } = useT9n('store');
  const { translateRaw: translateCommon } = useT9n('common');
  const isSaving = useMealSelection((state) => state.isSaving);

  return (
    <Pressable
      testID="back-button"
      accessibilityRole="button"
      accessibilityLabel={translateCommon('common.back', undefined, 'Go back')}
      accessibilityHint={translateRaw('store.accessibility.back.hint', undefined, 'Go back to the previous screen')}
      accessibilityState={{ disabled: isSaving }}
      disabled={isSaving}
      onPress={onPress}
      style={[styles.backButton, isSaving && styles.backButton_disabled]}
    >
      <Icon icon="ChevronLeftOutline24" color="alias.color.neutral.foreground.inverse" />
    </Pressable>
  );
};
