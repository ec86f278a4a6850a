import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { ClosingLayer, type ClosingLayerProps } from './ClosingLayer';

const stylesConfig = createStylesConfig({
  overlay: {
    position: 'absolute',
    top: 'global.spacing.none',
    bottom: 'global.spacing.none',
    left: 'global.spacing.none',
    right: 'global.spacing.none',
    flex: 1,
    backgroundColor: 'alias.color.neutral.screenOverlay',
  },
});

/** Dims the screen behind a dialog or a nudge. */
export const Overlay = ({ style, testID = 'overlay', ...props }: ClosingLayerProps) => {
  const styles = useVantileStyles(stylesConfig);
  return <ClosingLayer {...props} testID={testID} style={[style, styles.overlay]} />;
};
