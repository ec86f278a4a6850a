/*
 * Covers a web page with an error message and a button that calls `onRetry`, with its texts taken
 * from the `storefronterror` translations.
 */
import { useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { ScreenState } from '../screen-state/ScreenState';
import { stylesConfig } from './WebView.styles';

interface Props {
  onRetry: () => void;
}

/** Lies over a page that could not be loaded. */
export const PageError = ({ onRetry }: Props) => {
  // `cover` is positioned absolutely, so this fills the parent's box and has to be rendered after
  // the page it should hide.
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('storefronterror');
  return (
    <ScreenState
      style={styles.cover}
      testID="webview-error"
      title={translateRaw('storefronterror.title')}
      message={translateRaw('storefronterror.subtext')}
      action={{ label: translateRaw('storefronterror.retry_cta'), onPress: onRetry, testID: 'webview-retry' }}
    />
  );
};
