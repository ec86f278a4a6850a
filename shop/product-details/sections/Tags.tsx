/*
 * Shows the tags of the loaded product in a wrapping row, with the one for sustainability in front
 * if the caller wants it and the product has a grade.
 */
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { SustainabilityTag } from '../../product-card/SustainabilityTag';
import { ProductTag } from '../../product-card/tags/ProductTag';
import { useData } from '../data/DataProvider';
import { shouldShowSection } from './SectionAccordion';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 'global.spacing.xs' },
});

export const Tags = ({ showSustainability }: { showSustainability: boolean }) => {
  const styles = useVantileStyles(stylesConfig);
  const { productDetails } = useData();
  if (!productDetails) return null;

  const { tags, sustainabilityGrade } = productDetails.product;
  // Dropping an unwanted grade here lets the check and the row below look at one value.
  const grade = showSustainability ? sustainabilityGrade : undefined;
  // Avoids an empty row when there is neither a grade nor a tag.
  if (!grade && !shouldShowSection(tags)) return null;

  return (
    <View style={styles.row}>
      {grade && <SustainabilityTag sustainabilityGrade={grade} />}
      {tags?.map((tag) => (
        <ProductTag key={tag.id} tag={tag} size="md" />
      ))}
    </View>
  );
};
