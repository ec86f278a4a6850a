/*
 * Draws a small secondary button with a plus icon at the start edge, while the caller supplies the
 * text and what a press does.
 */
import { Button, type ButtonProps, createStylesConfig, useVantileStyles } from '@libs/design-system';

const stylesConfig = createStylesConfig({ button: { alignSelf: 'flex-start' } });

/** Adds an empty row below the last one. */
export const AddRowButton = (props: Pick<ButtonProps, 'children' | 'onPress' | 'accessibilityLabel' | 'testID'>) => {
  const styles = useVantileStyles(stylesConfig);
  return <Button {...props} variant="secondary" size="sm" leadingIcon="PlusOutline24" style={styles.button} />;
};
