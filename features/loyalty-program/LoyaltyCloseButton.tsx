import { CloseButton, createStylesConfig, useVantileStyles } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const borderRadius = 'components.closeButton.borderRadius.default';

const stylesConfig = createStylesConfig({
  corner: { position: 'absolute', right: 'global.spacing.sm2' },
  // What the screen scrolls below it may be as light or as dark as the cross.
  overAssets: { borderRadius, backgroundColor: 'components.closeButton.color.overAssets.background.pressed' },
  standAlone: { borderRadius, backgroundColor: 'alias.color.pageBackground.alternative' },
});

/** Floats in the corner of a screen without a header. */
export const LoyaltyCloseButton = ({
  placement = 'overAssets',
  onPress,
}: Pick<ComponentProps<typeof CloseButton>, 'placement' | 'onPress'>) => {
  const styles = useVantileStyles(stylesConfig);
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.corner, { top }]}>
      <CloseButton placement={placement} style={styles[placement]} onPress={onPress} />
    </View>
  );
};
