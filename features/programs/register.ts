import { registerStack } from '@app/registration/registerRoot';

registerStack('Programs', () => require('./ProgramsStack').ProgramsStack);
