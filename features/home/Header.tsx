/*
 * Shows the title of the home and a bell button at opposite ends of one row. The bell has no
 * visible words, so its description comes from the translations.
 */
import { createStylesConfig, IconButton, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({
  header: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // Moves the icon, which is smaller than its touch area, to the edge of the banners.
  bell: { marginRight: -12 },
  title: { color: 'alias.color.neutral.foreground.inverse' },
});

/**
 * The tests of HomeStack use `home-header` to tell whether the home is in front: under a store
 * screen it is still mounted, but found only when hidden elements are included.
 */
export const Header = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('home-page-meals');
  return (
    <View style={styles.header} testID="home-header">
      <Text type="headline-md" style={styles.title}>
        For you
      </Text>
      <IconButton
        icon="BellOutline24"
        altText={translateRaw('homepage.notifications')}
        variant="tertiary"
        size="sm"
        color="global.color.white"
        style={styles.bell}
      />
    </View>
  );
};
