import { Dialog } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';

interface Props {
  visible: boolean;
  onExit: () => void;
  onStay: () => void;
}

export const ExitDialog = ({ visible, onExit, onStay }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <Dialog
      visible={visible}
      testID="exit-confirmation-dialog"
      onDismiss={onStay}
      title={translateRaw('social-recipe-bridge-edit-recipe.exit-modal.header', undefined, 'Want to exit now?')}
      description={translateRaw(
        'social-recipe-bridge-edit-recipe.exit-modal.body',
        undefined,
        'Any unsaved changes will be lost.',
      )}
      buttons={[
        {
          title: translateRaw('social-recipe-bridge-edit-recipe.exit-modal.cta.exit', undefined, 'Exit'),
          onPress: onExit,
          testID: 'exit-dialog-confirm-button',
        },
        {
          title: translateRaw('social-recipe-bridge-edit-recipe.exit-modal.cta.stay', undefined, 'Keep editing'),
          variant: 'secondary',
          onPress: onStay,
          testID: 'exit-dialog-cancel-button',
        },
      ]}
    />
  );
};
