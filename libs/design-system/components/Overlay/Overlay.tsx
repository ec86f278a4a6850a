import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { ClosingLayer, type ClosingLayerProps } from './ClosingLayer';

const stylesConfig = createStylesConfig({ overlay: { backgroundColor: 'alias.color.neutral.screenOverlay' } });

/** Dims the screen behind a dialog or a nudge. */
export const Overlay = ({ style, testID = 'overlay', ...props }: ClosingLayerProps) => {
  const styles = useVantileStyles(stylesConfig);
  return <ClosingLayer {...props} testID={testID} style={[style, styles.overlay]} />;
};
