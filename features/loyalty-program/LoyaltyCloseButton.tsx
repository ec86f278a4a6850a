import { CloseButton, createStylesConfig, useVantileStyles } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const stylesConfig = createStylesConfig({ corner: { position: 'absolute', right: 'global.spacing.sm2' } });

/** Floats in the corner of a screen without a header. */
export const LoyaltyCloseButton = ({
  placement = 'overAssets',
  onPress,
}: Pick<ComponentProps<typeof CloseButton>, 'placement' | 'onPress'>) => {
  const styles = useVantileStyles(stylesConfig);
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.corner, { top }]}>
      <CloseButton placement={placement} onPress={onPress} />
    </View>
  );
};
