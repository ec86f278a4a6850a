/*
 * Draws two filled shapes on a layer that covers its parent, lets touches through and is hidden
 * from screen readers.
 */
import { createStylesConfig, useVantileStyles, useVantileTheme } from '@libs/design-system';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

const stylesConfig = createStylesConfig({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  upper: { position: 'absolute', top: 0, left: 0, right: 0 },
  lower: { position: 'absolute', top: 'global.spacing.xl2', right: 0 },
});

/**
 * Both paths are drawn for a viewBox 390 wide. The wave stretches with the screen: at a width of
 * 780 it is twice as wide and still 170 high. The leaf keeps its proportions and stays at the top
 * right of its box.
 */
const WAVE = 'M0 0H390V96C330 150 262 60 186 104S52 168 0 118Z';
const LEAF = 'M390 130V560C300 604 214 552 226 452S330 318 390 130Z';

/** Two shapes behind the content, a shade darker than the screen. */
export const Decoration = () => {
  const styles = useVantileStyles(stylesConfig);
  const { darkest } = useVantileTheme().alias.color.brand.background;
  return (
    <View style={styles.layer} pointerEvents="none" aria-hidden>
      <Svg width="100%" height={170} viewBox="0 0 390 170" preserveAspectRatio="none" style={styles.upper}>
        <Path d={WAVE} fill={darkest} />
      </Svg>
      <Svg width="100%" height={600} viewBox="0 0 390 600" preserveAspectRatio="xMaxYMin" style={styles.lower}>
        <Path d={LEAF} fill={darkest} />
      </Svg>
    </View>
  );
};
