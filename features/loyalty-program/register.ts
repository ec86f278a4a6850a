import { registerStack } from '@app/registration/registerRoot';

registerStack('LoyaltyProgram', () => require('./LoyaltyProgramStack').LoyaltyProgramStack);
