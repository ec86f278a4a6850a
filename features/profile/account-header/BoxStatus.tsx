/*
 * Shows one count under one of two labels, depending on the state, or nothing if the state is
 * empty.
 */
import { useT9n } from '@libs/i18n/useT9n';
import { HeaderItem } from './HeaderItem';
import { BoxStreakOrFreebiesState } from './useBoxStatus';

interface Props {
  boxStreakOrFreebiesState: BoxStreakOrFreebiesState;
  count: number;
}

export const BoxStatus = ({ boxStreakOrFreebiesState, count }: Props) => {
  const { translateRaw } = useT9n();
  if (boxStreakOrFreebiesState === BoxStreakOrFreebiesState.EMPTY) return null;

  // Only the box streak is checked by name; a state added later would be labelled as freebies.
  const label =
    boxStreakOrFreebiesState === BoxStreakOrFreebiesState.BOX_STREAK
      ? translateRaw('settings.label.boxStreak', undefined, 'Box streak')
      : translateRaw('settings.label.freebies', undefined, 'Freebies');
  return <HeaderItem label={label} value={String(count)} />;
};
