import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { PlanDataAccess } from '@bridge/repositories/plan';
import { useVantileStyles } from '@libs/design-system';
import { getQVWeek } from '@libs/i18n/deliveryWeek';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { AnalyticsWrapper } from '@shop/analytics/AnalyticsWrapper';
import { EMPTY_VALUES, SCREEN_NAME } from '@shop/analytics/analyticsValues';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import type { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { useScreenConfiguration } from '@shop/screen-configuration/useScreenConfiguration';
import { WidgetContainer } from '@shop/screen-configuration/WidgetContainer';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BoxKeeper } from './BoxKeeper';
import { HeaderLoader } from './promotion/HeaderLoader';
import { stylesConfig } from './promotion/PromotionModule.styles';
import { PromotionPageListings } from './promotion/PromotionPageListings';

interface Props {
  route: { params?: StoreStackParamsList[StoreStackRoutes.Promotion] };
}

/** A landing page for one category of a week's menu; the server writes what stands above the products. */
export const PromotionModule = ({ route: { params = {} } }: Props) => {
  const { deliveryId, widgetSource, categorySlug = '' } = params;
  const styles = useVantileStyles(stylesConfig);
  const { data: planId } = PlanDataAccess.queries.usePlanId();
  const [currentWeek] = useState(getQVWeek);
  const weekId = deliveryId || currentWeek;
  const configuration = useScreenConfiguration({ screenName: `promotion_${categorySlug}`, week: deliveryId });

  const widgets = configuration.status === 'success' ? configuration.data : undefined;
  if (configuration.status === 'error' || widgets?.length === 0 || !planId) return null;
  const header = widgets?.find(({ displayType }) => displayType === 'promotion-header-widget');

  return (
    <DefaultScreenProvider moduleType="screen" moduleName="promotion" squad="storefront">
      <AnalyticsWrapper
        defaultParams={{ tribe: Tribe.ShoppingExperience, screenName: SCREEN_NAME.PROMOTION }}
        parameters={{
          food_category_selected_from: EMPTY_VALUES.NO_CATEGORY,
          food_subcategory_selected_from: EMPTY_VALUES.NO_SUBCATEGORY,
          filters_selected_from: EMPTY_VALUES.NO_FILTERS,
          widget_selected_from: widgetSource || EMPTY_VALUES.NO_WIDGET,
        }}
      >
        <SafeAreaView style={styles.screen}>
          {!widgets && <HeaderLoader />}
          {header && (
            <ScrollView bounces={false} style={styles.header}>
              <WidgetContainer key={header.id} widget={header} />
            </ScrollView>
          )}
          <PromotionPageListings planId={planId} deliveryId={weekId} categorySlug={categorySlug} />
        </SafeAreaView>
        <BoxKeeper weekId={weekId} />
      </AnalyticsWrapper>
    </DefaultScreenProvider>
  );
};
