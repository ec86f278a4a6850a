import { TrueSheet } from '@lodev09/react-native-true-sheet';
import { useImperativeHandle, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { SheetProps } from './SheetProps';
import { getWindowShare } from './sheetSizes';

/** The library mounts its children anew at each opening; ours keep their state in between. */
class LastingSheet extends TrueSheet {
  static getDerivedStateFromProps = () => ({ shouldRenderNativeView: true });
}

// A request fails only when the view is gone, and the sheet with it.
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
  const sheet = useRef<TrueSheet>(null);
  const mount = useRef({ isDone: false, isPresentationDue: false });
  const [shown, setShown] = useState({ index: 0, top: window.height * (1 - LARGEST_CONTENT) });
  const [footerHeight, setFooterHeight] = useState(0);

  useImperativeHandle(ref, () => ({
    present: () => {
      mount.current.isPresentationDue = !mount.current.isDone;
      if (mount.current.isDone) sheet.current?.present().catch(ignoreFailure);
    },
    dismiss: () => {
      mount.current.isPresentationDue = false;
      sheet.current?.dismiss().catch(ignoreFailure);
    },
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
      // The footer floats over the content, and only content that ends within the sheet can be scrolled to its end.
      style={{
        paddingBottom: footerHeight,
        maxHeight: isFitted ? window.height * LARGEST_CONTENT : window.height - shown.top,
      }}
      onMount={() => {
        mount.current.isDone = true;
        if (mount.current.isPresentationDue) sheet.current?.present().catch(ignoreFailure);
      }}
      onDidPresent={({ nativeEvent: { index, position } }) => {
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
