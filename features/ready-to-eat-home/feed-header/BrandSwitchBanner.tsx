import { useKorvaneWebsite } from '@app/web-view/useKorvaneWebsite';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { isCanceled, isProgramSubscription } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { HomeStackParamsList } from '@shop/navigation/HomeStackParamsList';
import { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import { Pressable } from 'react-native';
import { findProgramWeek, type ProgramDelivery } from './findProgramWeek';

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

const hasCancelledProgram = ({ items }: { items?: CustomerSubscription[] }) =>
  items?.some((subscription) => isProgramSubscription(subscription) && isCanceled(subscription)) ?? false;

const useSwitchBanner = (deliveries: readonly ProgramDelivery[]) => {
  const baseUrl = useKorvaneWebsite();
  const { data: hasLeftProgram } = useCustomerSubscriptions({}, { select: hasCancelledProgram });
  const week = hasLeftProgram ? findProgramWeek(deliveries) : undefined;
  return { showBanner: week !== undefined, week, baseUrl };
};

/** Leads customers who have cancelled a weight-loss programme to its meal plans on the website. */
export const BrandSwitchBanner = ({ deliveries }: { deliveries: readonly ProgramDelivery[] }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('rte-korvaneform');
  const navigation = useNavigation<NativeStackNavigationProp<HomeStackParamsList>>();
  const { showBanner, week, baseUrl } = useSwitchBanner(deliveries);
  if (!showBanner) return null;

  const question = translateRaw('Looking for your weight management program meal plan? ');
  const answer = translateRaw('Go to meal plan');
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
