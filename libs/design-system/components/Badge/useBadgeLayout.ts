import { useFontScale } from '../../accessibility/accessibilityScale';
import { useVantileTheme } from '../../theme/VantileThemeProvider';

export interface BadgeShape {
  size: 'sm' | 'xs';
  stroked: boolean;
}

/** What holds text grows with the system's font size; a dot and an icon stay. */
export const useBadgeLayout = ({ size, stroked }: BadgeShape) => {
  const { borderWidth } = useVantileTheme().components.badge;
  const fontScale = useFontScale();
  const outline = stroked ? 2 * borderWidth.default : 0;
  const base = (size === 'xs' ? 16 : 24) + outline;

  return {
    dot: 8 + outline,
    singleIcon: base + outline,
    textHeight: base * fontScale + outline,
    maxTextWidth: 144 + outline,
  };
};

export type BadgeLayout = ReturnType<typeof useBadgeLayout>;
