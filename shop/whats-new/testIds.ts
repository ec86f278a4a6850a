/** The four ids of a slide are followed by its place, from 0. */
export const TEST_IDS = {
  BODY: 'app-onboarding-body',
  ONBOARDING_SLIDE: 'onboarding-slide',
  SLIDE_IMAGE: 'slide-image',
  SLIDE_IMAGE_SKELETON: 'slide-image-skeleton',
  SLIDE_TITLE: 'slide-title',
  APP_UPDATES_MODAL: 'app-updates-modal',
  HEADER: 'app-onboarding-header',
  FOOTER: 'app-onboarding-footer',
} as const;
