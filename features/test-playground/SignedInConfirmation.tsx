import { useMutatePlan, useMutateSignOut } from '@app/operations/hostMutations';
import { AuthDataAccess } from '@bridge/repositories/auth';
import { PlanDataAccess } from '@bridge/repositories/plan';
import { Button, Spinner, Text, useVantileStyles } from '@libs/design-system';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import { FlatList, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { stylesConfig } from './TestPlayground.styles';

export const SignedInConfirmation = () => {
  const styles = useVantileStyles(stylesConfig);
  const { data: username } = AuthDataAccess.queries.useUsernameState();
  const { data: currentSubscriptionId } = PlanDataAccess.queries.useSubscriptionId();
  const { data: subscriptions, isLoading, error } = useCustomerSubscriptions({});
  const { mutate: signOut } = useMutateSignOut();
  const { mutate: choosePlan, isPending } = useMutatePlan();

  const header = (
    <View>
      <Text type="body-sm-regular">Succesfully Signed in!</Text>
      <Text type="body-sm-regular">{`Username is ${username}`}</Text>
      <Text type="body-lg-bold">{'\u2139\uFE0F Please select one of the plans below!'}</Text>
    </View>
  );

  return (
    <SafeAreaView style={styles.screen}>
      {(isLoading || isPending) && <Spinner />}
      {error && <Text>{`Error: ${error.message}`}</Text>}
      {subscriptions && (
        <FlatList
          data={subscriptions.items ?? []}
          keyExtractor={(_, index) => `subscription-${index}`}
          ListHeaderComponent={header}
          contentContainerStyle={styles.plans}
          renderItem={({ item: { id, customerPlanId } }) => (
            <Button
              testID="plan-button"
              disabled={isPending || String(id) === String(currentSubscriptionId)}
              onPress={() => choosePlan({ planId: customerPlanId, subscriptionId: String(id) })}
            >
              {`Plan ID: ${id} `}
            </Button>
          )}
          ListFooterComponent={
            <Button variant="secondary" onPress={() => signOut()}>
              Logout
            </Button>
          }
        />
      )}
    </SafeAreaView>
  );
};
