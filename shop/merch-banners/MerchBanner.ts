import type { ReactElement } from 'react';
import type { ImageSourcePropType } from 'react-native';

/** A banner as the server configured it for the home. */
export interface MerchBanner {
  /** Its place in its widget, from 0. */
  id: string;
  type: string;
  /** Title and label are keys of texts, or texts. */
  title: string;
  ctaText: string;
  /** Empty where the server gave none, as the address is. */
  imagePath: string;
  navigationURL: string;
  showBanner: boolean;
}

/** A banner as the carousel shows it. */
export interface MerchBannerItem {
  id: string;
  title: string;
  ctaText: string;
  image: ImageSourcePropType;
  action: () => void;
  icon?: ReactElement;
}
