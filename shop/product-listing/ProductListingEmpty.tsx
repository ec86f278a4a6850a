import { ScreenState } from '@app/screen-state/ScreenState';
import { noProductsImages, useBrandAsset } from '@libs/brand-assets/brandAssets';
import { useT9n } from '@libs/i18n/useT9n';

interface Props {
  /** Offers to clear the filters, which may be what keeps the products away. */
  showCta?: boolean;
  onCtaClicked?: () => void;
}

export const ProductListingEmpty = ({ showCta = false, onCtaClicked }: Props) => {
  const { translateRaw } = useT9n('storefrontemptyresults');
  const picture = useBrandAsset(noProductsImages);

  return (
    <ScreenState
      testID="product-listing-empty"
      picture={picture ? { source: picture, size: 160 } : undefined}
      title={translateRaw('storefrontemptyresults.title')}
      message={translateRaw('storefrontemptyresults.subtext')}
      action={
        showCta
          ? {
              label: translateRaw('storefrontemptyresults.delete_filters_cta'),
              onPress: onCtaClicked,
              variant: 'secondary',
              testID: 'product-listing-empty-cta',
            }
          : undefined
      }
    />
  );
};
