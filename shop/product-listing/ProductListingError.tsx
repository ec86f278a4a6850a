import { ScreenState } from '@app/screen-state/ScreenState';
import technicalIssues from '@assets/technical-issues/pot.webp';
import { useT9n } from '@libs/i18n/useT9n';
import { useTracer } from '@libs/observability/useTracer';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';

interface Props {
  /** What went wrong, where that is known. */
  message?: string;
  onRetry?: () => unknown;
}

/** The store, or a listing in it, could not be loaded. */
export const ProductListingError = ({ message, onRetry }: Props) => {
  const { translateRaw } = useT9n('storefronterror');
  const { createEventSpan } = useTracer();

  const retry = () => {
    createEventSpan(SPAN_KEYS.PRODUCT_LISTING_ERROR, 'retry_button_click', {
      'error.message': 'Product listing retry button clicked',
    });
    return onRetry?.();
  };

  return (
    <ScreenState
      testID="product-listing-error"
      picture={{ source: technicalIssues, size: 100 }}
      title={translateRaw('storefronterror.title')}
      message={message || translateRaw('storefronterror.subtext')}
      action={{
        label: translateRaw('storefronterror.retry_cta'),
        onPress: retry,
        testID: 'product-listing-retry-button',
      }}
    />
  );
};
