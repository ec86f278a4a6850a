import { unskipAssetsMap, useBrandAsset } from '@libs/brand-assets/brandAssets';
import { Button, createStylesConfig, Drawer, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { Image, View } from 'react-native';
import { useUnskipConfirmationDrawer } from './useUnskipConfirmationDrawer';

const stylesConfig = createStylesConfig({
  content: { alignItems: 'center', gap: 'global.spacing.sm2' },
  picture: { width: 240, height: 180 },
  text: { textAlign: 'center' },
  ornament: {
    width: 40,
    height: 4,
    borderRadius: 'global.borderRadius.pill',
    backgroundColor: 'components.drawer.color.handle',
  },
});

export const UNSKIP_CONTENT = {
  SUCCESS_TITLE: 'store.delivery.unskipped.sweet-you-unskipped',
  SUCCESS_DESCRIPTION: 'store.delivery.unskipped.you-can-make-changes',
  VIEW_CART_BUTTON: 'store.delivery.unskipped.view-cart',
  KEEP_SHOPPING_BUTTON: 'store.delivery.unskipped.keep-shopping',
} as const;

export const TEST_IDS = {
  UNSKIP_CONFIRMATION_DRAWER: 'unskip-confirmation-drawer',
  SUCCESS_TITLE: 'unskip-success-title',
  SUCCESS_DESCRIPTION: 'unskip-success-description',
  VIEW_CART_BUTTON: 'unskip-view-cart-button',
  KEEP_SHOPPING_BUTTON: 'unskip-keep-shopping-button',
} as const;

/** Tells when the week's box comes after all, and until when it can change. */
export const UnskipConfirmationDrawer = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const picture = useBrandAsset(unskipAssetsMap);
  const drawer = useUnskipConfirmationDrawer();
  // The store forgets the dates at once, while the sheet takes a moment to leave.
  const [shown, setShown] = useState(drawer);
  if (drawer.isVisible && drawer !== shown) setShown(drawer);
  if (!shown.isVisible) return null;
  const { deliveryDate, cutOffDate } = shown;
  const { isVisible, hide } = drawer;

  const closeAfter = (action: () => void) => () => {
    action();
    hide();
  };

  return (
    <Drawer
      testID={TEST_IDS.UNSKIP_CONFIRMATION_DRAWER}
      visible={isVisible}
      sizes={['auto']}
      hideCloseButton
      onDismiss={hide}
    >
      <Drawer.ScrollView contentContainerStyle={styles.content}>
        {picture && <Image source={picture} style={styles.picture} aria-hidden accessibilityIgnoresInvertColors />}
        <Text type="headline-md" style={styles.text} testID={TEST_IDS.SUCCESS_TITLE}>
          {translateRaw(UNSKIP_CONTENT.SUCCESS_TITLE, { deliveryDate })}
        </Text>
        <Text type="body-md-regular" style={styles.text} testID={TEST_IDS.SUCCESS_DESCRIPTION}>
          {translateRaw(UNSKIP_CONTENT.SUCCESS_DESCRIPTION, { cutOffDate })}
        </Text>
        <Button fullWidth testID={TEST_IDS.VIEW_CART_BUTTON} onPress={closeAfter(drawer.onViewCart)}>
          {translateRaw(UNSKIP_CONTENT.VIEW_CART_BUTTON)}
        </Button>
        <Button
          fullWidth
          variant="secondary"
          testID={TEST_IDS.KEEP_SHOPPING_BUTTON}
          onPress={closeAfter(drawer.onKeepShopping)}
        >
          {translateRaw(UNSKIP_CONTENT.KEEP_SHOPPING_BUTTON)}
        </Button>
        <View style={styles.ornament} />
      </Drawer.ScrollView>
    </Drawer>
  );
};
