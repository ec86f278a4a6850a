import { AuthGuard } from '@app/auth-guard/AuthGuard';
import { ProfileModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { useT9n } from '@libs/i18n/useT9n';
import { Section } from '../elements/Section';
import { SettingsItem } from '../elements/SettingsItem';
import { openHostScreen } from '../hostEvents';
import { WebsiteItem } from './WebsiteItem';

const EarlyAccess = () => {
  const { translateRaw } = useT9n('profile');
  const isEnabled = useFeatureIsEnabled(ProfileModuleFeatureFlagKeys.NEW_BETA_EXPERIENCE);
  if (!isEnabled) return null;

  return (
    <SettingsItem
      leadingIcon="LightBulbOutline24"
      title={translateRaw('betaPage.title')}
      onPress={() => openHostScreen('triggerNavigateToBetaPage')}
    />
  );
};

export const HelpCenter = () => {
  const { translateRaw } = useT9n('profile');
  return (
    <Section>
      <WebsiteItem leadingIcon="CircleQuestionMarkOutline24" title={translateRaw('settings.faqs')} page="faq" />
      <WebsiteItem leadingIcon="SpeechBubbleOutline24" title={translateRaw('Contact Us')} page="email_contact_form" />
      <SettingsItem
        leadingIcon="HandHeartOutline24"
        title={translateRaw('settings.send.app.feedback')}
        onPress={() => openHostScreen('triggerNavigateToAppFeedback')}
      />
      <AuthGuard stackName="profile" fallback={null}>
        <EarlyAccess />
      </AuthGuard>
    </Section>
  );
};
