/*
 * Adds the selected look to the styles shared with the action chip.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { type ChipVariant, chipStylesConfig } from '../TagAction/TagAction.styles';

/**
 * Selection changes background and text but sets no border colour. The pressed background's path
 * ends in `press` and the text's in `pressed`, so one state name can't serve both.
 */
export const stylesConfig = ({ variant }: { variant: ChipVariant }) =>
  createStylesConfigFor()({
    ...chipStylesConfig('tagFilter', variant),
    tag_selected: { backgroundColor: `components.tagFilter.color.${variant}.background.selected.default` },
    tag_selectedPressed: { backgroundColor: `components.tagFilter.color.${variant}.background.selected.press` },
    text_selected: { color: `components.tagFilter.color.${variant}.foreground.selected.default` },
    text_selectedPressed: { color: `components.tagFilter.color.${variant}.foreground.selected.pressed` },
  });
