import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { StyleSheet, View } from 'react-native';
import { GlobalReactivationButton } from '../../reactivation/GlobalReactivationButton';
import { showReactivationWebView } from '../../reactivation/showReactivationWebView';
import { useReactivationEligibility } from '../../reactivation/useReactivationEligibility';

export const ProgramsReactivationButton = ({ subscriptions }: { subscriptions: readonly CustomerSubscription[] }) => {
  const { shouldShowGlobalReactivationButton } = useReactivationEligibility({ subscriptions, isProgramsUser: true });
  if (!shouldShowGlobalReactivationButton) return null;

  return (
    // Android passes on no press beside the surrounding view, so that it covers the page the button floats over.
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none" testID="programs-reactivation-button">
      <GlobalReactivationButton onPress={() => showReactivationWebView()} />
    </View>
  );
};
