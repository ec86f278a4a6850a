/*
 * Lays the tabs out in a plain row that doesn't scroll, with a divider between neighbours when
 * asked. It holds no state: the parent's `activeTabIndex` decides which item is selected, and the
 * props not used here go on to each `Item`.
 */
import { Fragment, memo } from 'react';
import { View } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Divider } from '../Divider/Divider';
import { Item } from './Item';
import { stylesConfig } from './TabGroup.styles';
import type { TabGroupKindProps } from './TabGroupProps';

export const DefaultTabGroup = memo(
  ({ tabs, activeTabIndex, withDivider, style, testID, ...itemProps }: TabGroupKindProps) => {
    const styles = useVantileStyles(stylesConfig);

    // `styles.container` comes last, so a caller's `style` can't turn the row into a column. With
    // three tabs the divider's test is `index < 2`, true for 0 and 1, so none follows the last.
    return (
      <View testID={testID} role="tablist" style={[style, styles.container]}>
        {tabs.map((tab, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place.
          <Fragment key={index}>
            <Item
              {...tab}
              {...itemProps}
              testID={`${testID}-item-${index}`}
              index={index}
              total={tabs.length}
              selected={index === activeTabIndex}
            />
            {withDivider && index < tabs.length - 1 && (
              <View style={styles.dividerContainer}>
                <Divider variant="vertical" testID="tab-group-divider" />
              </View>
            )}
          </Fragment>
        ))}
      </View>
    );
  },
);
DefaultTabGroup.displayName = 'DefaultTabGroup';
