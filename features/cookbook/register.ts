import { registerStack } from '@app/registration/registerRoot';
import { SocialRecipeBridgeStackWithProvider } from './SocialRecipeBridgeStack';

registerStack('SocialRecipeBridge', () => SocialRecipeBridgeStackWithProvider);
