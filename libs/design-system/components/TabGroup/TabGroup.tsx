import { DefaultTabGroup } from './DefaultTabGroup';
import { ScrollableTabGroup } from './ScrollableTabGroup';
import type { TabGroupProps } from './TabGroupProps';

const getPosition = (position: number, total: number) => `${position} of ${total}`;

/** A row of tabs. The parent keeps the choice: a press changes nothing until it passes a new `activeTabIndex`. */
export const TabGroup = ({
  scrollable = false,
  hideBorderBottom = false,
  tabAccessibilityLabel = getPosition,
  testID = 'tab-group',
  ...props
}: TabGroupProps) => {
  const Kind = scrollable ? ScrollableTabGroup : DefaultTabGroup;
  return (
    <Kind
      {...props}
      hideBorderBottom={hideBorderBottom}
      tabAccessibilityLabel={tabAccessibilityLabel}
      testID={testID}
    />
  );
};
