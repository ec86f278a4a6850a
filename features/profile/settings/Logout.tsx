import { useMutateSignOut } from '@app/operations/hostMutations';
import { Button, Dialog } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { Section } from '../elements/Section';

interface DialogProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  onLogout: () => void;
}

const LogoutDialog = ({ isVisible, setIsVisible, onLogout }: DialogProps) => {
  const { translateRaw } = useT9n('profile');
  const close = () => setIsVisible(false);
  return (
    <Dialog
      visible={isVisible}
      onDismiss={close}
      title={translateRaw('Logout?')}
      description={translateRaw('Do you really want to logout?')}
      buttons={[
        { title: translateRaw('Cancel'), variant: 'secondary', onPress: close },
        { title: translateRaw('Logout'), onPress: onLogout },
      ]}
      testID="logout-dialog"
    />
  );
};

/** The host signs the customer out; the screen follows its record. */
export const Logout = () => {
  const { translateRaw } = useT9n('profile');
  const { mutate: signOut } = useMutateSignOut();
  const [isAsking, setIsAsking] = useState(false);

  return (
    <Section>
      <Button variant="tertiary" appearance="negative" onPress={() => setIsAsking(true)} testID="logout-button">
        {translateRaw('logout')}
      </Button>
      <LogoutDialog
        isVisible={isAsking}
        setIsVisible={setIsAsking}
        onLogout={() => {
          signOut();
          setIsAsking(false);
        }}
      />
    </Section>
  );
};
