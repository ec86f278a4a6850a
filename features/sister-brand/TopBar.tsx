import badge from '@assets/sister-brand/badge.webp';
import { createStylesConfig, TabGroup, useFontScale, useVantileStyles } from '@libs/design-system';
import { Image, View } from 'react-native';

const stylesConfig = createStylesConfig({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 'global.spacing.xs',
    paddingHorizontal: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.xxs',
  },
  badge: { width: 48, height: 48 },
  tabs: { flex: 1 },
});

interface Props {
  tabs: readonly { title: string }[];
  activeTabIndex: number;
  /** Called at every press, also on the active tab. */
  setActiveTabIndex: (index: number) => void;
}

/** The tabs above a home: what the brand itself offers, and what its sister brand does. */
export const TopBar = ({ tabs, activeTabIndex, setActiveTabIndex }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // Large texts don't fit into half of the row.
  const isLarge = useFontScale() > 1;
  return (
    <View style={styles.bar}>
      <Image source={badge} style={styles.badge} accessibilityIgnoresInvertColors />
      <View style={styles.tabs}>
        <TabGroup
          tabs={tabs}
          activeTabIndex={activeTabIndex}
          onTabIndexChange={setActiveTabIndex}
          scrollable={isLarge}
          expandToFullWidth
        />
      </View>
    </View>
  );
};
