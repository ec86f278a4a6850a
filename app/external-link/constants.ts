export const EXTERNAL_LINK_SCREEN_TRACE_ID = 'qlmb_home_external_link_screen';
export const EXTERNAL_LINK_VIEW_TRACE_ID = 'external_link_view_feature';

export const TEST_IDS = { CONTAINER: 'externalLinkView', CLOSE_BUTTON: 'closeExternalLinkView' } as const;
