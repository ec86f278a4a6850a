import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTimeToRender } from '@libs/observability/timing';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { EXTERNAL_LINK_SCREEN_TRACE_ID } from './constants';
import { ExternalLinkView } from './ExternalLinkView';

const stylesConfig = createStylesConfig({
  container: { flex: 1, backgroundColor: 'alias.color.neutral.background.default' },
});

export const ExternalLinkScreenScreenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'modal',
  animation: 'slide_from_bottom',
};

export interface ExternalLinkScreenProps {
  route: { params?: { url?: string } };
  navigation: { goBack: () => void };
  traceName?: string;
  eventLabel?: string;
}

/** Shows the address in its route's parameters over the current stack. */
export const ExternalLinkScreen = ({
  route,
  navigation,
  traceName = EXTERNAL_LINK_SCREEN_TRACE_ID,
  eventLabel = 'QLMB | Home | Webview Screen',
}: ExternalLinkScreenProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { measureTTROnLayout } = useTimeToRender({ traceName });

  return (
    <View style={styles.container} onLayout={measureTTROnLayout}>
      <ExternalLinkView
        webViewProps={{ source: { uri: route.params?.url ?? '' } }}
        onCancel={() => navigation.goBack()}
        tribe={Tribe.RTEExpansion}
        eventLabel={eventLabel}
        screenName="External Link Screen"
      />
    </View>
  );
};
