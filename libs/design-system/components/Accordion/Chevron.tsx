/*
 * Draws the chevron of a section and turns it with an animation when `expanded` changes. Size and
 * background follow from the variant and the depth, while the icon's colour differs only for the
 * filled variant.
 */
import { memo } from 'react';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { type ChevronVariant, stylesConfig } from './Chevron.styles';

interface Props {
  chevronVariant?: ChevronVariant;
  expanded?: boolean;
  depth?: number;
  testID?: string;
}

/** Points down while the section is closed and turns up as it opens. */
export const Chevron = memo(
  ({ chevronVariant = 'default', expanded = false, depth = 1, testID = 'chevron' }: Props) => {
    const nested = depth > 1;
    // The styles are built anew on each render, so the list names the values they depend on.
    const styles = useVantileStyles(stylesConfig({ chevronVariant, nested }), [chevronVariant, nested]);
    // A press during the turn sends the angle back from where it stands, not from 0 or 180.
    const angle = useDerivedValue(() => withTiming(expanded ? 180 : 0), [expanded]);
    const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

    return (
      <Animated.View testID={`${testID}-container`} aria-hidden style={[styles.chevronContainer, turn]}>
        <Icon
          icon="ChevronDownOutline16"
          color={
            chevronVariant === 'filled'
              ? 'components.accordion.color.icon.filled.default'
              : 'components.accordion.color.icon.default'
          }
          testID={testID}
        />
      </Animated.View>
    );
  },
);
