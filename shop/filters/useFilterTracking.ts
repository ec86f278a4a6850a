import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import type { AnalyticsParameters, DefaultParams } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useRef } from 'react';
import { SCREEN_NAME } from '../analytics/analyticsValues';
import type { FilterSelection } from '../storefront/StoreFilter';
import type { FilterItem } from './FilterItem';

interface Click {
  value: string;
  action: 'select' | 'unselect';
}

const onStore = { screenName: SCREEN_NAME.STORE };

/** Each value under a name with its number: `filter_value_1`, `filter_value_2` and so on. */
const numbered = (name: string, values: readonly unknown[]): AnalyticsParameters =>
  Object.fromEntries(values.map((value, index) => [`${name}_${index + 1}`, value]));

/** Events about filters. Each click is sent together with all earlier ones since the component was mounted. */
export const useFilterTracking = () => {
  const { data } = useAnalyticsContext();
  const { qvWeek = '', food_category_selected_from } = data.parameters ?? {};
  const trackEvent = useTrackEvent();
  const clicks = useRef<Click[]>([]);
  const previousSelection = useRef<readonly FilterSelection[]>([]);
  const lastLayout = useRef<string>(undefined);

  const track = (
    eventName: `${string}_${string}`,
    labels: readonly unknown[],
    parameters?: AnalyticsParameters,
    own?: Partial<DefaultParams>,
  ) => {
    const eventAction = eventName.slice(eventName.indexOf('_') + 1);
    const eventLabel = [qvWeek, ...labels].join('|');
    trackEvent({ eventName, eventCategory: 'Filter', eventAction, eventLabel, ...own }, parameters);
  };

  return {
    trackOpenDrawer: () => track('ShoppingActionsFilterDrawer_Open', []),
    trackFilterDrawerClose: () => track('ShoppingActionsFilterDrawer_Close', [], {}, onStore),
    trackResetFilters: (results: number) =>
      track('ShoppingActionsFilterDrawer_ResetFilters', [], { results_number: results }, onStore),
    trackViewResults: (results: number) =>
      track('ShoppingActionsFilterDrawer_ViewResults', [], { results_number: results }, onStore),

    trackLoadResults: (selection: readonly FilterSelection[], results: number, origin: string) => {
      const parameters = {
        results_number: results,
        filter_clicked_from: origin,
        ...numbered(
          'filter_value',
          selection.map(({ optionId }) => optionId),
        ),
        ...numbered(
          'filter_group',
          selection.map(({ typeId }) => typeId),
        ),
      };
      track('ShoppingActionsFilterDrawer_LoadResults', [origin], parameters, onStore);
    },

    trackFilterClick: (group: string, value: string, action: Click['action'], position: number) => {
      const parameters = { filter_group: group, filter_value: value, filter_action: action, position };
      track('ShoppingActionsFilter_Click', [group, value], parameters, onStore);
    },

    trackExposedFilterClick: (
      selection: readonly FilterSelection[],
      value: string,
      isSelect: boolean,
      index: number,
    ) => {
      clicks.current.push({ value, action: isSelect ? 'select' : 'unselect' });
      const parameters = {
        ...numbered(
          'filter_value',
          clicks.current.map((click) => click.value),
        ),
        ...numbered(
          'filter_action',
          clicks.current.map((click) => click.action),
        ),
        position_of_filter: index + 1,
        number_of_recipes_available_in_filter: null,
        multiple_filters_applied: selection.length > 1,
        parent_category: food_category_selected_from,
        previously_applied_filter_values: previousSelection.current.map(({ optionId }) => optionId).join(','),
      };
      const labels = clicks.current.flatMap((click) => [click.value, click.action]);
      track('ShoppingActionsExposedFilter_Click', labels, parameters);
      previousSelection.current = selection;
    },

    /** Sends nothing while the row shows the same options in the same order. */
    trackExposedFilterLayout: (filters: readonly FilterItem[], recipes: number) => {
      const options = filters.map(({ option }) => option);
      if (options.join('') === lastLayout.current) return;
      lastLayout.current = options.join('');
      const parameters = {
        ...numbered('exposed_filter_values', options),
        ...numbered(
          'position_of_exposed_filters',
          options.map((_, index) => index + 1),
        ),
        number_of_recipes_available: recipes,
      };
      track('ShoppingActionsExposedFilter_Layout', [], parameters, { eventCategory: 'ExposedFilter' });
    },
  };
};
