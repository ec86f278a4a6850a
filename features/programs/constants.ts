/**
 * Keeps in one place the trace names, test IDs and analytics texts of the programme's screens; the
 * tests read some of them too.
 */
export const PROGRAMS_HOME_TRACE_ID = 'qlmb_programs_programs_home';
export const EXTERNAL_LINK_SCREEN_TRACE_ID = 'qlmb_programs_external_link_screen';

export const WEBVIEW_CONTAINER_TEST_ID = 'programsHomeScreen';
export const SPINNER_TEST_ID = 'spinner-programs-webview-loading';
export const WEBVIEW_TEST_ID = 'programs-webview';

export const WEBVIEW_EVENT_LABEL = 'QLMB | Programs | Webview Screen';
export const SCREEN_NAME = 'Programs home Screen';
