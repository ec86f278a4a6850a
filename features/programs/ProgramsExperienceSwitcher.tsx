import { useT9n } from '@libs/i18n/useT9n';
import { TopBar } from '../sister-brand/TopBar';

interface Props {
  activeTabIndex: number;
  setActiveTabIndex: (index: number) => void;
}

/** For customers who have both a programme and the sister brand's supplements. */
export const ProgramsExperienceSwitcher = (tab: Props) => {
  const { translateRaw } = useT9n('rte-korvaneform');
  const tabs = [{ title: translateRaw('Meals') }, { title: translateRaw('Supplements') }];
  return <TopBar tabs={tabs} {...tab} />;
};
