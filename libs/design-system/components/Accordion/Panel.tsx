/*
 * Draws the content of an accordion section and passes its depth on to the sections within.
 */
import { Children } from 'react';
import { View } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Text } from '../Text/Text';
import type { AccordionProps } from './Accordion';
import { transformChildrenWithDepth } from './children';
import { stylesConfig } from './Panel.styles';

type Props = Pick<AccordionProps, 'children' | 'chevronPlacement' | 'depth' | 'testID'>;

export const Panel = ({ children, chevronPlacement = 'left', depth = 1, testID = 'panel' }: Props) => {
  const nested = depth > 1;
  // Both inputs of the style config are listed, so a change of either one reaches the styles.
  const styles = useVantileStyles(stylesConfig({ chevronPlacement, nested }), [chevronPlacement, nested]);

  // A plain string needs a `Text` around it in React Native. `depth` is passed on as it is, since
  // the transform adds the one: a panel at 1 makes its sections 2.
  return (
    <View testID={`${testID}-container`} style={styles.panelContainer}>
      {typeof children === 'string' ? (
        <Text testID={`${testID}-text`}>{children}</Text>
      ) : (
        transformChildrenWithDepth(Children.toArray(children), depth)
      )}
    </View>
  );
};
