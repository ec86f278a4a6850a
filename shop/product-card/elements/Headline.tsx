import { Text, type TextType } from '@libs/design-system';

interface Props {
  headline?: string | null;
  type: TextType;
}

export const Headline = ({ headline, type }: Props) =>
  headline ? (
    <Text type={type} numberOfLines={1} ellipsizeMode="tail">
      {headline}
    </Text>
  ) : null;
