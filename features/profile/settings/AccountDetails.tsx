import { Section } from '../elements/Section';
import { Benefits } from './Benefits';
import { MyProfile } from './MyProfile';
import { MyRecipes } from './MyRecipes';
import { OrderHistory } from './OrderHistory';

export const AccountDetails = () => (
  <Section>
    <MyProfile />
    <Benefits />
    <MyRecipes />
    <OrderHistory />
  </Section>
);
