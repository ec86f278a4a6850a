import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, View } from 'react-native';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import type { VantileStyle } from '../../theme/stylesConfig';
import { useStateHandlers } from '../../theme/useStateHandlers';

const Face = createVantileStyledComponent(View);

/**
 * For the content of a pressable. While that is disabled, browsers would swallow a press on its content, and a tooltip
 * around it would never open.
 */
export const untouchable = { pointerEvents: 'none' } as const;

// Makes small buttons, which are 40 high, easier to hit.
const HIT_SLOP = 2;

interface Props extends Omit<PressableProps, 'children' | 'onPressIn' | 'onPressOut'> {
  /** The face's base style and its state styles; `pressed` and `disabled` are set here. */
  face: { style: StyleProp<VantileStyle>; [state: string]: unknown };
  disabled?: boolean;
  children: ReactNode;
}

/**
 * The base of all buttons. The outer element takes the presses and has the label for screen readers; the face inside is
 * what is seen.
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
