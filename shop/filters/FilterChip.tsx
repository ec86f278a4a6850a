import { TagFilter } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { FadeInWrapper } from './FadeInWrapper';
import type { FilterItem } from './FilterItem';

interface Props {
  filter: FilterItem;
  isSelected: boolean;
  onPress: () => void;
}

export const FilterChip = ({ filter: { type, option, title }, isSelected, onPress }: Props) => {
  const { translateRaw } = useT9n('store');
  const isAllergen = type === 'exclude-allergens';

  return (
    <FadeInWrapper>
      <TagFilter
        testID={`tag-${option}`}
        selected={isSelected}
        trailingIcon={isSelected ? 'CloseOutline16' : undefined}
        onPress={onPress}
      >
        {isAllergen ? translateRaw('store.filtering.avoid.label', { label: title }) : title}
      </TagFilter>
    </FadeInWrapper>
  );
};
