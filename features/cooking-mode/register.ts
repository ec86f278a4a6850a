import { registerStack } from '@app/registration/registerRoot';

registerStack('CookingMode', () => require('./CookingModeStack').CookingModeStack);
