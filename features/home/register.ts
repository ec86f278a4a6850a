import { registerStack } from '@app/registration/registerRoot';

registerStack('Home', () => require('./HomeStack').HomeStack);
