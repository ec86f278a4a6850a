import { WebView } from '@app/web-view/WebView';
import { CloseButton, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { LoyaltyProgramStackParamsList, LoyaltyProgramStackRoutes } from './routes';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'global.color.korvaneCarbon.800' },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 'global.spacing.xs' },
  // As wide as the button on the other side, so that the title stands in the middle.
  balance: { width: 44 },
  title: { flex: 1, textAlign: 'center', color: 'alias.color.neutral.foreground.inverse' },
});

type Props = NativeStackScreenProps<
  LoyaltyProgramStackParamsList,
  LoyaltyProgramStackRoutes.TermsAndConditions | LoyaltyProgramStackRoutes.PrivacyPolicy
>;

/** The programme's terms or privacy policy. Only the button in the corner leads back. */
export const WebviewScreen = ({ route, navigation }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { url, title } = route.params;
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <View style={styles.header}>
        <View style={styles.balance} />
        <Text type="headline-sm" style={styles.title}>
          {title}
        </Text>
        <CloseButton placement="overAssets" onPress={() => navigation.goBack()} />
      </View>
      <WebView
        source={{ uri: url }}
        eventLabel="loyalty_program_webview"
        tribe={Tribe.HabitBuilding}
        screenName={title}
      />
    </SafeAreaView>
  );
};
