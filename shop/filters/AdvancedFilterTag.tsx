import { TagAction, Tooltip } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';

interface Props {
  /** Without it, the tag is disabled, and a press explains that there are no further filters. */
  onPress?: () => void;
  accessibilityLabel?: string;
}

/** Opens the drawer with all filters. */
export const AdvancedFilterTag = ({ onPress, accessibilityLabel }: Props) => {
  const { translateRaw } = useT9n('store');
  const label = accessibilityLabel ?? translateRaw('store.filtering.advanced-filter.accessibility-label');
  const tag = (
    <TagAction
      testID="advanced-filter-tag"
      iconOnly={onPress ? 'SortFilled16' : 'FilterOutline16'}
      disabled={!onPress}
      onPress={onPress}
      accessibilityLabel={label}
    />
  );
  if (onPress) return tag;
  return (
    <Tooltip
      variant="dark"
      triggerAlignment="start"
      content={translateRaw('store.filtering.no-filters-available.message')}
      trigger={tag}
      triggerAccessibilityLabel={label}
    />
  );
};
