/*
 * Draws a small label with text, an icon, both or neither. The content decides the shape, the
 * layout hook supplies the sizes for it, and the two meet in the style list of the inner view. The
 * outer view only takes `containerStyle`, so a wrapper can position the badge without touching its
 * look.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { speakForChildren } from '../../accessibility/speakForChildren';
import type { IconName } from '../../drawings/icons';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { type BadgeVariant, stylesConfig } from './Badge.styles';
import { type BadgeShape, useBadgeLayout } from './useBadgeLayout';

export interface BadgeProps extends Partial<BadgeShape> {
  content?: string;
  /** Drawn at size "sm" only. */
  icon?: IconName;
  variant?: BadgeVariant;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  onLayout?: ViewProps['onLayout'];
}

/**
 * Returns the ending of a `badge_` style key, so the names must match those in the style config.
 * `length` counts UTF-16 units: "3" is a single character, but "12" or an emoji of two units is
 * not.
 */
const getShape = (icon: IconName | undefined, content: string) => {
  if (!icon && !content) return 'dot';
  if (!icon && content.length === 1) return 'singleCharacter';
  return icon && !content ? 'singleIcon' : 'multiCharacter';
};

export const Badge = ({
  content = '',
  icon,
  size = 'sm',
  variant = 'neutral',
  stroked = false,
  style,
  containerStyle,
  testID = 'badge',
  accessible = true,
  accessibilityLabel,
  accessibilityHint,
  onLayout,
}: BadgeProps) => {
  const layout = useBadgeLayout({ size, stroked });
  // The layout is a new object on each render, so its numbers are listed instead; there are always
  // four, which keeps the dependency list at a constant length.
  const styles = useVantileStyles(stylesConfig({ variant, ...layout }), [variant, ...Object.values(layout)]);

  // The caller's `style` comes first and loses to the badge's own entries. `accessible: false` is
  // spread after the speech props in order to override them.
  return (
    <View testID={`${testID}-container`} style={containerStyle}>
      <View
        {...speakForChildren(accessibilityLabel, accessibilityHint)}
        {...(!accessible && { accessible: false, importantForAccessibility: 'no' })}
        testID={testID}
        onLayout={onLayout}
        style={[style, styles.badge, stroked && styles.badge_stroked, styles[`badge_${getShape(icon, content)}`]]}
      >
        {icon && size === 'sm' && (
          <Icon icon={icon} color="components.badge.color.foreground" testID={`${testID}-icon`} />
        )}
        {content !== '' && (
          <Text
            type={`body-${size}-regular`}
            numberOfLines={1}
            accessible={false}
            importantForAccessibility={accessibilityLabel ? 'no' : undefined}
            testID={`${testID}-content`}
            style={styles.text}
          >
            {content}
          </Text>
        )}
      </View>
    </View>
  );
};
