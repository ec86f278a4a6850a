/*
 * Registers the programme stack as soon as it is imported.
 */
import { registerStack } from '@app/registration/registerRoot';
import { ProgramsStack } from './ProgramsStack';

registerStack('Programs', () => ProgramsStack);
