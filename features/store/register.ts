import { registerStack } from '@app/registration/registerRoot';
import { StoreStack } from './StoreStack';

registerStack('Store', () => StoreStack);
