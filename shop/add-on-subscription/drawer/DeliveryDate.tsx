import { Text, type TextType } from '@libs/design-system';
import { DATE_FORMATS, useFormatDate } from '@libs/i18n/useFormatDate';

interface Props {
  date?: string | null;
  type: TextType;
}

/** Stands in the middle of a text. */
export const DeliveryDate = ({ date, type }: Props) => {
  const formatDate = useFormatDate();
  return <Text type={type}>{formatDate(date, DATE_FORMATS.LONG)}</Text>;
};
