/*
 * Builds the style table for an accordion's headline row; nesting changes only the horizontal
 * padding and the gap between chevron and text.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

/**
 * A function rather than a constant, so a component that memoises the result must name `nested` as
 * a dependency. The pressed entry holds just a background and has to be laid over the container's
 * style.
 */
export const stylesConfig = ({ nested }: { nested: boolean }) =>
  createStylesConfigFor()({
    headlineContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: 'components.accordion.spacing.header.padding',
      paddingHorizontal: nested
        ? 'components.accordion.spacing.header.nested.padding'
        : 'components.accordion.spacing.header.padding',
      gap: nested ? 'components.accordion.spacing.header.nested.gap' : 'components.accordion.spacing.header.gap',
      minHeight: 48,
    },
    headlineContainer_pressed: { backgroundColor: 'components.accordion.color.background.pressed' },
    headlineTextContainer: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 'components.accordion.spacing.header.gap',
    },
    headlineText: { flexShrink: 1 },
  });
