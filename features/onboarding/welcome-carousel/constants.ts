/*
 * Holds the sizes, timings and page list of the welcome carousel, all worked out once when the
 * module loads.
 */
import { DeviceDimensionsUtils } from '@app/device/DeviceDimensionsUtils';
import { Dimensions } from 'react-native';

/** Read once: turning the device doesn't change it. */
export const WINDOW_WIDTH = Dimensions.get('window').width;

export const IMAGE_WIDTH_RATIO = 0.8;
export const ASPECT_RATIO = DeviceDimensionsUtils.getDeviceValue(16 / 9, 3 / 2, 5 / 4);

export const WELCOME_CAROUSEL_TRACE_ID = 'qlmb_onboarding_welcome_carousel';
export const WELCOME_CAROUSEL_AUTOPLAY_INTERVAL_MS = 3000;
export const WELCOME_CAROUSEL_ITEM_VISIBLE_PERCENT_THRESHOLD = 50;
export const WELCOME_CAROUSEL_MINIMUM_VIEW_TIME = 100;

/** The keys of a page's texts; the title's identifies the page. */
export interface WelcomePage {
  title: string;
  /**
   * Only the first page names one. usePageTexts drops it when the translation comes back equal to
   * the key.
   */
  subtitle?: string;
  body: string;
}

/**
 * Each brand in featureVariantConfig lists four pictures, one for each entry here, so a page added
 * or removed needs the same change there.
 */
export const WELCOME_CAROUSEL_DATA: readonly WelcomePage[] = [
  {
    title: 'onboarding2.landingPage.title',
    subtitle: 'onboarding2.landingPage.subtitle',
    body: 'onboarding2.landingPage.body',
  },
  { title: 'onboarding2.page2.title', body: 'onboarding2.page2.body' },
  { title: 'onboarding2.page3.title', body: 'onboarding2.page3.body' },
  { title: 'onboarding2.page4.title', body: 'onboarding2.page4.body' },
];
