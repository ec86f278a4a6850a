import { registerStack } from '@app/registration/registerRoot';

registerStack('Comms', () => require('./CommsStack').CommsStack);
