import { useWords } from '../../accessibility/useWords';
import { DefaultTabGroup } from './DefaultTabGroup';
import { ScrollableTabGroup } from './ScrollableTabGroup';
import type { TabGroupProps } from './TabGroupProps';

/** A row of tabs. The parent keeps the choice: a press changes nothing until it passes a new `activeTabIndex`. */
export const TabGroup = ({
  scrollable = false,
  hideBorderBottom = false,
  tabAccessibilityLabel,
  testID = 'tab-group',
  ...props
}: TabGroupProps) => {
  const say = useWords();
  const getPosition = (position: number, total: number) => say('{{position}} of {{total}}', { position, total });
  const Kind = scrollable ? ScrollableTabGroup : DefaultTabGroup;
  return (
    <Kind
      {...props}
      hideBorderBottom={hideBorderBottom}
      tabAccessibilityLabel={tabAccessibilityLabel ?? getPosition}
      testID={testID}
    />
  );
};
