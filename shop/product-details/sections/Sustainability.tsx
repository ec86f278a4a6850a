/*
 * Explains the climate grade of the loaded product in a box with a title, the grade's picture, a
 * description and a link. The grade comes from the product, the texts from the feature content,
 * and RECIPE_SCORES connects the two. Without a grade nothing is rendered.
 */
import { openLink } from '@app/links/openLink';
import { RenderSanitizedHTML } from '@app/rich-text/RenderSanitizedHTML';
import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import type { SustainabilityGrade as Grade } from '@graphql';
import { createStylesConfig, Link, Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { useData } from '../data/DataProvider';
import { SustainabilityGrade } from './SustainabilityGrade';
import { RECIPE_SCORES, SustainabilityNudge } from './SustainabilityNudge';

const stylesConfig = createStylesConfig({
  section: {
    gap: 'global.spacing.sm1',
    padding: 'global.spacing.sm2',
    borderRadius: 'global.borderRadius.xl',
    backgroundColor: 'alias.color.elevation.background.level1.default',
  },
  row: { flexDirection: 'row' },
});

export const Sustainability = () => {
  const grade = useData().productDetails?.product.sustainabilityGrade;
  return grade ? <Nudge grade={grade} /> : null;
};

/**
 * Kept apart so that the feature content is asked for only when there is a grade.
 */
const Nudge = ({ grade }: { grade: Grade }) => {
  const styles = useVantileStyles(stylesConfig);
  const { data: content } = useFeatureContent(SustainabilityNudge);
  // A grade of Good reads the entry 'climate-score-good'. The empty object stands in for missing
  // content or a missing entry, which would otherwise make the destructuring throw.
  const { title, description, url, url_title: linkText } = content?.climate?.[RECIPE_SCORES[grade]] ?? {};
  if (!title && !description) return null;

  return (
    <View style={styles.section}>
      <Text type="headline-md">{title}</Text>
      <View style={styles.row}>
        <SustainabilityGrade tag={grade} />
      </View>
      {description ? <RenderSanitizedHTML source={{ html: description }} /> : null}
      <Link onPress={() => openLink(url)}>{linkText ?? ''}</Link>
    </View>
  );
};
