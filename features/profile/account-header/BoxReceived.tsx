/*
 * Passes the number of received boxes on as a labelled figure; zero becomes '0'.
 */
import { useT9n } from '@libs/i18n/useT9n';
import { HeaderItem } from './HeaderItem';

export const BoxReceived = ({ boxesReceived }: { boxesReceived: number }) => {
  const { translateRaw } = useT9n();
  return <HeaderItem label={translateRaw('settings.label.boxes', undefined, 'Boxes')} value={String(boxesReceived)} />;
};
