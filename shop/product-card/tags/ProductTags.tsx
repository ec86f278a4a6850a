import type { ShoppableProductCardFragment } from '@graphql';
import { createStylesConfig, useFontScale, useVantileStyles } from '@libs/design-system';
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { SustainabilityTag } from '../SustainabilityTag';
import { type Fit, fitSlots, MIN_TAG_WIDTH } from './fitSlots';
import { ProductTagFace } from './ProductTagFace';
import { useProductTagConfigs } from './useProductTagConfigs';

const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    marginBottom: 'global.spacing.sm1',
    gap: 'global.spacing.xxs',
  },
  row_large: { gap: 'global.spacing.xs' },
  row_wrapping: { flexWrap: 'wrap' },
  whole: { flexShrink: 0, maxWidth: '100%' },
  squeezed: { flexShrink: 1, minWidth: MIN_TAG_WIDTH },
  // Nothing is drawn in it yet: out of the row, so that no gap follows it.
  empty: { position: 'absolute' },
});

interface SlotProps {
  fit: Fit;
  width: number | undefined;
  onWidth: (width: number) => void;
  children: ReactNode;
}

const Slot = ({ fit, width, onWidth, children }: SlotProps) => {
  const styles = useVantileStyles(stylesConfig);
  if (fit === 'hidden') return null;
  // The width of a squeezed tag isn't its own.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => fit === 'whole' && onWidth(nativeEvent.layout.width);
  return (
    <View style={width === 0 ? styles.empty : styles[fit]} onLayout={onLayout}>
      {children}
    </View>
  );
};

interface Props {
  data: ShoppableProductCardFragment;
  size?: 'xs' | 'md';
  showSustainability?: boolean;
  style?: StyleProp<ViewStyle>;
}

const NO_WIDTHS: readonly (number | undefined)[] = [];

const Row = ({ data: { product }, size = 'xs', showSustainability = false, style }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const look = useProductTagConfigs();
  const [rowWidth, setRowWidth] = useState(0);
  const [widths, setWidths] = useState(NO_WIDTHS);

  const tags = product.tags ?? [];
  const grade = showSustainability ? product.sustainabilityGrade : undefined;
  const offset = grade ? 1 : 0;
  const slotWidths = Array.from({ length: tags.length + offset }, (_, slot) => widths[slot]);
  // Large texts take further rows for what one holds otherwise.
  const rows = useFontScale();
  const fits = fitSlots(rowWidth * rows, slotWidths);

  const getSlot = (slot: number) => ({
    fit: fits[slot] ?? 'hidden',
    width: widths[slot],
    onWidth: (width: number) =>
      setWidths((known) => (known[slot] === width ? known : Object.assign([...known], { [slot]: width }))),
  });

  if (slotWidths.length === 0) return null;
  return (
    <View
      testID="product-tags"
      style={[styles.row, size === 'md' && styles.row_large, rows > 1 && styles.row_wrapping, style]}
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
    >
      {grade && (
        <Slot {...getSlot(0)}>
          <SustainabilityTag sustainabilityGrade={grade} />
        </Slot>
      )}
      {tags.map((tag, index) =>
        tag.name ? (
          <Slot key={tag.id} {...getSlot(index + offset)}>
            <ProductTagFace {...look} tag={tag} size={size} />
          </Slot>
        ) : null,
      )}
    </View>
  );
};

/** The tags of a product, as many as fit into one row. */
export const ProductTags = (props: Props) => (
  // Other tags have other widths.
  <Row key={props.data.id} {...props} />
);
