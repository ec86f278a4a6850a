import { NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { createStylesConfig, IconButton, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { View } from 'react-native';
import { askHost } from './askHost';

const stylesConfig = createStylesConfig({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 56,
    // Leaves room for the bell on the right, and as much on the left, so that the text is centred.
    paddingHorizontal: 56,
    paddingVertical: 'global.spacing.xs',
    zIndex: 1,
    backgroundColor: 'alias.color.brand.background.default',
  },
  text: { flexShrink: 1, textAlign: 'center', color: 'global.color.white' },
  bell: { position: 'absolute', right: 'global.spacing.xs' },
});

export const PersonalGreeting = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('home-page-meals');
  const { data: firstName = '' } = useCustomerInfo({}, { select: (customer) => customer.firstName });
  const notifications = translateRaw('homepage.accessibility.notification_pressed');

  return (
    <View style={styles.header} testID="personal-greeting-view-container">
      <Text type="headline-lg" style={styles.text} testID="personal-greeting-header">
        {translateRaw('homepage.toolbar.welcome_title', { firstName })}
      </Text>
      <IconButton
        icon="BellOutline24"
        variant="tertiary"
        size="sm"
        color="global.color.white"
        onPress={() => askHost(NavigationDataAccess.events.openNotificationsTab)}
        altText={notifications}
        style={styles.bell}
        testID="home-notification-bell-icon"
      />
    </View>
  );
};
