/*
 * Importing it registers the stack of the cooking mode with the app.
 */
import { registerStack } from '@app/registration/registerRoot';
import { CookingModeStack } from './CookingModeStack';

registerStack('CookingMode', () => CookingModeStack);
