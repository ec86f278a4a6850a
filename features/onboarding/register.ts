import { registerStack } from '@app/registration/registerRoot';

registerStack('Onboarding', () => require('./OnboardingStack').OnboardingStack);
registerStack('SnapOnboarding', () => require('./snap/SnapStack').SnapStack);
