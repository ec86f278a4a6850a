/*
 * Offers a product's link to the share sheet of the platform, through a button laid over the
 * picture. Without a link there is no button.
 */
import { PlatformIs } from '@app/device/PlatformIs';
import { useT9n } from '@libs/i18n/useT9n';
import { Share } from 'react-native';
import { OverlayButton } from './OverlayButton';

/**
 * Nobody waits for the result, so a failure is caught here and logged instead of becoming an
 * unhandled rejection.
 */
const share = (url: string) => {
  // Android knows shared texts only.
  Share.share(PlatformIs.ios() ? { url } : { message: url }).catch((error) =>
    console.error('Error sharing a product:', error),
  );
};

export const ShareButton = ({ link }: { link?: string }) => {
  const { translateRaw } = useT9n('recipe-detail');
  if (!link) return null;

  return (
    <OverlayButton
      icon="ArrowCurvedRightOutline24"
      size="lg"
      altText={translateRaw('recipe-detail.share-button.aria-label')}
      testID="share-button"
      onPress={() => share(link)}
    />
  );
};
