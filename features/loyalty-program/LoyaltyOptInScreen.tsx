import { createStylesConfig, useFontScale, useVantileStyles } from '@libs/design-system';
import { useTimeToInteractivity, useTimeToRender } from '@libs/observability/timing';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { closeLoyaltyOptIn, optInToLoyaltyProgram } from './hostEvents';
import { LoyaltyCloseButton } from './LoyaltyCloseButton';
import { LoyaltyProgramPerformanceTraceIds } from './LoyaltyProgramPerformanceTraceIds';
import { HeaderView } from './opt-in/HeaderView';
import { InfoView } from './opt-in/InfoView';
import { StickySection } from './opt-in/StickySection';
import { TitleView } from './opt-in/TitleView';
import { RewardsSectionView } from './rewards/RewardsSectionView';
import { type LoyaltyProgramStackParamsList, LoyaltyProgramStackRoutes, ProgramStructure } from './routes';
import { useProgramEvents } from './useProgramEvents';

const traceName = LoyaltyProgramPerformanceTraceIds.LOYALTY_OPT_IN_SCREEN;

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.alternative' },
  scroll: { flex: 1 },
  content: { gap: 'global.spacing.md1', paddingBottom: 'global.spacing.md1' },
});

/** In a lower window, at normal text size, the join button scrolls with the offer: little would show above it otherwise. */
const LEAST_WINDOW_HEIGHT = 400;

type Props = NativeStackScreenProps<LoyaltyProgramStackParamsList, LoyaltyProgramStackRoutes.LoyaltyOptIn>;

/** What the programme offers, and the way into it. */
export const LoyaltyOptInScreen = ({ route, navigation }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // Where the host passes no parameters, the offer can still be read.
  const { programId, programStructure, termsAndConditionsUrl, privacyPolicyUrl } = route.params ?? {};
  const { trackClick } = useProgramEvents('loyaltyProgramOnboardingInfo', { programId, programStructure });
  const { measureTTROnLayout } = useTimeToRender({ traceName });
  useTimeToInteractivity({ traceName });
  const hasRoom = useWindowDimensions().height / useFontScale() >= LEAST_WINDOW_HEIGHT;

  const stickySection = (
    <StickySection
      programId={programId}
      termsAndConditionsUrl={termsAndConditionsUrl}
      privacyPolicyUrl={privacyPolicyUrl}
      onOptInClick={trackClick}
      onEnrollmentSuccess={optInToLoyaltyProgram}
      onNavigationAfterJoining={() =>
        navigation.navigate(LoyaltyProgramStackRoutes.LoyaltyOnboarding, { programId, programStructure })
      }
    />
  );

  return (
    <View style={styles.screen} onLayout={measureTTROnLayout} testID="container-view">
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content} testID="scroll-view">
        <HeaderView />
        <TitleView />
        <InfoView />
        <RewardsSectionView
          isRewardStatic
          isFoodBasedStructure={programStructure === ProgramStructure.FOOD_BASED_REWARD_STRUCTURE}
        />
        {!hasRoom && stickySection}
      </ScrollView>
      <LoyaltyCloseButton onPress={() => closeLoyaltyOptIn(false)} />
      {hasRoom && stickySection}
    </View>
  );
};
