/*
 * Lists the countries and languages from the route's params and lets the customer choose one. A
 * press is tracked, sent to the host as a mutation and followed by a step back where there is one.
 * Until the host has answered, the requested row is shown as chosen; after that the current state
 * from the app configuration decides. The list's layout also feeds the measurement of the time to
 * render.
 */
import { PlatformStatusBar } from '@app/device/PlatformStatusBar';
import { useMutateCountry } from '@app/operations/hostMutations';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { useTimeToInteractivity, useTimeToRender } from '@libs/observability/timing';
import { useTracer } from '@libs/observability/useTracer';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import { FlatList } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CountrySelectionItem } from './country-selection/CountrySelectionItem';
import { COUNTRY_SELECTION_TEST_IDS, COUNTRY_SELECTION_TRACE_ID } from './country-selection/constants';
import { selectSortedCountryList } from './country-selection/selectSortedCountryList';
import { useCountrySelectionAnalytics } from './country-selection/useCountrySelectionAnalytics';
import type { CountryListItem, CountrySelectionParams } from './routes';

const stylesConfig = createStylesConfig({
  list: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  content: { paddingBottom: 'global.spacing.lg1' },
});

/** As little as the screen needs, since several stacks mount it. */
interface Props {
  route: { params?: Readonly<Pick<CountrySelectionParams, 'countryList'>> };
  navigation: { canGoBack: () => boolean; goBack: () => void };
}

const CountryList = ({ route, navigation }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { data: current } = AppConfigDataAccess.queries.useCurrentCountryState();
  // While the request runs, its variables hold the item that was asked for.
  const { mutate: requestCountry, isPending, variables: requested } = useMutateCountry();
  const { trackCountrySelection } = useCountrySelectionAnalytics();
  const { measureTTROnLayout } = useTimeToRender({ traceName: COUNTRY_SELECTION_TRACE_ID });
  useTimeToInteractivity({ traceName: COUNTRY_SELECTION_TRACE_ID });
  const { withSpan } = useTracer();
  // Without params the list is empty and the screen shows no rows.
  const sortedCountries = selectSortedCountryList(route.params?.countryList ?? []);
  // With 'de-DE' current and 'fr-FR' requested, the mark moves to 'fr-FR' at once. If the request
  // fails, it returns to 'de-DE', because the current state never changed.
  const chosenLocale = (isPending ? requested : current)?.locale;

  const choose = ({ country, locale }: CountryListItem) =>
    void withSpan(
      SPAN_KEYS.ON_SELECT_COUNTRY,
      () => {
        // Takes the locale that is being left as well as the new one; the first is undefined while
        // the current state isn't known.
        trackCountrySelection(current?.locale, locale);
        requestCountry({ country, locale });
        // mutate returns at once, so the screen closes without waiting for the host. As the first
        // screen of a stack it has nothing to go back to and stays open.
        if (navigation.canGoBack()) navigation.goBack();
      },
      undefined,
      { attributes: { locale, country } },
    );

  // The key joins locale and country, so a country with two languages gets two distinct rows, such
  // as 'de-CH_CH' and 'fr-CH_CH'. The safe area is the list's footer: rows scroll down to the
  // screen's edge, yet the last one can be moved clear of it.
  return (
    <>
      <PlatformStatusBar />
      <FlatList
        data={sortedCountries}
        keyExtractor={({ country, locale }) => `${locale}_${country}`}
        renderItem={({ item: { country, locale } }) => (
          <CountrySelectionItem
            country={country}
            locale={locale}
            selected={locale === chosenLocale}
            isOptimisticSelection={isPending && locale === chosenLocale}
            onSelectCountry={choose}
          />
        )}
        ListFooterComponent={<SafeAreaView edges={['bottom']} />}
        onLayout={measureTTROnLayout}
        style={styles.list}
        contentContainerStyle={styles.content}
        testID={COUNTRY_SELECTION_TEST_IDS.list}
      />
    </>
  );
};

/** The markets and languages that the host offers. The host applies the choice and pushes the new app configuration. */
export const CountrySelection = (props: Props) => (
  <TracingProvider moduleType="screen" moduleName="country_selection" squad="conversions-mobile">
    <CountryList {...props} />
  </TracingProvider>
);
