import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { useVantileStyles } from '@libs/design-system';
import { getQVWeek } from '@libs/i18n/deliveryWeek';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { AddonSubscriptionModal } from '@shop/add-on-subscription/AddonSubscriptionModal';
import { AnalyticsWrapper } from '@shop/analytics/AnalyticsWrapper';
import { EMPTY_VALUES, SCREEN_NAME } from '@shop/analytics/analyticsValues';
import { usePlanToShopFor } from '@shop/deliveries/usePlanToShopFor';
import { BackBar } from '@shop/navigation/BackBar';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import type { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { ProvisionalListing } from '@shop/product-listing/ProvisionalListing';
import { useScreenConfiguration } from '@shop/screen-configuration/useScreenConfiguration';
import { WidgetContainer } from '@shop/screen-configuration/WidgetContainer';
import { MealSelectionListener } from '@shop/selection/MealSelectionListener';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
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
  const { planId, isMissing, askAgain } = usePlanToShopFor();
  const [currentWeek] = useState(getQVWeek);
  const weekId = deliveryId || currentWeek;
  const configuration = useScreenConfiguration({
    screenName: `promotion_${categorySlug}`,
    week: deliveryId,
    fallbackConfig: [],
  });

  if (!planId) return <ProvisionalListing hasFailed={isMissing} onRetry={askAgain} />;
  const widgets = configuration.status === 'success' ? configuration.data : [];
  const header = widgets.find(({ displayType }) => displayType === 'promotion-header-widget');

  return (
    <DefaultScreenProvider moduleType="screen" moduleName="promotion" squad="storefront">
      <AnalyticsWrapper
        week={weekId}
        defaultParams={{ tribe: Tribe.ShoppingExperience, screenName: SCREEN_NAME.PROMOTION }}
        parameters={{
          food_category_selected_from: EMPTY_VALUES.NO_CATEGORY,
          food_subcategory_selected_from: EMPTY_VALUES.NO_SUBCATEGORY,
          filters_selected_from: EMPTY_VALUES.NO_FILTERS,
          widget_selected_from: widgetSource || EMPTY_VALUES.NO_WIDGET,
        }}
      >
        <SafeAreaView style={styles.screen}>
          {configuration.status === 'pending' && <HeaderLoader />}
          {header && (
            <ScrollView bounces={false} style={styles.header}>
              <WidgetContainer key={header.id} widget={header} />
            </ScrollView>
          )}
          {configuration.status !== 'pending' && !header && <BackBar />}
          <PromotionPageListings planId={planId} deliveryId={weekId} categorySlug={categorySlug} />
        </SafeAreaView>
        <MealSelectionListener deliveryId={weekId} />
        <AddonSubscriptionModal week={weekId} />
      </AnalyticsWrapper>
    </DefaultScreenProvider>
  );
};
