import { useT9n } from '@libs/i18n/useT9n';

export interface Duration {
  hours?: number | null;
  minutes?: number | null;
  seconds?: number | null;
}

/** Writes a duration as "1 h 5 min". */
export const useDuration = () => {
  const { translateRaw } = useT9n('recipe-detail');

  return ({ hours, minutes }: Duration): string =>
    [
      hours ? `${hours} ${translateRaw('recipe-detail.preparation-time.hours')}` : '',
      minutes ? `${minutes} ${translateRaw('recipe-detail.preparation-time.minutes')}` : '',
    ]
      .filter(Boolean)
      .join(' ');
};
