import { registerStack } from '@app/registration/registerRoot';

registerStack('Profile', () => require('./ProfileStack').ProfileStack);
