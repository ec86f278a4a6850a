/*
 * Lays out content and calls to action side by side. The content takes the free width; the other
 * column sits at the top beside a tag and is centred without one.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

export const stylesConfig = ({ hasTag }: { hasTag: boolean }) =>
  createStylesConfigFor()({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 'global.spacing.xs',
      paddingHorizontal: 'global.spacing.sm2',
      paddingVertical: 'global.spacing.sm1',
    },
    contentContainer: { flex: 1, flexDirection: 'row', gap: 'global.spacing.xs' },
    textContainer: { flex: 1 },
    ctaContainer: {
      alignSelf: hasTag ? 'flex-start' : 'center',
      justifyContent: 'center',
      gap: 'global.spacing.xxs',
    },
  });
