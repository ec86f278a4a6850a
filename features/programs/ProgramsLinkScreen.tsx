import { ExternalLinkScreen, type ExternalLinkScreenProps } from '@app/external-link/ExternalLinkScreen';
import { EXTERNAL_LINK_SCREEN_TRACE_ID, WEBVIEW_EVENT_LABEL } from './constants';

/** Opens over the dashboard for pages that don't belong to the programme. */
export const ProgramsLinkScreen = ({ route, navigation }: ExternalLinkScreenProps) => (
  <ExternalLinkScreen
    route={route}
    navigation={navigation}
    traceName={EXTERNAL_LINK_SCREEN_TRACE_ID}
    eventLabel={WEBVIEW_EVENT_LABEL}
  />
);
