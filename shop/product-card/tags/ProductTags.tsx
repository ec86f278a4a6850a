import type { ShoppableProductCardFragment } from '@graphql';
import { createStylesConfig, useFontScale, useVantileStyles } from '@libs/design-system';
import { type ReactNode, useRef, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { SustainabilityTag } from '../SustainabilityTag';
import { type Fit, fitSlots, MIN_TAG_WIDTH } from './fitSlots';
import { ProductTagFace, useProductTagConfigs } from './ProductTag';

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
});

const getFit = (fits: readonly Fit[], slot: number) => fits[slot] ?? 'whole';

interface SlotProps {
  fit: Fit;
  onWidth: (width: number) => void;
  children: ReactNode;
}

const Slot = ({ fit, onWidth, children }: SlotProps) => {
  const styles = useVantileStyles(stylesConfig);
  if (fit === 'hidden') return null;
  // A squeezed tag is narrower than its text: that width must not be measured.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => fit !== 'squeezed' && onWidth(nativeEvent.layout.width);
  return (
    <View style={styles[fit]} onLayout={onLayout}>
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

const Row = ({ data: { product }, size = 'xs', showSustainability = false, style }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const look = useProductTagConfigs();

  const tags = product.tags ?? [];
  const grade = showSustainability ? product.sustainabilityGrade : undefined;
  const offset = grade ? 1 : 0;
  const count = tags.length + offset;
  const [fits, setFits] = useState<readonly Fit[]>([]);
  const measured = useRef<{ row: number; slots: (number | undefined)[] }>({ row: 0, slots: [] });
  // With large texts, the tags may wrap into as many rows as the texts have grown.
  const rows = useFontScale();
  const fitAll = () => {
    const { row, slots } = measured.current;
    const widths = Array.from({ length: count }, (_, slot) => slots[slot]);
    const fitted = fitSlots(row * rows, widths);
    // Most rows have room for all their tags, and needn't be drawn again once they are measured.
    setFits((known) => (fitted.every((fit, slot) => fit === getFit(known, slot)) ? known : fitted));
  };
  const getSlot = (slot: number) => ({
    fit: getFit(fits, slot),
    onWidth: (width: number) => {
      measured.current.slots[slot] = width;
      fitAll();
    },
  });

  if (count === 0) return null;
  return (
    <View
      testID="product-tags"
      style={[styles.row, size === 'md' && styles.row_large, rows > 1 && styles.row_wrapping, style]}
      onLayout={({ nativeEvent }) => {
        measured.current.row = nativeEvent.layout.width;
        fitAll();
      }}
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
  // Another product has other tags, which are measured anew.
  <Row key={props.data.id} {...props} />
);
