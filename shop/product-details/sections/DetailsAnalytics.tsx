import { AnalyticsProvider } from '@libs/observability/analytics/AnalyticsProvider';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { SCREEN_NAME, TOP_LAYER } from '../../analytics/analyticsValues';
import { useData } from '../data/DataProvider';
import { useRecipePreviewTracking } from './useRecipePreviewTracking';

const defaultParams = { screenName: SCREEN_NAME.PRODUCT_DETAILS };

/** The analytics scope of one product's details. Reports once that they were opened. */
export const DetailsAnalytics = ({ children }: PropsWithChildren) => {
  const { topLayer = TOP_LAYER.NO_POPUP, recipePosition } = useData().trackingParams;
  return (
    <AnalyticsProvider
      defaultParams={defaultParams}
      parameters={{ top_layer: topLayer, recipe_position: recipePosition }}
    >
      <Tracker />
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
