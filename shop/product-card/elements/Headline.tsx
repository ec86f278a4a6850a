import { Text, type TextType, useFontScale } from '@libs/design-system';

interface Props {
  headline?: string | null;
  type: TextType;
}

export const Headline = ({ headline, type }: Props) => {
  const lines = Math.ceil(useFontScale());
  return headline ? (
    <Text type={type} numberOfLines={lines} ellipsizeMode="tail">
      {headline}
    </Text>
  ) : null;
};
