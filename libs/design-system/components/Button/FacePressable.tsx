import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, View } from 'react-native';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import type { VantileStyle } from '../../theme/stylesConfig';
import { useStateHandlers } from '../../theme/useStateHandlers';

const Face = createVantileStyledComponent(View);

// Browsers swallow a press on what a disabled button holds. This way it reaches a tooltip around the button.
export const untouchable = { pointerEvents: 'none' } as const;

// The small ones are 40 high.
const HIT_SLOP = 2;

interface Props extends Omit<PressableProps, 'children' | 'onPressIn' | 'onPressOut'> {
  /** The face's base style and its state styles; `pressed` and `disabled` are set here. */
  face: { style: StyleProp<VantileStyle>; [state: string]: unknown };
  disabled?: boolean;
  children: ReactNode;
}

/**
 * What all buttons are made of: a pressable that takes the presses and speaks to screen readers, around a face that
 * only shows.
 */
export const FacePressable = ({ face, disabled = false, children, ...props }: Props) => {
  const { pressed, onPressIn, onPressOut } = useStateHandlers();

  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={HIT_SLOP}
      {...props}
      disabled={disabled}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
    >
      <Face {...face} style={[face.style, untouchable]} pressed={pressed && !disabled} disabled={disabled} aria-hidden>
        {children}
      </Face>
    </Pressable>
  );
};
