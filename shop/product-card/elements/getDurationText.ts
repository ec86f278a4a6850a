import type { Translations } from '@libs/i18n/translations';
import type { Duration } from '../getShoppableProductQuickInfo';

/** "45 min", "1h 30min" or "2h"; empty for less than a minute. */
export const getDurationText = ({ hours, minutes }: Duration, { translateRaw }: Translations): string => {
  const hour = hours ? `${hours}${translateRaw('features.ProductCard.preparation-time.hours')}` : '';
  const unit = minutes ? translateRaw('features.ProductCard.preparation-time.minutes') : '';
  if (!unit) return hour;
  return hour ? `${hour} ${minutes}${unit}` : `${minutes} ${unit}`;
};
