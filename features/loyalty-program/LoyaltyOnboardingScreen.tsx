import { Button, createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useTimeToInteractivity, useTimeToRender } from '@libs/observability/timing';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { closeLoyaltyOptIn } from './hostEvents';
import { LoyaltyCloseButton } from './LoyaltyCloseButton';
import { LoyaltyProgramPerformanceTraceIds } from './LoyaltyProgramPerformanceTraceIds';
import { HeaderView } from './onboarding/HeaderView';
import { StepsSectionView } from './onboarding/StepsSectionView';
import type { LoyaltyProgramStackParamsList, LoyaltyProgramStackRoutes } from './routes';
import { useProgramEvents } from './useProgramEvents';

const traceName = LoyaltyProgramPerformanceTraceIds.LOYALTY_ONBOARDING_SCREEN;

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.alternative' },
  scroll: { flex: 1 },
  content: { gap: 'global.spacing.md1', padding: 'global.spacing.sm2' },
  button: { margin: 'global.spacing.sm2' },
});

type Props = NativeStackScreenProps<LoyaltyProgramStackParamsList, LoyaltyProgramStackRoutes.LoyaltyOnboarding>;

/** Welcomes a new member. However the customer leaves, the programme is joined. */
export const LoyaltyOnboardingScreen = ({ route }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('loyaltyProgram');
  const { trackClick } = useProgramEvents('loyaltyProgramOnboardingConfirm', route.params ?? {});
  const { measureTTROnLayout } = useTimeToRender({ traceName });
  useTimeToInteractivity({ traceName });

  const leave = () => closeLoyaltyOptIn(true);
  const start = () => {
    trackClick();
    leave();
  };

  return (
    <View style={styles.screen} onLayout={measureTTROnLayout} testID="container-view">
      <SafeAreaView style={styles.scroll} testID="safe-area-view">
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content} testID="scroll-view">
          <HeaderView />
          <StepsSectionView />
        </ScrollView>
        <LoyaltyCloseButton placement="standAlone" onPress={leave} />
        <Button style={styles.button} onPress={start} testID="onboarding-button">
          {translateRaw('loyaltyProgram.hub.onboarding.v2.page2.button')}
        </Button>
      </SafeAreaView>
    </View>
  );
};
