import { PlatformIs } from '@app/device/PlatformIs';
import { createStylesConfig, Switch, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { Section } from '../elements/Section';
import { SettingsItem } from '../elements/SettingsItem';
import { openHostScreen } from '../hostEvents';
import { useWebsite, type WebsitePage } from './useWebsite';

const stylesConfig = createStylesConfig({
  calendar: {
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 'global.spacing.xs',
  },
});

const CalendarIntegration = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('profile');
  const [isOn, setIsOn] = useState(false);
  return (
    <Switch
      label={translateRaw('settings.calendarIntegration')}
      selected={isOn}
      onValueChange={setIsOn}
      style={styles.calendar}
    />
  );
};

interface SupportLink {
  /** A link without one opens the host's screen for data tracking. */
  page?: WebsitePage;
  label: string;
}

/** The legal pages that the brand's website has, and the host's screen for data tracking. */
const useSupport = () => {
  const { translateRaw } = useT9n('profile');
  const { getAddress, openPage } = useWebsite();

  const links: SupportLink[] = [
    { page: 'terms', label: translateRaw('settings.terms.and.conditions') },
    { page: 'app_privacy', label: translateRaw('settings.privacy.policy') },
    { page: 'impressum', label: translateRaw('settings.imprint') },
    { label: translateRaw('settings.dataTracking') },
  ];
  return {
    links: links.filter(({ page }) => !page || getAddress(page)),
    navigateToSupportLinks: ({ page, label }: SupportLink) =>
      page ? openPage(page, label) : openHostScreen('triggerNavigateToDataTracking'),
  };
};

export const Support = () => {
  const { links, navigateToSupportLinks } = useSupport();
  return (
    <Section>
      {links.map((link) => (
        <SettingsItem
          key={link.label}
          leadingIcon="DocumentOutline24"
          title={link.label}
          onPress={() => navigateToSupportLinks(link)}
        />
      ))}
      {PlatformIs.ios() && <CalendarIntegration />}
    </Section>
  );
};
