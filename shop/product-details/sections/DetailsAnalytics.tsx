import { AnalyticsProvider } from '@libs/observability/analytics/AnalyticsProvider';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { SCREEN_NAME, TOP_LAYER } from '../../analytics/analyticsValues';
import { useDetailsData } from '../data/DetailsDataProvider';
import { useRecipePreviewTracking } from './useRecipePreviewTracking';

const defaultParams = { screenName: SCREEN_NAME.PRODUCT_DETAILS };

interface Props {
  /** The product is still what a card knew of it: its opening is told once the rest is there. */
  isPreview?: boolean;
  children?: ReactNode;
}

/** The analytics scope of one product's details. */
export const DetailsAnalytics = ({ isPreview = false, children }: Props) => {
  const { topLayer = TOP_LAYER.NO_POPUP, recipePosition } = useDetailsData().trackingParams;
  return (
    <AnalyticsProvider
      defaultParams={defaultParams}
      parameters={{ top_layer: topLayer, recipe_position: recipePosition }}
    >
      {!isPreview && <Tracker />}
      {children}
    </AnalyticsProvider>
  );
};

const Tracker = () => {
  const { trackOpenProductDetails } = useRecipePreviewTracking();
  const trackOnce = useEffectEvent(trackOpenProductDetails);
  useEffect(() => trackOnce(), []);
  return null;
};
