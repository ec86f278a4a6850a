/*
 * Renders the inbox screen: a header, a status bar and a placeholder text with the number of
 * unread messages. On mount the content reports the opening to the host, fetches the messages and
 * then has them marked as read; the hook that holds the messages fetches them again after that,
 * which brings the count up to date. Analytics run beside this and can't hold it up.
 */
import { PlatformStatusBar } from '@app/device/PlatformStatusBar';
import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { CommsStackParamsList, CommsStackRoutes } from '../routes';
import { countUnread } from './InboxOrchestrator';
import { useInboxAnalytics } from './useInboxAnalytics';
import { useInboxMessages } from './useInboxMessages';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  content: { flexGrow: 1, justifyContent: 'center', gap: 'global.spacing.sm2', padding: 'global.spacing.sm2' },
  text: { textAlign: 'center' },
});

const headerOptions = { title: 'Inbox' };

/** Drags that follow each other this fast are one scroll. */
const SCROLL_PAUSE_MS = 100;

/** Neither waits for the host nor minds a failure: nothing on the screen depends on it. */
const tell = (track: () => Promise<void>) => void track().catch(() => undefined);

const useScrollReport = (report: () => void) => {
  // A ref keeps the pending timer across renders, and changing it doesn't cause one.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return () => {
    // Each drag cancels the report that the last one scheduled. Drags that end at 0, 60 and 120 ms
    // give one report, at 220 ms.
    clearTimeout(timer.current);
    timer.current = setTimeout(report, SCROLL_PAUSE_MS);
  };
};

const Content = () => {
  const styles = useVantileStyles(stylesConfig);
  const { messages, refreshMessages, readAllMessages } = useInboxMessages();
  const { trackInboxTabOpenEvent, trackInboxScrolledEvent } = useInboxAnalytics();
  const reportScroll = useScrollReport(() => tell(trackInboxScrolledEvent));

  const open = useEffectEvent(async () => {
    tell(trackInboxTabOpenEvent);
    // The messages come first, so that the customer sees how many were unread before the count
    // drops. If marking them fails, the refresh that follows it is skipped and the first count
    // stays on the screen.
    await refreshMessages();
    await readAllMessages();
  });
  // The effect event stays out of the dependencies, so a new render doesn't open the inbox again.
  useEffect(() => void open(), []);

  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        onScrollEndDrag={reportScroll}
      >
        <Text type="headline-lg" style={styles.text}>
          Inbox placeholder
        </Text>
        <Text type="body-md-regular" style={styles.text}>
          {`You have ${countUnread(messages)} unread messages.\nMessages display is TBD.`}
        </Text>
      </ScrollView>
    </SafeAreaView>
  );
};

type Props = NativeStackScreenProps<CommsStackParamsList, CommsStackRoutes.Inbox>;

/** Shows how many messages are unread, and marks them as read. */
export const InboxScreen = ({ navigation }: Props) => {
  useNavigationHeader({ navigation, options: headerOptions });
  return (
    <DefaultScreenProvider
      moduleType="screen"
      moduleName="inbox"
      squad="crm-engine"
      errorBoundaryProps={{ scope: { moduleName: 'Inbox' } }}
    >
      <PlatformStatusBar />
      <Content />
    </DefaultScreenProvider>
  );
};
