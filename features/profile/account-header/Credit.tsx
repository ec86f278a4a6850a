import { useT9n } from '@libs/i18n/useT9n';
import { HeaderItem } from './HeaderItem';

interface Props {
  credit: string;
  /** Refers to the notice below the header. */
  showIndicator?: boolean;
}

export const Credit = ({ credit, showIndicator = false }: Props) => {
  const { translateRaw } = useT9n();
  const label = translateRaw('settings.label.credits', undefined, 'Credits');
  return showIndicator ? (
    <HeaderItem label={`${label}*`} value={credit} accessibilityLabel={`${label}* ${credit}`} />
  ) : (
    <HeaderItem label={label} value={credit} />
  );
};
