import { registerStack } from '@app/registration/registerRoot';

registerStack('TestPlayground', () => require('./TestPlaygroundStack').TestPlaygroundStack);
