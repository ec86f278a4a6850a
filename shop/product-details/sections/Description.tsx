import { needTruncating, RenderSanitizedHTML } from '@app/rich-text/RenderSanitizedHTML';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useData } from '../data/DataProvider';

const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.xs' },
  expand: { alignSelf: 'flex-start' },
});

const MAX_WORDS = 27;

export const Description = ({ showHeadline }: { showHeadline: boolean }) => {
  const styles = useVantileStyles(stylesConfig);
  const { productDetails } = useData();
  const { translateRaw } = useT9n('recipe-detail');
  const [isExpanded, setIsExpanded] = useState(false);
  const description = productDetails?.product.description;
  if (!description) return null;
  // The cut counts markup as words, too: without the button, nobody could read the rest.
  const isCut = !isExpanded && needTruncating(description, MAX_WORDS);

  return (
    <View style={styles.section}>
      {showHeadline && <Text type="headline-md">{translateRaw('recipe-detail.highlight.title')}</Text>}
      <View accessible accessibilityRole="text">
        <RenderSanitizedHTML source={{ html: description }} maxWords={isCut ? MAX_WORDS : undefined} />
      </View>
      {isCut && <ExpandButton onPress={() => setIsExpanded(true)} />}
    </View>
  );
};

const ExpandButton = ({ onPress }: { onPress: () => void }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('productdetailpage');
  const label = translateRaw('productdetailpage.meal_description.expand_cta');

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      hitSlop={12}
      style={styles.expand}
    >
      <Text type="body-sm-bold" decoration="link" accessible={false}>
        {label}
      </Text>
    </Pressable>
  );
};
