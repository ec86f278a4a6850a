/*
 * Builds the panel's padding from two independent choices, the side of the chevron and whether the
 * section is nested.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

interface Props {
  chevronPlacement: 'left' | 'right';
  nested: boolean;
}

/**
 * The sides swap as a pair: a chevron on the right puts the chevron padding right and the opposite
 * padding left.
 */
export const stylesConfig = ({ chevronPlacement, nested }: Props) => {
  // Lines the content up with the headline's text.
  const chevronSide = nested
    ? 'components.accordion.spacing.panel.nested.paddingChevron'
    : 'components.accordion.spacing.panel.paddingChevron';
  // The padding for the edge without a chevron.
  const oppositeSide = nested
    ? 'components.accordion.spacing.panel.nested.paddingOpposite'
    : 'components.accordion.spacing.panel.paddingOpposite';

  return createStylesConfigFor()({
    panelContainer: {
      paddingLeft: chevronPlacement === 'left' ? chevronSide : oppositeSide,
      paddingRight: chevronPlacement === 'left' ? oppositeSide : chevronSide,
      paddingVertical: nested
        ? 'components.accordion.spacing.panel.nested.paddingVertical'
        : 'components.accordion.spacing.panel.paddingVertical',
    },
  });
};
