import { type ColorToken, Tag, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import type { ProductLabel } from '../useProductLabel';
import { stylesConfig } from './Label.styles';

interface Props {
  label: ProductLabel | undefined;
  /** Lays it over the lower edge of the picture. */
  positioned?: boolean;
}

export const Label = ({ label, positioned = false }: Props) => {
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
      >
        {label.text}
      </Tag>
    </View>
  );
};
