import { Button } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Section } from '../elements/Section';
import { SettingsItem } from '../elements/SettingsItem';
import { openHostScreen } from '../hostEvents';
import { useHasSubscription } from './useHasSubscription';

const navigateToPlanSettings = () => openHostScreen('triggerNavigateToPlanSettings');

export const PlanSettings = () => {
  const { translateRaw } = useT9n('profile');
  if (!useHasSubscription()) return null;

  return (
    <Section>
      <SettingsItem
        leadingIcon="CardStackOutline24"
        title={translateRaw('subscriptionSettings.title')}
        onPress={navigateToPlanSettings}
        trailingItem={
          <Button size="sm" onPress={navigateToPlanSettings}>
            {translateRaw('edit')}
          </Button>
        }
      />
    </Section>
  );
};
