import { PlatformIs } from '@app/device/PlatformIs';
import { createStylesConfig, Switch, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { Section } from '../elements/Section';
import { SettingsItem } from '../elements/SettingsItem';
import { useSupport } from './useSupport';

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
      label={translateRaw('settings.calendarIntegration', undefined, 'Calendar integration')}
      selected={isOn}
      onValueChange={setIsOn}
      style={styles.calendar}
    />
  );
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
