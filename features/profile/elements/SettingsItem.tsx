import { createStylesConfig, Icon, type IconName, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, View } from 'react-native';

// What an icon and a longer word need at normal text size. Where less is left, the trailing item takes a row of its own.
const TITLE_WIDTH = 100;

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end' },
  pressable: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.sm1',
    minHeight: 48,
    paddingHorizontal: 'global.spacing.xs',
    paddingVertical: 'global.spacing.sm1',
    borderRadius: 'global.borderRadius.md',
  },
  pressed: { backgroundColor: 'alias.color.neutral.background.lightest' },
  // A long word breaks in browsers, too, before it would run under the trailing item.
  content: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xs' },
  title: { flexShrink: 1, minWidth: 0 },
  trailingItem: { marginRight: 'global.spacing.xs' },
});

interface Props extends Omit<PressableProps, 'children' | 'style'> {
  leadingIcon?: IconName;
  title: string;
  /** Stands right after the title, such as a badge. */
  label?: ReactNode;
  /** Stands in place of the chevron, beside the pressable part of the row: a button here is pressed by itself. */
  trailingItem?: ReactNode;
}

/** A row that leads somewhere. */
export const SettingsItem = ({ leadingIcon, title, label, trailingItem, ...pressable }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const flexBasis = TITLE_WIDTH * useFontScale();

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        {...pressable}
        style={({ pressed }) => [styles.pressable, { flexBasis }, pressed && styles.pressed]}
      >
        {leadingIcon && <Icon icon={leadingIcon} altText={title} color="alias.color.neutral.foreground.default" />}
        <View style={styles.content}>
          <Text style={styles.title}>{title}</Text>
          {label}
        </View>
        {trailingItem === undefined && <Icon icon="ChevronRightOutline24" />}
      </Pressable>
      {trailingItem !== undefined && <View style={styles.trailingItem}>{trailingItem}</View>}
    </View>
  );
};
