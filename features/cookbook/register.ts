import { registerStack } from '@app/registration/registerRoot';

registerStack('SocialRecipeBridge', () => require('./SocialRecipeBridgeStack').SocialRecipeBridgeStackWithProvider);
