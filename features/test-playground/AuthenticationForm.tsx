import { useMutateSignIn } from '@app/operations/hostMutations';
import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import { Button, InputField, Text, useVantileStyles } from '@libs/design-system';
import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { stylesConfig } from './TestPlayground.styles';

const WelcomeFeature = {
  key: 'welcome-feature' as const,
  defaultContent: {
    title: { text: 'Welcome', color: '#000000' },
    description: { text: 'Welcome To Our App', isVisible: true },
  },
};

const signInEvent = {
  eventName: 'signIn',
  eventCategory: 'signIn',
  eventAction: 'signIn',
  eventLabel: 'signIn',
  screenName: 'signIn',
  tribe: Tribe.AppFoundation,
};

const { Adjust, Firebase, Statsig } = AnalyticsEventDestination;

export const AuthenticationForm = () => {
  const styles = useVantileStyles(stylesConfig);
  const { data: content } = useFeatureContent(WelcomeFeature);
  const trackEvent = useTrackEvent();
  const { mutate: signIn, isPending, isError } = useMutateSignIn();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [isBroken, setIsBroken] = useState(false);
  if (isBroken) throw new Error('The error boundary was launched');

  const submit = () => {
    trackEvent(signInEvent, { eventName: 'signIn', username }, [Firebase, Adjust, Statsig]);
    signIn({ username, password });
  };

  return (
    <SafeAreaView style={styles.screen}>
      <Text type="body-lg-bold">{content?.title.text}</Text>
      <InputField
        label="Username"
        placeholder="Enter Email"
        autoCapitalize="none"
        value={username}
        onChangeText={setUsername}
        testID="username-input"
      />
      <InputField
        label="Password"
        placeholder="Enter Password"
        secureTextEntry
        value={password}
        onChangeText={setPassword}
        testID="password-input"
      />
      <Button onPress={submit} disabled={isPending} testID="signin-button">
        Sign In
      </Button>
      <Button onPress={() => setIsBroken(true)}>Launch Error Boundary</Button>
      {isPending && <Text testID="signin-loading">Loading...</Text>}
      {isError && (
        <Text testID="signin-error" style={styles.error}>
          Wrong Credentials
        </Text>
      )}
    </SafeAreaView>
  );
};
