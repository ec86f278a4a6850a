import { RenderSanitizedHTML } from '@app/rich-text/RenderSanitizedHTML';
import { createStylesConfig, speakForChildren, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { useData } from '../data/DataProvider';

const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.xs' },
  row: { flexDirection: 'row', gap: 'global.spacing.xs' },
  names: { flexShrink: 1 },
  disclaimer: {
    fontSize: 'global.fontSize.body.bodyS',
    lineHeight: 'global.lineHeight.md1',
    color: 'alias.color.elevation.foreground.subtle',
  },
});

export const AllergenComponent = ({ showDisclaimer }: { showDisclaimer: boolean }) => {
  const styles = useVantileStyles(stylesConfig);
  const { productDetails } = useData();
  const { translateRaw } = useT9n('recipe-detail');
  const allergens = productDetails?.product.allergens;
  if (!allergens) return null;

  const names = allergens.map(({ name }) => name).join(' • ');
  const label = translateRaw('recipe-detail.allergens');
  const spokenText = `${label}: ${names}`;

  return (
    <View style={styles.section}>
      {names !== '' && (
        <View style={styles.row} {...speakForChildren(spokenText)}>
          <Text type="body-md-bold" accessible={false}>
            {label}
          </Text>
          <Text accessible={false} style={styles.names}>
            {names}
          </Text>
        </View>
      )}
      {showDisclaimer && (
        <View testID="disclaimer" accessible accessibilityRole="text">
          <RenderSanitizedHTML
            source={{ html: translateRaw('recipe-detail.allergens-disclaimer') }}
            style={styles.disclaimer}
          />
        </View>
      )}
    </View>
  );
};
