import type { ComponentType, Ref } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import type { VantileStyle } from './stylesConfig';

type StyledProps<Props> = Omit<Props, 'style' | 'ref'> & {
  fRef?: Ref<unknown>;
  style?: StyleProp<VantileStyle>;
  /** State flags, each with its style: `pressed` and `pressedStyle`. */
  [state: string]: unknown;
};

/**
 * Wraps a component so that state styles lie over its base style: `pressedStyle` counts while `pressed` is truthy.
 * Of two active state styles the one given later wins.
 */
export const createVantileStyledComponent = <Props extends object>(Component: ComponentType<Props>) => {
  const Styled = Component as ComponentType<Record<string, unknown>>;

  const VantileStyledComponent = ({ fRef, style, ...props }: StyledProps<Props>) => {
    const styles = [style];
    for (const name in props) {
      if (name.endsWith('Style') && props[name] && props[name.slice(0, -'Style'.length)]) {
        styles.push(props[name] as StyleProp<VantileStyle>);
      }
    }
    return <Styled {...props} ref={fRef} style={StyleSheet.flatten(styles)} />;
  };

  return VantileStyledComponent;
};
