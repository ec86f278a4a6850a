import { registerStack } from '@app/registration/registerRoot';

registerStack('Onboarding', () => require('./OnboardingStack').OnboardingStack);
