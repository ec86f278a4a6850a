import { assertNever } from '@app/typing/assertNever';
import { SustainabilityNudgesFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { SustainabilityGrade } from '@graphql';
import { Tag } from '@libs/design-system';
import type { Translations } from '@libs/i18n/translations';
import { useT9n } from '@libs/i18n/useT9n';

const getLook = (grade: SustainabilityGrade, translateRaw: Translations['translateRaw']) => {
  switch (grade) {
    case SustainabilityGrade.Superstar:
      return {
        letter: 'A',
        label: translateRaw('features.ProductCard.accessibility.climate.superstar'),
        color: 'global.color.mint.700',
        backgroundColor: 'global.color.mint.100',
      } as const;
    case SustainabilityGrade.Good:
      return {
        letter: 'B',
        label: translateRaw('features.ProductCard.accessibility.climate.good'),
        color: 'alias.color.positive.foreground.default',
        backgroundColor: 'global.color.tovalo.accentLimeGreen.100',
      } as const;
    case SustainabilityGrade.Fair:
      return {
        letter: 'C',
        label: translateRaw('features.ProductCard.accessibility.climate.fair'),
        color: 'global.color.lemon.800',
        backgroundColor: 'global.color.lemon.100',
      } as const;
    default:
      return assertNever(grade);
  }
};

interface Props {
  sustainabilityGrade?: SustainabilityGrade | null;
}

/** How kind a product is to the climate, from A to C. */
export const SustainabilityTag = ({ sustainabilityGrade }: Props) => {
  const { translateRaw } = useT9n('features.ProductCard');
  const isEnabled = useFeatureIsEnabled(SustainabilityNudgesFeatureFlagKeys.SUSTAINABILITY_TAG);
  const look = isEnabled && sustainabilityGrade ? getLook(sustainabilityGrade, translateRaw) : undefined;
  if (!look) return null;

  const { letter, label, ...colors } = look;
  return (
    <Tag
      {...colors}
      type="static"
      variant="primary"
      size="sm"
      radius="rectangular"
      leadingIcon="WorldFilled16"
      accessibilityLabel={label}
    >
      {letter}
    </Tag>
  );
};
