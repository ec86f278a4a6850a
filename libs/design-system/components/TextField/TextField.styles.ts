/*
 * Builds the styles of input field and text area from one set of token paths, chosen by `tokens`
 * and by what the check of the input found. The label's slots come from `createLabelStyles` and
 * must line up with the text input's.
 */
import { createStylesConfigFor, type StyleConfig } from '../../theme/stylesConfig';
import type { VantileTheme } from '../../theme/VantileTheme';
import { type FieldState, getStatePrefix } from './FieldState';
import { createLabelStyles } from './FloatingLabel';

/**
 * Just the string forms, which compare by value in the dependency list of the styles.
 */
export type FieldColor = Extract<StyleConfig['backgroundColor'], string>;

interface Props {
  tokens: 'inputField' | 'textArea';
  state: FieldState;
  backgroundColor: FieldColor;
  /**
   * Whether there is an icon is enough: it moves the resting label, not the frame.
   */
  hasLeadingIcon: boolean;
  /** The text input's; one line of text by default. */
  height?: number;
}

/** How far a leading icon pushes the text in. */
export const getLeadingIconRoom = ({ components }: VantileTheme) => 24 + components.inputField.spacing.gapX;

export const stylesConfig = ({ tokens, state, backgroundColor, hasLeadingIcon, height }: Props) => {
  // Ends in a dot or is empty: `negative` gives `border.negative.default`, the default state
  // `border.default`. Disabled and read-only borders leave it out and look the same in every
  // state.
  const inState = getStatePrefix(state);
  const padding = `components.${tokens}.spacing.padding` as const;

  // The label has a horizontal padding of `xxs`, so its left edge is moved back by that much to
  // put its first letter above that of the input. Say padding is 16, the icon's room 32 and `xxs`
  // 4: the label starts at 16 + 32 - 4 = 44 and its text at 48, where the input's text starts,
  // too.
  return createStylesConfigFor()({
    container: { width: '100%', gap: `components.${tokens}.spacing.gapY` },
    textInputContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      borderColor: `components.${tokens}.color.border.${inState}default`,
      borderRadius: `components.${tokens}.borderRadius.default`,
      borderWidth: `components.${tokens}.borderWidth.default`,
      gap: tokens === 'inputField' ? 'components.inputField.spacing.gapX' : undefined,
      paddingHorizontal: padding,
      backgroundColor,
    },
    textInputContainer_focused: {
      borderColor: `components.${tokens}.color.border.${inState}focused`,
      borderWidth: `components.${tokens}.borderWidth.focused`,
    },
    textInputContainer_disabled: { borderColor: `components.${tokens}.color.border.disabled` },
    textInputContainer_readOnly: { borderColor: `components.${tokens}.color.border.readOnly` },
    ...createLabelStyles(
      padding,
      (theme) =>
        theme.components[tokens].spacing.padding +
        (hasLeadingIcon ? getLeadingIconRoom(theme) : 0) -
        theme.global.spacing.xxs,
      backgroundColor,
    ),
    hiddenAccessibleText: { position: 'absolute', opacity: 'global.opacity.0' },
    textInput: {
      flex: 1,
      // Browsers give a text input a width of its own below which it would not shrink, and a ring in focus.
      minWidth: 0,
      outlineStyle: 'solid',
      outlineWidth: 0,
      height,
      color: `components.${tokens}.color.text.default`,
      fontFamily: 'global.fontFamily.bodyRegular',
      fontSize: 'global.fontSize.body.bodyM',
      paddingVertical: padding,
      margin: 'global.spacing.none',
      borderWidth: 'global.borderWidth.none',
    },
    textInput_disabled: { color: `components.${tokens}.color.text.disabled` },
    textInput_readOnly: { color: `components.${tokens}.color.text.readOnly` },
    textContainer: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      justifyContent: 'space-between',
      gap: 'global.spacing.sm2',
    },
    hintNegativeText: { flexShrink: 1, color: `components.${tokens}.color.hint.${inState}default` },
    validationText: { flexShrink: 0, marginLeft: 'auto', textAlign: 'right' },
    text_disabled: { color: `components.${tokens}.color.hint.disabled` },
    text_readOnly: { color: `components.${tokens}.color.hint.readOnly` },
  });
};
