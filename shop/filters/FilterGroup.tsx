import { TagFilter, Text, useVantileStyles } from '@libs/design-system';
import { LayoutAnimation, View } from 'react-native';
import type { FilterSelection, StoreFilter } from '../storefront/StoreFilter';
import { FadeInWrapper } from './FadeInWrapper';
import { stylesConfig } from './FiltersModal.styles';

interface Props {
  filter: StoreFilter;
  selection: readonly FilterSelection[];
  /** Gets the option's key and its place in the group. */
  onToggle: (option: string, wasSelected: boolean, index: number) => void;
}

/** One group of the drawer with all its options. */
export const FilterGroup = ({ filter: { title, type, options }, selection, onToggle }: Props) => {
  const styles = useVantileStyles(stylesConfig);

  const toggle = (option: string, wasSelected: boolean, index: number) => {
    onToggle(option, wasSelected, index);
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  };

  return (
    <>
      <Text type="headline-sm">{title}</Text>
      <View style={styles.options}>
        {options.map((option, index) => {
          const isSelected = selection.some(({ typeId, optionId }) => typeId === type && optionId === option.type);
          return (
            <FadeInWrapper key={option.type}>
              <TagFilter selected={isSelected} onPress={() => toggle(option.type, isSelected, index)}>
                {option.title}
              </TagFilter>
            </FadeInWrapper>
          );
        })}
      </View>
    </>
  );
};
