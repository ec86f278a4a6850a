import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  modal: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 'global.spacing.sm2',
    pointerEvents: 'box-none',
  },
  dialog: {
    width: '100%',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    backgroundColor: 'components.dialog.color.background.default',
    borderRadius: 'components.dialog.borderRadius.default',
    shadowColor: 'components.dialog.shadow.default.shadowColor',
    shadowOffset: {
      width: 'components.dialog.shadow.default.shadowOffset.width',
      height: 'components.dialog.shadow.default.shadowOffset.height',
    },
    shadowOpacity: 'components.dialog.shadow.default.shadowOpacity',
    shadowRadius: 'components.dialog.shadow.default.shadowRadius',
    elevation: 'components.dialog.shadow.default.elevation',
    overflow: 'hidden',
  },
  content: { width: '100%', flexGrow: 0, flexShrink: 1 },
  contentContainer: {
    padding: 'components.dialog.spacing.padding',
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  assetContainer: { gap: 'components.dialog.spacing.gap1', alignItems: 'center', justifyContent: 'center' },
  title: {
    color: 'components.dialog.color.foreground.default',
    textAlign: 'center',
    marginBottom: 'components.dialog.spacing.gap2',
  },
  // As wide as the close button, on both sides, so that the title stays in the middle.
  title_besideCloseButton: { paddingHorizontal: 40 },
  description: {
    color: 'components.dialog.color.foreground.default',
    textAlign: 'center',
    marginBottom: 'components.dialog.spacing.gap1',
  },
  buttonContainer: { width: '100%', gap: 'components.dialog.spacing.gap2' },
  closeButtonContainer: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    position: 'absolute',
    alignSelf: 'flex-end',
    zIndex: 999,
    top: 'components.dialog.spacing.padding',
    right: 'components.dialog.spacing.padding',
  },
});
