import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { HomeStackParamsList } from '@shop/navigation/HomeStackParamsList';
import { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import { Pressable } from 'react-native';
import type { ProgramDelivery } from './findProgramWeek';
import { useSwitchBanner } from './useSwitchBanner';

const QUESTION = 'Looking for your weight management program meal plan? ';
const ANSWER = 'Go to meal plan';

const stylesConfig = createStylesConfig({
  box: {
    minHeight: 88,
    justifyContent: 'center',
    margin: 'global.spacing.sm2',
    padding: 'global.spacing.sm2',
    backgroundColor: 'alias.color.info.background.light',
    borderRadius: 'alias.borderRadius.card',
  },
});

/** For customers who have left a programme: its meal plans stand on the website. */
export const BrandSwitchBanner = ({ deliveries }: { deliveries: readonly ProgramDelivery[] }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('rte-korvaneform');
  const navigation = useNavigation<NativeStackNavigationProp<HomeStackParamsList>>();
  const { showBanner, week, baseUrl } = useSwitchBanner(deliveries);
  if (!showBanner) return null;

  const question = translateRaw(QUESTION, undefined, QUESTION);
  const answer = translateRaw(ANSWER, undefined, ANSWER);
  const openPlan = () =>
    navigation.navigate(HomeStackRoutes.ExternalLinkScreen, { url: `${baseUrl}/program?week=${week}` });

  return (
    <Pressable
      style={styles.box}
      onPress={openPlan}
      accessibilityRole="button"
      accessibilityLabel={`${question}${answer}`}
      testID="banner-pressable-container"
    >
      <Text type="body-md-regular" accessible={false} testID="switch-banner-main-header">
        {question}
        <Text type="body-md-bold" decoration="link" accessible={false} testID="switch-banner-bold-header">
          {answer}
        </Text>
      </Text>
    </Pressable>
  );
};
