import { type ReactNode, useState } from 'react';
import { Dimensions, Modal, Platform, type ViewProps } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenAfterSheets } from './useOpenAfterSheets';

interface Props {
  visible: boolean;
  /** The system's back button or gesture, or the screen reader's escape gesture on anything in the window. */
  onRequestClose: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

/** The window over the screen in which dialogs, nudges, tooltips and lists float. */
export const OverlayWindow = ({ visible, children, ...props }: Props) => (
  <Modal transparent animationType="fade" visible={useOpenAfterSheets(visible)} {...props}>
    <OwnInsets onAccessibilityEscape={props.onRequestClose}>{children}</OwnInsets>
  </Modal>
);

/** The screen's insets may be none, below a native header for example, where the window still reaches the notch. */
const OwnInsets = (props: Pick<ViewProps, 'children' | 'onAccessibilityEscape'>) => {
  const [untilMeasured] = useState(() => ({
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
    frame: { x: 0, y: 0, ...Dimensions.get('window') },
  }));
  return <SafeAreaProvider initialMetrics={untilMeasured} {...props} />;
};

/**
 * How far down `measureInWindow` begins to count, seen from inside an overlay's window. Android leaves out the status
 * bar, also where app and window begin above it.
 */
export const useMeasuringTop = () => {
  const { top } = useSafeAreaInsets();
  return Platform.OS === 'android' ? top : 0;
};
