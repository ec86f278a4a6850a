/*
 * Lays an icon button over a translucent disc. The disc is positioned absolutely and comes first,
 * so it takes no room and is painted below the button.
 */
import { createStylesConfig, IconButton, useVantileStyles } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({
  disc: {
    position: 'absolute',
    top: 'global.spacing.xxs',
    left: 'global.spacing.xxs',
    width: 40,
    height: 40,
    borderRadius: 'global.borderRadius.circle',
    backgroundColor: 'alias.color.interactive.button.background.default',
    opacity: 'global.opacity.70',
  },
});

/**
 * The look is fixed here, so callers can't pass these three. The size stays open: it is set before
 * the spread, and a caller's own value replaces "sm".
 */
type Props = Omit<ComponentProps<typeof IconButton>, 'color' | 'variant' | 'appearance'>;

/** A white icon on a dark disc, to be read over any picture. */
export const OverlayButton = (props: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View>
      <View style={styles.disc} />
      <IconButton size="sm" {...props} color="global.color.white" variant="tertiary" appearance="neutral" />
    </View>
  );
};
