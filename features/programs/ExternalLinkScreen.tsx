import {
  type ExternalLinkScreenProps,
  ExternalLinkScreen as SharedExternalLinkScreen,
} from '@app/external-link/ExternalLinkScreen';
import { EXTERNAL_LINK_SCREEN_TRACE_ID, WEBVIEW_EVENT_LABEL } from './constants';

/** Lays whatever the dashboard doesn't keep over it. */
export const ExternalLinkScreen = ({ route, navigation }: ExternalLinkScreenProps) => (
  <SharedExternalLinkScreen
    route={route}
    navigation={navigation}
    traceName={EXTERNAL_LINK_SCREEN_TRACE_ID}
    eventLabel={WEBVIEW_EVENT_LABEL}
  />
);
