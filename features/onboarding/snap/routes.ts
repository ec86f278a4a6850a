/**
 * Holds the route name 'SnapOnboarding' as an enum member.
 */
export enum SnapStackRoutes {
  Onboarding = 'SnapOnboarding',
}
