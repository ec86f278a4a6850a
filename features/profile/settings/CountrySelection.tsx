import { AuthGuard } from '@app/auth-guard/AuthGuard';
import { useT9n } from '@libs/i18n/useT9n';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Section } from '../elements/Section';
import { SettingsItem } from '../elements/SettingsItem';
import { type ProfileStackParamsList, ProfileStackRoutes } from '../routes';

const CountrySelectionRow = () => {
  const { translateRaw } = useT9n('profile');
  const navigation = useNavigation<NavigationProp<ProfileStackParamsList>>();
  return (
    <Section>
      <SettingsItem
        title={translateRaw('select_country')}
        onPress={() => navigation.navigate(ProfileStackRoutes.CountrySelection)}
      />
    </Section>
  );
};

/** For guests only: a customer's market is that of the plan. */
export const CountrySelection = () => (
  <AuthGuard stackName="profile" fallback={<CountrySelectionRow />}>
    {null}
  </AuthGuard>
);
