/*
 * Shows the options in a floating panel next to the field that opened it. The panel is first laid
 * out unseen; its layout event brings its height and starts a measurement of the trigger. Both
 * together decide the place, after which the panel becomes visible and the screen reader is sent
 * to the first row. Presses on rows go straight to the owner's callback.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { FlatList, type LayoutChangeEvent, Platform, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { focusScreenReader } from '../../accessibility/focusScreenReader';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import { useMeasuringTop } from '../Overlay/OverlayWindow';
import { getDropdownState } from './getDropdownState';
import { type DropdownOption, Item } from './Item';

/**
 * `zIndex` keeps the panel above the closing layer, which follows it in the same window and would
 * otherwise be drawn over it. At an opacity of 0 the panel still takes part in layout and can be
 * measured.
 */
const stylesConfig = createStylesConfig({
  dropdown: {
    position: 'absolute',
    alignSelf: 'center',
    opacity: 'global.opacity.0',
    zIndex: 1,
    borderRadius: 'components.dropdown.borderRadius.menu',
    backgroundColor: 'components.dropdown.color.menu.background.default',
    shadowColor: 'components.dropdown.shadow.select.default.shadowColor',
    shadowOffset: {
      width: 'components.dropdown.shadow.select.default.shadowOffset.width',
      height: 'components.dropdown.shadow.select.default.shadowOffset.height',
    },
    shadowOpacity: 'components.dropdown.shadow.select.default.shadowOpacity',
    shadowRadius: 'components.dropdown.shadow.select.default.shadowRadius',
    elevation: 'components.dropdown.shadow.select.default.elevation',
    maxHeight: 255,
  },
  dropdown_measured: { opacity: 'global.opacity.100' },
});

interface Props {
  items: readonly DropdownOption[];
  /**
   * Undefined selects no row; an empty string selects the row with that value.
   */
  selectedValue?: string;
  onPressItem: (value: string) => void;
  itemAccessibilityLabel?: (position: number, total: number) => string;
  /**
   * Read here but filled by the dropdown, whose trigger is mounted before the list can open.
   */
  triggerRef: RefObject<View | null>;
  accessibilityLabel?: string;
  /** The dropdown's, with which those of the list begin. */
  testID: string;
}

/** The open list. It lives as long as its window, so each opening finds its place anew. */
export const DropdownPanel = ({
  items,
  selectedValue,
  onPressItem,
  itemAccessibilityLabel,
  triggerRef,
  accessibilityLabel,
  testID,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // The panel is narrower than its trigger by this much: a trigger of 300 gives 300 less the
  // inset.
  const inset = useVantileTheme().global.spacing.sm2;
  const window = useSafeAreaFrame();
  const measuringTop = useMeasuringTop();
  const firstItemRef = useRef<View>(null);
  // Undefined until the trigger has answered, which keeps the panel transparent. The values are
  // stored together, so a place is never worked out from half of them.
  const [measured, setMeasured] = useState<{ panelHeight: number; top: number; width: number; height: number }>();
  const isMeasured = Boolean(measured);

  // Depends on the flag and not on the measurements, so a later layout doesn't pull the screen
  // reader back to the first row. What `focusScreenReader` returns serves as the effect's cleanup.
  useEffect(() => (isMeasured ? focusScreenReader(firstItemRef) : undefined), [isMeasured]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const panelHeight = nativeEvent.layout.height;
    // The answer comes through a callback, after the panel's own layout. The horizontal position
    // is left out because `alignSelf` centres the panel. Setting the width can change the height,
    // and the layout event then measures again.
    triggerRef.current?.measureInWindow((_, top, width, height) => setMeasured({ panelHeight, top, width, height }));
  };

  // The measured top is shifted by `measuringTop` first: 100 with a shift of 24 counts as 124.
  // Without a shift, a trigger at 100 with a height of 50 puts a fitting panel at 150.
  const place =
    measured &&
    getDropdownState(measured.height, measured.top + measuringTop, measured.panelHeight, window.width, window.height);

  // One of `top` and `bottom` can be undefined, which leaves that edge free. The row's own props
  // follow the spread option, so an option can't replace them, and the option's value serves as
  // its key in the list.
  return (
    <View
      testID={`${testID}-content-container`}
      onLayout={measure}
      style={[
        styles.dropdown,
        measured && [
          { top: place?.top, bottom: place?.bottom, width: measured.width - inset },
          styles.dropdown_measured,
        ],
      ]}
    >
      <FlatList
        testID={`${testID}-content`}
        {...(Platform.OS === 'web' && { role: 'radiogroup', accessibilityLabel })}
        data={items}
        keyExtractor={({ value }) => value}
        bounces={false}
        renderItem={({ item, index }) => (
          <Item
            {...item}
            ref={index === 0 ? firstItemRef : undefined}
            index={index}
            total={items.length}
            selected={item.value === selectedValue}
            onPressItem={onPressItem}
            itemAccessibilityLabel={itemAccessibilityLabel}
            testID={`${testID}-item-${index}`}
          />
        )}
      />
    </View>
  );
};
