import { TrueSheet } from '@lodev09/react-native-true-sheet';
import { useImperativeHandle, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SheetProps } from './SheetProps';
import { getWindowShare } from './sheetSizes';

/** The library mounts its children anew at each opening; ours keep their state in between. */
class LastingSheet extends TrueSheet {
  static getDerivedStateFromProps = () => ({ shouldRenderNativeView: true });
}

// A request fails only when the view or the screen under it is gone, and the sheet with it.
const ignoreFailure = () => {};

// How much of the window content may fill before it scrolls, where the sheet's size doesn't say.
const LARGEST_CONTENT = 0.9;

export const Sheet = ({
  ref,
  sizes,
  hasGrabber,
  isDimmed,
  footer,
  onPresented,
  onSizeChanged,
  onDismissed,
  children,
  ...props
}: SheetProps) => {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<TrueSheet>(null);
  const [shown, setShown] = useState({ index: 0, top: window.height * (1 - LARGEST_CONTENT) });
  const [footerHeight, setFooterHeight] = useState(0);
  // The native sheet ignores a request to open before it is mounted, and one to close until it has appeared. What the
  // owner asked for last is remembered until then.
  const requests = useRef({ isWanted: false, isMounted: false });

  const present = () => {
    requests.current.isWanted = true;
    if (requests.current.isMounted) sheet.current?.present().catch(ignoreFailure);
  };

  const dismiss = () => {
    requests.current.isWanted = false;
    sheet.current?.dismiss().catch(ignoreFailure);
  };

  useImperativeHandle(ref, () => ({
    present,
    dismiss,
    resize: (index) => {
      if (index < sizes.length) sheet.current?.resize(index).catch(ignoreFailure);
    },
  }));

  const isFitted = sizes[shown.index] === 'auto';

  return (
    <LastingSheet
      {...props}
      ref={sheet}
      detents={sizes.map((size) => getWindowShare(size, window.height))}
      grabber={hasGrabber}
      dimmed={isDimmed}
      footer={footer && <View onLayout={(event) => setFooterHeight(event.nativeEvent.layout.height)}>{footer}</View>}
      // The footer floats over the content, and only content that ends within the sheet can be scrolled to its end. To
      // the height of its content, the sheet adds what the phone's own bar covers.
      style={{
        paddingBottom: footer ? Math.max(0, footerHeight - (isFitted ? bottom : 0)) : 0,
        maxHeight: isFitted ? window.height * LARGEST_CONTENT : window.height - shown.top - (footer ? 0 : bottom),
      }}
      onMount={() => {
        requests.current.isMounted = true;
        if (requests.current.isWanted) present();
      }}
      onDidPresent={({ nativeEvent: { index, position } }) => {
        if (!requests.current.isWanted) dismiss();
        setShown({ index, top: position });
        onPresented(index);
      }}
      onDetentChange={({ nativeEvent: { index, position } }) => {
        setShown({ index, top: position });
        onSizeChanged(index);
      }}
      onDidDismiss={onDismissed}
    >
      {children}
    </LastingSheet>
  );
};
