/*
 * Registers the stack as a side effect of the import.
 */
import { registerStack } from '@app/registration/registerRoot';
import { CommsStack } from './CommsStack';

registerStack('Comms', () => CommsStack);
