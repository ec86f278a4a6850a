/*
 * Shows the screen that prepares the customer for the system's question about notifications, and
 * tracks each step. Pressing the button sends a request to the host; the choice doesn't come back
 * from that call but as an event, which the listener set up on mount turns into an analytics
 * event. The listener goes when the screen does.
 */
import { PlatformStatusBar } from '@app/device/PlatformStatusBar';
import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { SharedModulesEventEmitter } from '@bridge/events';
import { Button, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Decoration } from './Decoration';
import { NotificationOptInScreenEvents, PermissionStatus, requestPermission } from './hostEvents';
import { MockNotification } from './MockNotification';
import { stylesConfig } from './NotificationsOptIn.styles';
import { useNotificationOptInAnalytics } from './useNotificationOptInAnalytics';

/** How far the title grows with the system's text size: the longest word of the German one fills the line already. */
const LARGEST_TITLE = 1.1;

const Content = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('pushNotificationsOptIn');
  const analytics = useNotificationOptInAnalytics();

  const trackOpening = useEffectEvent(analytics.trackPrePromptImpression);
  // Whatever is not 'granted' counts as a refusal, 'denied' included.
  const trackAnswer = useEffectEvent((status: string) =>
    status === PermissionStatus.granted ? analytics.trackPromptEnableClick() : analytics.trackPromptDisableClick(),
  );
  // Runs once per mount, so the opening is tracked once and there is one listener. The analytics
  // functions are new on each render; the effect events reach the latest ones without subscribing
  // again.
  useEffect(() => {
    trackOpening();
    const subscription = SharedModulesEventEmitter.addListener(
      NotificationOptInScreenEvents.pushNotificationPermissionStatusChanged,
      ({ status }) => trackAnswer(status),
    );
    // Left in place, the listener would go on tracking answers after the screen is gone, and a
    // second mount would count each answer twice.
    return () => subscription.remove();
  }, []);

  // Doesn't wait for the host, as the answer arrives through the listener above. A press that ends
  // in a refusal is tracked as 'Yes', 'impression' and 'Disable', in this order.
  const ask = () => {
    analytics.trackPrePromptContinueClick();
    requestPermission().catch(() => undefined); // If the system's dialog doesn't open, the customer can press again.
    analytics.trackPromptImpression();
  };

  // The decoration comes first so that the rest is painted over it. The footer stands outside the
  // scroll view, which keeps the button in sight when large text makes the content scroll.
  return (
    <SafeAreaView style={styles.screen}>
      <Decoration />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text type="headline-xl" maxFontSizeMultiplier={LARGEST_TITLE} style={styles.centred}>
          {translateRaw('pushNotification.headerTitle.allow')}
        </Text>
        <MockNotification />
        <View style={styles.explanation}>
          <Text type="body-lg-bold" style={styles.centred}>
            {translateRaw('pushNotification.title.text')}
          </Text>
          <Text type="body-xs-regular" style={styles.centred}>
            {translateRaw('pushNotification.body.first.text')}
          </Text>
          <Text type="body-xs-regular" style={styles.centred}>
            {translateRaw('pushNotification.body.second.text')}
          </Text>
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <Button fullWidth appearance="neutral" variant="secondary" onPress={ask}>
          {translateRaw('pushNotification.button.continue')}
        </Button>
      </View>
    </SafeAreaView>
  );
};

/** Explains what notifications are good for before the system asks, which it does only once. */
export const NotificationsOptIn = () => (
  <DefaultScreenProvider
    moduleType="screen"
    moduleName="notification_opt_in"
    squad="crm-engine"
    errorBoundaryProps={{ scope: { moduleName: 'NotificationOptIn' } }}
  >
    <PlatformStatusBar />
    <Content />
  </DefaultScreenProvider>
);
