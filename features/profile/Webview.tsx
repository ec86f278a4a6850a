/*
 * Shows the page whose address and request headers come with the route, below the stack's header.
 * The page title is not handled here but by the stack, which takes it from the same parameters.
 */
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { WebView, type WebViewHandle } from '@app/web-view/WebView';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ProfileStackParamsList, ProfileStackRoutes } from './routes';

/**
 * Used both as screen name and as event label, so the two agree in analytics.
 */
const NAME = 'Profile Webview Screen';

type Props = NativeStackScreenProps<ProfileStackParamsList, ProfileStackRoutes.Webview>;

/** A page of the brand's website. Android's back key steps back in it; the header leads back to the profile. */
export const Webview = ({ route, navigation }: Props) => {
  // Headers are optional; without them an empty object is sent along.
  const { url, headers = {} } = route.params;
  const webView = useRef<WebViewHandle>(null);
  useNavigationHeader({ navigation });

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <WebView
        ref={webView}
        source={{ uri: url, headers }}
        tribe={Tribe.ConsumerCore}
        eventLabel={NAME}
        screenName={NAME}
      />
    </SafeAreaView>
  );
};

/**
 * Lets the page fill the space that the header leaves.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
