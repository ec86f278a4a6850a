import { OptionalPart } from '@app/error-boundary/OptionalPart';
import { assertNever } from '@app/typing/assertNever';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { ScreenConfigurationResponse } from './screenConfiguration';
import { useScreenConfiguration } from './useScreenConfiguration';
import { WidgetContainer } from './WidgetContainer';

const stylesConfig = createStylesConfig({
  screen: { flex: 1 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fullPage: { gap: 'global.spacing.xs', padding: 'global.spacing.lg1' },
  fullPageTitle: { color: 'alias.color.negative.foreground.default' },
  text: { textAlign: 'center' },
  inline: { padding: 'global.spacing.xs', borderRadius: 'alias.borderRadius.button' },
});

interface Props {
  /** The server's name of the screen. */
  screenName: string;
  week: string;
  /** Shown when the server names no widgets, and when it can't be asked. */
  fallbackConfig?: ScreenConfigurationResponse;
  /** Whether a failure takes a line among other things, or the whole page. */
  errorMode?: 'standalone' | 'fullPage';
  customErrorComponent?: ReactElement;
  customLoadingComponent?: ReactElement;
  customEmptyStateComponent?: ReactElement;
}

/** A screen, or the part of one, whose content the server decides. */
export const DynamicScreen = ({
  screenName,
  week,
  fallbackConfig,
  errorMode = 'standalone',
  customErrorComponent,
  customLoadingComponent,
  customEmptyStateComponent,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const configuration = useScreenConfiguration({ screenName, week, fallbackConfig: fallbackConfig?.widgets });

  switch (configuration.status) {
    case 'idle':
      return null;
    case 'pending':
      return customLoadingComponent ?? <Notice text="Loading screen configuration..." />;
    case 'error':
      return customErrorComponent ?? <Failure errorMode={errorMode} message={configuration.error.message} />;
    case 'success':
      if (configuration.data.length === 0) {
        return (
          customEmptyStateComponent ?? (
            <Notice text="No configuration available for this screen." testID="home-screen-empty-state" />
          )
        );
      }
      return (
        <OptionalPart name={`DynamicScreen-${screenName}`}>
          <View style={styles.screen}>
            {configuration.data.map((widget, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the server may give two widgets the same id.
              <WidgetContainer key={`widget-${position}`} widget={widget} />
            ))}
          </View>
        </OptionalPart>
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

const Failure = ({ errorMode, message }: { errorMode: Props['errorMode']; message: string }) => {
  const styles = useVantileStyles(stylesConfig);
  if (errorMode === 'standalone') {
    return (
      <View style={styles.inline} accessibilityLiveRegion="polite">
        <Text>{`Error loading screen: ${message}`}</Text>
      </View>
    );
  }
  return (
    <View style={[styles.centred, styles.fullPage]} accessibilityLiveRegion="polite">
      <Text type="body-md-bold" style={styles.fullPageTitle}>
        Unable to load screen
      </Text>
      <Text style={styles.text}>We encountered a problem loading this screen. Please try again later.</Text>
      <Text type="body-sm-regular">{message}</Text>
    </View>
  );
};
