/*
 * Registers both onboarding stacks, each through a function that returns its component.
 */
import { registerStack } from '@app/registration/registerRoot';
import { OnboardingStack } from './OnboardingStack';
import { SnapStack } from './snap/SnapStack';

registerStack('Onboarding', () => OnboardingStack);
registerStack('SnapOnboarding', () => SnapStack);
