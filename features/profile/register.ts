import { registerStack } from '@app/registration/registerRoot';
import { ProfileStack } from './ProfileStack';

registerStack('Profile', () => ProfileStack);
