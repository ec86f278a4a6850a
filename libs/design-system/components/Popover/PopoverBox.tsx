import { type Ref, type RefObject, useEffect } from 'react';
import { type HostInstance, View, type ViewProps } from 'react-native';
import { focusScreenReader } from '../../accessibility/focusScreenReader';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { useMeasuringTop } from '../Overlay/OverlayWindow';
import type { PopoverLayout } from './usePopoverLayout';

const stylesConfig = createStylesConfig({
  box: {
    position: 'absolute',
    opacity: 'global.opacity.0',
    zIndex: 1,
    // Lets the box keep its width near the window's right edge, where the browser would squeeze it.
    marginRight: -300,
  },
  box_measured: { opacity: 'global.opacity.100' },
});

interface Props extends Omit<ViewProps, 'style'> {
  ref?: Ref<View>;
  layout: Omit<PopoverLayout, 'triggerRef'>;
  /** What the screen reader moves to once the box stands in its place. */
  focusRef: RefObject<HostInstance | null>;
}

/** The floating box of a nudge or a tooltip, inside the window that covers the screen. */
export const PopoverBox = ({ layout, focusRef, ...props }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { onMeasure, onMeasureClear } = layout;
  const { measured, left } = layout.state;
  const top = Number(layout.state.top) + useMeasuringTop();
  const isInWindow = measured && top > 0 && Number(left) > 0;

  // Runs when the window has closed, for which only iOS has an event. The next opening would start at the old place.
  useEffect(() => onMeasureClear, [onMeasureClear]);

  useEffect(() => (isInWindow ? focusScreenReader(focusRef) : undefined), [isInWindow, focusRef]);

  return (
    <View {...props} onLayout={onMeasure} style={[styles.box, measured && [{ top, left }, styles.box_measured]]} />
  );
};
