/*
 * Measures the button and gives its wrapper the same height, because an absolutely positioned
 * button takes up no room by itself.
 */
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { useState } from 'react';
import { View } from 'react-native';
import { GlobalReactivationButton } from '../../reactivation/GlobalReactivationButton';
import { showReactivationWebView } from '../../reactivation/showReactivationWebView';
import { useReactivationEligibility } from '../../reactivation/useReactivationEligibility';

/** Has a place of its own below the page: floating over it, the button would cover the page's end. */
export const ProgramsReactivationButton = ({ subscriptions }: { subscriptions: readonly CustomerSubscription[] }) => {
  const { shouldShowGlobalReactivationButton } = useReactivationEligibility({ subscriptions, isProgramsUser: true });
  // Zero until the first layout; a button 80 high then makes the wrapper 80. Its own height
  // doesn't depend on the wrapper's, so measuring settles at once.
  const [height, setHeight] = useState(0);
  // Comes after the hooks, which have to run in each render.
  if (!shouldShowGlobalReactivationButton) return null;

  return (
    <View style={{ height }} testID="programs-reactivation-button">
      <GlobalReactivationButton
        onPress={() => showReactivationWebView()}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      />
    </View>
  );
};
