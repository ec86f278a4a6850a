/*
 * Builds the styles of the nudge's card, its header and its buttons for one of two layouts. The
 * horizontal layout puts the asset beside left-aligned texts; the other stacks and centres them.
 * Sizes and colours mostly come from tokens, with a few fixed numbers that depend on each other.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

/**
 * Shared by the card and its header. The header thus spans the card's full width despite the
 * card's padding, and brings the same horizontal padding itself.
 */
const WIDTH = 288;

/**
 * In the horizontal layout the texts keep a right margin of 40, the width of the close button,
 * which floats over the card and takes no room in the row. Of the 288, at most 248 are left before
 * padding, asset and gap are taken off. Change the two 40s together.
 */
export const stylesConfig = ({ isHorizontal }: { isHorizontal: boolean }) =>
  createStylesConfigFor()({
    triggerContainer: { alignSelf: 'baseline' },
    contentContainer: {
      width: WIDTH,
      borderRadius: 'components.nudge.borderRadius.default',
      backgroundColor: 'components.nudge.color.background',
      paddingHorizontal: 'components.nudge.spacing.mobile.paddingHorizontal',
      paddingVertical: 'components.nudge.spacing.mobile.paddingVertical',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 'components.nudge.spacing.mobile.gapHeaderToCta',
      shadowColor: 'components.nudge.shadow.default.shadowColor',
      shadowOffset: {
        width: 'components.nudge.shadow.default.shadowOffset.width',
        height: 'components.nudge.shadow.default.shadowOffset.height',
      },
      shadowOpacity: 'components.nudge.shadow.default.shadowOpacity',
      shadowRadius: 'components.nudge.shadow.default.shadowRadius',
      elevation: 'components.nudge.shadow.default.elevation',
    },
    headerContainer: {
      flexDirection: isHorizontal ? 'row' : 'column',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 'components.nudge.spacing.mobile.paddingHorizontal',
      gap: 'components.nudge.spacing.mobile.gapAssetToContent',
      width: WIDTH,
    },
    header: {
      flex: 1,
      alignItems: isHorizontal ? 'flex-start' : 'center',
      gap: 'components.nudge.spacing.mobile.gapTextStack',
      marginRight: isHorizontal ? 40 : 0,
    },
    text: { color: 'components.nudge.color.foreground', textAlign: isHorizontal ? 'left' : 'center' },
    buttonContainer: { flexDirection: 'row', gap: 'components.nudge.spacing.mobile.gapInlineCta' },
    closeButtonContainer: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      position: 'absolute',
      zIndex: 999,
      top: 'components.nudge.spacing.mobile.paddingClosebuttonTop',
      right: 'components.nudge.spacing.mobile.paddingClosebuttonRight',
    },
  });
