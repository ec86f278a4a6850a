/*
 * Draws the cross that signed-out cookbook screens put at the left of their header in place of the
 * native back button; `goBackOrLeave` decides at the press where it leads.
 */
import { goBackOrLeave } from '@app/navigation/goBackOrLeave';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import { HeaderButton, headerEdge } from './HeaderButton';

/** Leads out of the cookbook. */
export const CloseButton = () => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const navigation = useNavigation();
  return (
    <HeaderButton
      icon="CloseOutline24"
      style={headerEdge}
      testID="close-button"
      onPress={() => goBackOrLeave(navigation)}
      accessibilityLabel={translateRaw('social-recipe-bridge.screen.header.close.alt_text', undefined, 'Close')}
    />
  );
};
