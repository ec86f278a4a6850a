/*
 * Builds the styles of the dropdown's field for one state and one background colour. The state
 * becomes a prefix within the colour tokens, and the background is used twice: for the field and
 * for the styles of its floating label. Variants for the open and the disabled field hold just
 * what differs from the base style, so they must be applied after it.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { type FieldState, getStatePrefix } from '../TextField/FieldState';
import { createLabelStyles } from '../TextField/FloatingLabel';
import type { FieldColor } from '../TextField/TextField.styles';

interface Props {
  state: FieldState;
  backgroundColor: FieldColor;
}

export const stylesConfig = ({ state, backgroundColor }: Props) => {
  // The prefix is joined directly to "default" or "focused", so the result must be the path of an
  // existing token in each state.
  const inState = getStatePrefix(state);

  // The label's second offset is a function because it is worked out from two theme values: a
  // container padding of 16 and an `xxs` of 4 would give 12. `valueContainer` ignores pointer
  // events, so a press on the text input reaches the trigger around it instead.
  return createStylesConfigFor()({
    container: { width: '100%', gap: 'components.dropdown.spacing.container.paddingBottom' },
    dropdownContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      borderColor: `components.dropdown.color.border.${inState}default`,
      borderRadius: 'components.dropdown.borderRadius.default',
      borderWidth: 'components.dropdown.borderWidth.default',
      gap: 'components.dropdown.spacing.container.contentGap',
      paddingHorizontal: 'components.dropdown.spacing.container.padding',
      backgroundColor,
    },
    dropdownContainer_isVisible: {
      borderColor: `components.dropdown.color.border.${inState}focused`,
      borderWidth: 'components.dropdown.borderWidth.focused',
    },
    dropdownContainer_disabled: { borderColor: 'components.dropdown.color.border.disabled' },
    ...createLabelStyles(
      'components.dropdown.spacing.container.padding',
      ({ components, global }) => components.dropdown.spacing.container.padding - global.spacing.xxs,
      backgroundColor,
    ),
    valueContainer: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 'components.dropdown.spacing.item.gapX',
      pointerEvents: 'none',
    },
    textInput: {
      flex: 1,
      // Browsers give a text input a width of its own below which it would not shrink.
      minWidth: 0,
      color: 'components.dropdown.color.foreground.default',
      fontFamily: 'global.fontFamily.bodyRegular',
      fontSize: 'global.fontSize.body.bodyM',
      paddingVertical: 'components.dropdown.spacing.container.padding',
      margin: 'global.spacing.none',
      borderWidth: 'global.borderWidth.none',
    },
    textInput_disabled: { color: 'components.dropdown.color.foreground.disabled' },
    hintNegativeText: { color: `components.dropdown.color.foreground.${inState}default` },
    text_disabled: { color: 'components.dropdown.color.foreground.disabled' },
  });
};
