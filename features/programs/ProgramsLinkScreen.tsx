import { ExternalLinkScreen, type ExternalLinkScreenProps } from '@app/external-link/ExternalLinkScreen';
import { EXTERNAL_LINK_SCREEN_TRACE_ID, WEBVIEW_EVENT_LABEL } from './constants';

/** Lays whatever the dashboard doesn't keep over it. */
export const ProgramsLinkScreen = ({ route, navigation }: ExternalLinkScreenProps) => (
  <ExternalLinkScreen
    route={route}
    navigation={navigation}
    traceName={EXTERNAL_LINK_SCREEN_TRACE_ID}
    eventLabel={WEBVIEW_EVENT_LABEL}
  />
);
