import { Button, createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useTimeToInteractivity } from '@libs/observability/timing';
import { useEffect, useEffectEvent } from 'react';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { WebView, type WebViewProps } from '../web-view/WebView';
import { EXTERNAL_LINK_VIEW_TRACE_ID, TEST_IDS } from './constants';

const stylesConfig = createStylesConfig({
  container: { flex: 1, backgroundColor: 'global.color.black' },
  cancel: { alignSelf: 'flex-end', marginRight: 'global.spacing.sm2' },
});

interface Props {
  /** Without it Android's back key does nothing here. */
  ref?: WebViewProps['ref'];
  webViewProps: Omit<WebViewProps, 'eventLabel' | 'ref' | 'screenName' | 'tribe'>;
  onCancel: () => void;
  eventLabel: string;
  screenName: string;
  tribe: Tribe;
}

/** A web page with nothing around it but a button to leave. */
export const ExternalLinkView = ({ ref, webViewProps, onCancel, eventLabel, screenName, tribe }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  const trackEvent = useTrackEvent();
  useTimeToInteractivity({ traceName: EXTERNAL_LINK_VIEW_TRACE_ID });

  const trackPageView = useEffectEvent((scope: Pick<Props, 'eventLabel' | 'screenName' | 'tribe'>) =>
    trackEvent({
      ...scope,
      eventName: `${scope.screenName.replace(/\s/g, '')}_ScreenShow`,
      eventCategory: 'externalLinkView',
      eventAction: 'pageView',
    }),
  );
  useEffect(() => trackPageView({ eventLabel, screenName, tribe }), [eventLabel, screenName, tribe]);

  return (
    // A provider of its own measures this view: as a sheet it ends below the status bar, as a screen it lies under it.
    <SafeAreaProvider>
      <SafeAreaView edges={['top', 'bottom']} style={styles.container} testID={TEST_IDS.CONTAINER}>
        <Button
          appearance="neutral"
          variant="tertiary"
          style={styles.cancel}
          onPress={onCancel}
          testID={TEST_IDS.CLOSE_BUTTON}
        >
          {translateRaw('common.cancel')}
        </Button>
        <WebView {...webViewProps} ref={ref} eventLabel={eventLabel} screenName={screenName} tribe={tribe} />
      </SafeAreaView>
    </SafeAreaProvider>
  );
};
