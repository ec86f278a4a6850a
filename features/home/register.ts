import { registerStack } from '@app/registration/registerRoot';
import { HomeStack } from './HomeStack';

registerStack('Home', () => HomeStack);
