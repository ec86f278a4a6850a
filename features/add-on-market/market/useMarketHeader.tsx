import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useStoreNavigation } from '@shop/navigation/useStoreNavigation';
import { useWindowDimensions } from 'react-native';

const stylesConfig = createStylesConfig({ title: { color: 'alias.color.neutral.foreground.inverse' } });

// Letters for which a narrow phone has room in one line.
const ROOM = 24;

// The back button, and the header's margins.
const BESIDE = 88;

// A header keeps its height: a title that grows with the system's texts would lose its end.
const FIXED = 1;

/** The system's own title has one line. Some languages name the market with a whole sentence. */
const Title = ({ children }: { children: string }) => {
  const styles = useVantileStyles(stylesConfig);
  const maxWidth = useWindowDimensions().width - BESIDE;
  return (
    <Text
      type={children.length > ROOM ? 'headline-sm' : 'headline-md'}
      numberOfLines={2}
      maxFontSizeMultiplier={FIXED}
      style={[styles.title, { maxWidth }]}
    >
      {children}
    </Text>
  );
};

export const useMarketHeader = () => {
  const navigation = useStoreNavigation();
  const { translateRaw } = useT9n('store');
  const title = translateRaw('store.browse.second-step.heading.label');
  useNavigationHeader({ navigation, options: { title, headerTitle: () => <Title>{title}</Title> } });
};
