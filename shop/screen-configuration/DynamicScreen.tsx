import { ScreenState } from '@app/screen-state/ScreenState';
import { assertNever } from '@app/typing/assertNever';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { ProductListingError } from '../product-listing/ProductListingError';
import type { ScreenConfigurationResponse } from './getScreenConfiguration';
import { useScreenConfiguration } from './useScreenConfiguration';
import { WidgetContainer } from './WidgetContainer';

const stylesConfig = createStylesConfig({
  screen: { flex: 1 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});

interface Props {
  /** The server's name of the screen. */
  screenName: string;
  week: string;
  /** Shown when the server names no widgets, and when it can't be asked. */
  fallbackConfig?: ScreenConfigurationResponse;
  customErrorComponent?: ReactElement;
  customLoadingComponent?: ReactElement;
  customEmptyStateComponent?: ReactElement;
}

/** A screen, or the part of one, whose content the server decides. */
export const DynamicScreen = ({
  screenName,
  week,
  fallbackConfig,
  customErrorComponent,
  customLoadingComponent,
  customEmptyStateComponent,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  const configuration = useScreenConfiguration({ screenName, week, fallbackConfig: fallbackConfig?.widgets });

  switch (configuration.status) {
    case 'idle':
      return null;
    case 'pending':
      return customLoadingComponent ?? <ScreenState isLoading />;
    case 'error':
      return customErrorComponent ?? <ProductListingError onRetry={configuration.retry} />;
    case 'success':
      if (configuration.data.length === 0) {
        return (
          customEmptyStateComponent ?? (
            <Notice
              text={translateRaw('common.nothing-to-show', undefined, 'No configuration available for this screen.')}
              testID="home-screen-empty-state"
            />
          )
        );
      }
      return (
        <View style={styles.screen}>
          {configuration.data.map((widget, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the server may give two widgets the same id.
            <WidgetContainer key={`widget-${position}`} widget={widget} />
          ))}
        </View>
      );
    default:
      return assertNever(configuration);
  }
};

const Notice = ({ text, testID }: { text: string; testID?: string }) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.centred} accessibilityLiveRegion="polite" testID={testID}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
};
