import { registerStack } from '@app/registration/registerRoot';
import { TestPlaygroundStack } from './TestPlaygroundStack';

registerStack('TestPlayground', () => TestPlaygroundStack);
