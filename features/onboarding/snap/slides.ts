/*
 * Lists the snap slides as translation keys and bundled pictures; the slide component translates
 * the keys when it renders.
 */
import type { ImageSourcePropType } from 'react-native';

export interface SnapSlide {
  title: string;
  body: string;
  badge: string;
  picture: ImageSourcePropType;
}

const badge = 'snap.onboarding.newBadge';

/**
 * The order counts: the first entry gets the snap icon, and the index serves as key and as loading
 * mark.
 */
export const SNAP_ONBOARDING_SLIDES: readonly SnapSlide[] = [
  {
    title: 'snap.onboarding.slide1.title',
    body: 'snap.onboarding.slide1.body',
    badge,
    picture: require('@assets/snap/1.webp'),
  },
  {
    title: 'snap.onboarding.slide2.title',
    body: 'snap.onboarding.slide2.body',
    badge,
    picture: require('@assets/snap/2.webp'),
  },
  {
    title: 'snap.onboarding.slide3.title',
    body: 'snap.onboarding.slide3.body',
    badge,
    picture: require('@assets/snap/3.webp'),
  },
];

export const SNAP_ICON: ImageSourcePropType = require('@assets/snap/icon.webp');
