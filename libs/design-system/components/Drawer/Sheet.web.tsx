/*
 * Draws a bottom sheet in the browser with a `Modal`, steered by one number: the index of the size
 * shown, or -1 while closed. The owner's handle changes that number, and the modal reports when it
 * has appeared or gone. The children are rendered through a portal into an element that outlives
 * the modal's content and is placed in the sheet's slot when that mounts.
 */
import { useImperativeHandle, useState } from 'react';
import { createPortal } from 'react-dom';
import { Modal, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { ClosingLayer, Overlay } from '../Overlay/Overlay';
import type { SheetProps } from './SheetProps';
import { getWindowShare } from './sheetSizes';

/**
 * The automatic top margin pushes the sheet down to the window's lower edge.
 */
const stylesConfig = createStylesConfig({
  sheet: { marginTop: 'auto', maxHeight: '94%', width: '100%', maxWidth: 640, alignSelf: 'center', overflow: 'hidden' },
  content: { flexGrow: 1, flexShrink: 1 },
});

const slideIn = {
  animationDuration: '250ms',
  animationKeyframes: { from: { transform: 'translateY(100%)' }, to: { transform: 'translateY(0)' } },
} as ViewStyle;

/**
 * A plain `div` is laid out as a block. As a flex column with a `minHeight` of 0, it can become
 * shorter than its children, which lets them scroll.
 */
const createHolder = () => {
  const holder = document.createElement('div');
  Object.assign(holder.style, { display: 'flex', flexDirection: 'column', flex: '1 1 auto', minHeight: '0' });
  return holder;
};

/**
 * The library's own sheet for the browser unmounts its children and can't scroll them at every size. This one keeps
 * them in an element of their own, which moves into the window while that is open.
 */
export const Sheet = ({
  ref,
  testID,
  name,
  sizes,
  cornerRadius,
  backgroundColor,
  isDimmed,
  footer,
  onPresented,
  onSizeChanged,
  onDismissed,
  children,
}: SheetProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The initializer runs once. A new element in a later render would make the portal mount the
  // children anew and lose their state.
  const [holder] = useState(createHolder);
  const [index, setIndex] = useState(-1);
  const dismiss = () => setIndex(-1);

  // Without a dependency list the handle is rebuilt after each render, so `resize` compares with
  // the current index.
  useImperativeHandle(ref, () => ({
    present: () => setIndex(0),
    dismiss,
    resize: (next) => {
      if (index === -1 || next === index || next >= sizes.length) return;
      setIndex(next);
      onSizeChanged(next);
    },
  }));

  // While closed, `sizes[-1]` is undefined and "auto" steps in. In a window of 800, "medium" gives
  // 0.5, thus a height of 400 plus the bottom inset.
  const share = getWindowShare(sizes[index] ?? 'auto', height);

  return (
    <>
      <Modal
        transparent
        animationType="fade"
        visible={index !== -1}
        onShow={() => onPresented(index)}
        onDismiss={onDismissed}
        onRequestClose={dismiss}
        accessibilityLabel={name}
      >
        {isDimmed ? (
          <Overlay onClose={dismiss} accessibilityLabel="Dismiss" />
        ) : (
          <ClosingLayer onClose={dismiss} accessibilityLabel="Dismiss" />
        )}
        <View
          testID={testID}
          style={[
            styles.sheet,
            slideIn,
            {
              height: share === 'auto' ? undefined : share * height + bottom,
              paddingBottom: footer ? 0 : bottom,
              backgroundColor,
              borderTopLeftRadius: cornerRadius,
              borderTopRightRadius: cornerRadius,
            },
          ]}
        >
          <View
            style={styles.content}
            ref={(slot) => {
              // This callback is new in each render, so React calls it again with null and then
              // the element. The parent check keeps a holder that is in place from being appended
              // again, which would reset its scroll position.
              const element = slot as unknown as HTMLElement | null;
              if (element && holder.parentNode !== element) element.append(holder);
            }}
          />
          {footer}
        </View>
      </Modal>
      {createPortal(children, holder)}
    </>
  );
};
