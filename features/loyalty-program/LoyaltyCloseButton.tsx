import { CloseButton, createStylesConfig, useVantileStyles } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const borderRadius = 'components.closeButton.borderRadius.default';

const stylesConfig = createStylesConfig({
  corner: { position: 'absolute', right: 'global.spacing.sm2' },
  // With a background of its own, the cross shows on whatever scrolls below it.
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
