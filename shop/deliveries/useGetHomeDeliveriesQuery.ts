import { useQuery } from '@apollo/client/react';
import { RTEHomeModuleFeatureContentKeys } from '@bridge/remote-config/contentKeys';
import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import { GetHomeDeliveriesDocument, type GetHomeDeliveriesQueryVariables, PlanType } from '@graphql';
import { useCurrentWeek } from '@libs/i18n/useCurrentWeek';
import { needingNewest } from '@libs/network/graphql/newestAnswerLink';

/** How many weeks the home shows, as the host says. */
const useMaxFutureWeeksConfig = () =>
  useFeatureContent({
    key: RTEHomeModuleFeatureContentKeys.MAX_FUTURE_WEEKS_CONFIG,
    defaultContent: { maxFutureWeeks: 5 },
  });

/** Where the host's record names no number. */
const DEFAULT_WEEKS = 4;

interface Options {
  variables?: Partial<GetHomeDeliveriesQueryVariables>;
  skip?: boolean;
}

/** The fixture is required here, so that it is evaluated only where it is used. */
const getFixedState = () => {
  const { getHomeDeliveriesMock } =
    require('@graphql/fixtures/getHomeDeliveriesMock') as typeof import('@graphql/fixtures/getHomeDeliveriesMock');
  return { data: getHomeDeliveriesMock, dataState: 'complete', loading: false, error: undefined } as const;
};

/** The customer's plans with their coming deliveries, or the fixture in place of what the query finds. */
export const useGetHomeDeliveriesQuery = ({ variables = {}, skip = false }: Options = {}, isFixed = false) => {
  const currentWeek = useCurrentWeek();
  const { data: config, isLoading } = useMaxFutureWeeksConfig();
  const query = useQuery(GetHomeDeliveriesDocument, {
    skip: skip || isLoading,
    context: needingNewest,
    variables: {
      type: variables.type || PlanType.Rte,
      startWeek: variables.startWeek || currentWeek,
      weekSize: variables.weekSize || config?.maxFutureWeeks || DEFAULT_WEEKS,
    },
  });
  return isFixed ? { ...query, ...getFixedState() } : query;
};
