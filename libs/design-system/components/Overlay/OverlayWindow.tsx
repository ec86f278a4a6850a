import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Dimensions, Modal, type ModalProps, Platform, type ViewProps } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { createQueue, OverlayQueue, useTurn } from './useTurn';

interface Props
  extends Pick<ModalProps, 'accessibilityLabel' | 'animationType' | 'children' | 'testID' | 'transparent'> {
  visible: boolean;
  /** The system's back button or gesture, or the screen reader's escape gesture on anything in the window. */
  onRequestClose?: () => void;
}

/** The window over the screen in which dialogs, nudges, tooltips and lists float. */
export const OverlayWindow = ({ visible, children, ...props }: Props) => {
  const { isOpen, tellGone } = useTurn(visible, props.onRequestClose);
  const hasAppeared = useRef(false);
  const isRemoved = useRef(false);
  useLayoutEffect(
    () => () => {
      isRemoved.current = true;
    },
    [],
  );

  // A window that is removed as a whole loses its content at once, and still fades out.
  const loseContent = () => {
    if (!isRemoved.current || !hasAppeared.current) tellGone();
    hasAppeared.current = false;
  };
  const appear = () => {
    hasAppeared.current = true;
  };

  return (
    <Modal transparent animationType="fade" visible={isOpen} onShow={appear} {...props}>
      <Content onGone={loseContent} onAccessibilityEscape={props.onRequestClose}>
        {children}
      </Content>
    </Modal>
  );
};

interface ContentProps extends Pick<ViewProps, 'children' | 'onAccessibilityEscape'> {
  onGone: () => void;
}

/** Every platform removes it when the window has gone, and not all of them tell otherwise. */
const Content = ({ onGone, ...props }: ContentProps) => {
  const [queue] = useState(createQueue);
  // The screen's insets may be none, below a native header for example, where the window still reaches the notch.
  const [untilMeasured] = useState(() => ({
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
    frame: { x: 0, y: 0, ...Dimensions.get('window') },
  }));
  const tellGone = useEffectEvent(onGone);
  useLayoutEffect(() => () => tellGone(), []);

  return (
    <OverlayQueue value={queue}>
      <SafeAreaProvider initialMetrics={untilMeasured} {...props} />
    </OverlayQueue>
  );
};

/**
 * How far down `measureInWindow` begins to count, seen from inside an overlay's window. Android leaves out the status
 * bar, also where app and window begin above it.
 */
export const useMeasuringTop = () => {
  const { top } = useSafeAreaInsets();
  return Platform.OS === 'android' ? top : 0;
};
