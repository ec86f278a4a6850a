import { registerStack } from '@app/registration/registerRoot';

registerStack('Store', () => require('./StoreStack').StoreStack);
