/*
 * Draws a button in a card at the bottom edge of its parent. It reports to analytics when it
 * appears and at each press, and then passes the press on to the caller. The outer component adds
 * the tracing context around the inner one, which does the work and also serves as the anchor for
 * toasts.
 */
import { Button, createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { useToastAnchor } from '@shop/storefront/useToastAnchor';
import { useEffect, useEffectEvent } from 'react';
import { View, type ViewProps } from 'react-native';
import { ReactivateButtonLabel, useReactivateButtonAnalytics } from './analytics/useReactivateButtonAnalytics';
import { TEST_IDS } from './testIds';

/**
 * The absolute position takes the container out of the layout, so the parent reserves no room for
 * it unless it uses the height from onLayout.
 */
const stylesConfig = createStylesConfig({
  container: {
    position: 'absolute',
    bottom: 0,
    left: 'global.spacing.sm2',
    right: 'global.spacing.sm2',
    paddingBottom: 'global.spacing.xs',
    zIndex: 5,
  },
  card: {
    padding: 'global.spacing.sm2',
    borderRadius: 'alias.borderRadius.card',
    backgroundColor: 'global.color.korvaneCarbon.200',
  },
});

export interface GlobalReactivationButtonProps {
  onPress?: () => void;
  /** Tells how much room the screen has to leave free. */
  onLayout?: ViewProps['onLayout'];
  /**
   * Has no effect on the display report, which is sent for a disabled button as well.
   */
  disabled?: boolean;
  testID?: string;
}

const ReactivateButton = ({
  onPress,
  onLayout,
  disabled = false,
  testID = TEST_IDS.GLOBAL_REACTIVATION_BUTTON,
}: GlobalReactivationButtonProps) => {
  const styles = useVantileStyles(stylesConfig);
  const toastAnchor = useToastAnchor();
  const { translateRaw } = useT9n('reactivation');
  const analytics = useReactivateButtonAnalytics(ReactivateButtonLabel.reactivateButton);
  // An effect event can be called from an effect without being a dependency, so the display is
  // reported once per mount and not at each render.
  const reportDisplay = useEffectEvent(analytics.trackReactivationButtonDisplay);
  useEffect(() => reportDisplay(), []);

  // The click is reported first, and so counts even when no onPress is given.
  const press = () => {
    analytics.trackReactivationButtonClick();
    onPress?.();
  };
  return (
    <View ref={toastAnchor} style={styles.container} onLayout={onLayout}>
      <View style={styles.card}>
        <Button fullWidth disabled={disabled} onPress={press} testID={testID}>
          {translateRaw('homepage.cta_reactivate_account')}
        </Button>
      </View>
    </View>
  );
};

/** Floats at the bottom of a screen for whoever has cancelled. */
export const GlobalReactivationButton = (props: GlobalReactivationButtonProps) => (
  <TracingProvider moduleType="component" moduleName="global_reactivation_button" squad="conversions-mobile">
    <ReactivateButton {...props} />
  </TracingProvider>
);
