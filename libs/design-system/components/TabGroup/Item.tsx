/*
 * Draws one tab as a pressable box with an optional icon and a title, and presents it to a screen
 * reader as a single element. Whether it is selected comes in by props; only the pressed look
 * arises here, from `useStateHandlers`. A press reports the tab's index to the parent, and the tab
 * looks selected once the parent passes `selected` back.
 */
import { memo } from 'react';
import { type LayoutChangeEvent, Platform, Pressable } from 'react-native';
import { pressOnSpace } from '../../accessibility/pressOnSpace';
import { withSelectable } from '../../accessibility/withSelectable';
import type { IconName } from '../../drawings/icons';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { stylesConfig } from './Item.styles';

/**
 * Made once, outside the component: made during render it would be a new type each time, and React
 * would mount the tab anew.
 */
const ItemContainer = createVantileStyledComponent(withSelectable(Pressable));

export interface Tab {
  /** For the caller: the group doesn't read it. */
  id?: string | number;
  title: string;
  icon?: IconName;
  /**
   * The title stands in when this is undefined; an empty string is kept as it is.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

interface Props extends Tab {
  /**
   * Counts from 0.
   */
  index: number;
  total: number;
  selected?: boolean;
  hideBorderBottom: boolean;
  expandToFullWidth?: boolean;
  /**
   * Gets a position that counts from 1: the first of three tabs asks for `(1, 3)`. The answer is
   * used as the accessibility value, beside the label and not instead of it.
   */
  tabAccessibilityLabel: (position: number, total: number) => string;
  onTabIndexChange: (index: number) => void;
  /**
   * Gets the index as well, since a layout event doesn't tell which tab it is about.
   */
  onLayout?: (index: number, event: LayoutChangeEvent) => void;
  testID: string;
}

export const Item = memo(
  ({
    title,
    icon,
    accessibilityLabel = title,
    accessibilityHint,
    index,
    total,
    selected = false,
    hideBorderBottom,
    expandToFullWidth = false,
    tabAccessibilityLabel,
    onTabIndexChange,
    onLayout,
    testID,
  }: Props) => {
    // The list names what the config is built from, so a new option of `stylesConfig` belongs in
    // it too.
    const styles = useVantileStyles(stylesConfig({ expandToFullWidth }), [expandToFullWidth]);
    const { pressed, onPressIn, onPressOut } = useStateHandlers();
    // Becomes part of the icon's colour token, so both words must be keys of the theme.
    const state = selected ? 'selected' : 'unselected';
    // Shared by `onPress` and `pressOnSpace`, so both report the same index.
    const press = () => onTabIndexChange(index);

    // The icon and the text are not accessible by themselves, which leaves the container to speak
    // for the whole tab.
    return (
      <ItemContainer
        testID={testID}
        onPress={press}
        onPressIn={onPressIn}
        onPressOut={onPressOut}
        onLayout={onLayout && ((event: LayoutChangeEvent) => onLayout(index, event))}
        accessible
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        // VoiceOver has no word for a tab.
        accessibilityRole={Platform.OS === 'ios' ? 'button' : 'tab'}
        accessibilityValue={{ text: tabAccessibilityLabel(index + 1, total) }}
        aria-selected={selected}
        {...pressOnSpace(press, false)}
        style={styles.itemContainer}
        hideBorderBottom={hideBorderBottom}
        hideBorderBottomStyle={styles.itemContainer_hideBorderBottom}
        pressed={pressed}
        pressedStyle={styles.itemContainer_pressed}
        selected={selected}
        selectedStyle={styles.itemContainer_selected}
      >
        {icon && (
          <Icon
            icon={icon}
            color={`components.tabGroup.color.foreground.${state}.default`}
            accessible={false}
            testID={`${testID}-icon`}
          />
        )}
        <Text
          type={selected ? 'body-md-bold' : 'body-md-regular'}
          accessible={false}
          style={[styles.text, selected && styles.text_selected]}
        >
          {title}
        </Text>
      </ItemContainer>
    );
  },
);
Item.displayName = 'Item';
