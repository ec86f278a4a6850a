/*
 * Draws a small chevron button that leaves the screen by way of useGoBack, which opens the
 * storefront when there is nothing to go back to.
 */
import { IconButton } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ComponentProps } from 'react';
import { useGoBack } from './useGoBack';

/** For screens that have no header, or not yet. */
export const BackButton = ({ style }: Pick<ComponentProps<typeof IconButton>, 'style'>) => {
  // The icon's alt text is empty, so this label names the button.
  const { translateRaw } = useT9n('common');
  const goBack = useGoBack();
  return (
    <IconButton
      icon="ChevronLeftOutline24"
      altText=""
      variant="tertiary"
      size="sm"
      accessibilityLabel={translateRaw('common.back')}
      onPress={() => goBack()}
      style={style}
      testID="back-button"
    />
  );
};
