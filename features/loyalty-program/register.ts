import { registerStack } from '@app/registration/registerRoot';
import { LoyaltyProgramStack } from './LoyaltyProgramStack';

registerStack('LoyaltyProgram', () => LoyaltyProgramStack);
