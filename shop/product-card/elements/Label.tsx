import { type ColorToken, createStylesConfig, Tag, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { Z_INDEXES } from '../CardFrame';
import type { ProductLabel } from '../useProductLabel';

const stylesConfig = createStylesConfig({
  label: { flexShrink: 1, minWidth: 0 },
  positioned: {
    flexShrink: 1,
    minWidth: 0,
    position: 'absolute',
    zIndex: Z_INDEXES.label,
    bottom: 'global.spacing.none',
    left: 'global.spacing.xs',
    maxWidth: '95%',
    backgroundColor: 'global.color.white',
    borderTopLeftRadius: 'global.borderRadius.sm',
    borderTopRightRadius: 'global.borderRadius.sm',
  },
});

interface Props {
  label: ProductLabel | undefined;
  /** Lays it over the lower edge of the picture. */
  positioned?: boolean;
  testID?: string;
}

export const Label = ({ label, positioned = false, testID }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  if (!label) return null;

  return (
    <View style={positioned ? styles.positioned : styles.label}>
      <Tag
        type="static"
        variant="primary"
        size="xs"
        radius="rectangular"
        // The gateway sends colours where tokens may stand as well.
        backgroundColor={label.backgroundColor as ColorToken}
        color={label.foregroundColor as ColorToken}
        testID={testID}
      >
        {label.text}
      </Tag>
    </View>
  );
};
