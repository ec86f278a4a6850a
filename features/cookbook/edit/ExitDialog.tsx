/*
 * Asks the customer whether to leave the edit form or to stay.
 */
import { Dialog } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';

interface Props {
  /**
   * Set by the caller, as the component keeps no state of its own.
   */
  visible: boolean;
  onExit: () => void;
  /**
   * Also serves as `onDismiss`: closing the dialog without choosing a button counts as staying, so
   * that only the exit button leads out of the form.
   */
  onStay: () => void;
}

export const ExitDialog = ({ visible, onExit, onStay }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <Dialog
      visible={visible}
      testID="exit-confirmation-dialog"
      onDismiss={onStay}
      title={translateRaw('social-recipe-bridge-edit-recipe.exit-modal.header')}
      description={translateRaw('social-recipe-bridge-edit-recipe.exit-modal.body')}
      buttons={[
        {
          title: translateRaw('social-recipe-bridge-edit-recipe.exit-modal.cta.exit'),
          onPress: onExit,
          testID: 'exit-dialog-confirm-button',
        },
        {
          title: translateRaw('social-recipe-bridge-edit-recipe.exit-modal.cta.stay'),
          variant: 'secondary',
          onPress: onStay,
          testID: 'exit-dialog-cancel-button',
        },
      ]}
    />
  );
};
