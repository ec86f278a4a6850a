import type { AppConfig } from '@bridge/repositories/appConfig';
import { settings } from '@bridge/settings';
import { preloadTranslations } from '@libs/i18n/readTranslationFile';
import { imageService } from '@shop/pictures-and-prices/image/mediaRoots';
import { AppRegistry, DeviceEventEmitter, Linking, NativeModules } from 'react-native';
import { supplyFonts } from '../fonts/supplyFonts';
import { setTextSize } from '../fonts/textSize';
import type { HostOptions } from '../host/createHost';
import { followOwnLink } from '../host/followOwnLink';
import { installHost } from '../host/modules';
import { createPhoneHost } from './createPhoneHost';
import { drawEdges } from './drawEdges';
import { readKept } from './kept';
import { readParameters } from './parameters';
import { getRootProps, rootOpenings } from './rootOpenings';

const { root, props, testName, edges, textSize, ...given } = readParameters(location.search);
const container = document.getElementById('root') as HTMLElement;

const loadTexts = ({ brand, locale }: Pick<AppConfig, 'brand' | 'locale'>) => preloadTranslations(brand, locale);

/** The browser's toolkit hands the mounted root over, and has no other way to take it away. */
let mounted: { unmount: () => void } | undefined;

const options: HostOptions = {
  ...given,
  baseUrl: location.origin,
  storage: localStorage,
  beforeConfig: loadTexts,
  restart: () => location.reload(),
  unmount: () => mounted?.unmount(),
};
const host = createPhoneHost(options, readKept('content'));
Object.assign(host.flags, readKept('flags'));
Object.assign(host.chosenAnswers, readKept('answers'));
installHost(host);
imageService.address = location.origin;
supplyFonts();
if (textSize) setTextSize(Number(textSize));
drawEdges(edges);
if (testName) NativeModules.LaunchArguments = { value: { isE2ETesting: 'true', testName } };

// Traces go to the production gateway whatever the host says, and some events to the CRM vendor; here, one stand-in plays both.
const outside = [settings.gateway, settings.crmApiHost];
const toStandIn = (address: string) =>
  outside.reduce((result, origin) => result.replace(origin, location.origin), address);
const send = window.fetch;
window.fetch = (input, init) => send(typeof input === 'string' ? toStandIn(input) : input, init);

const openOther = Linking.openURL.bind(Linking);
Linking.openURL = async (url) => {
  if (!followOwnLink(host, url)) await openOther(url);
};

export type PhoneSimulator = typeof host & { roots: readonly string[] };

declare global {
  interface Window {
    /** For the page beside the phone, for browser tests, and for a developer's console. */
    simulator?: PhoneSimulator;
  }
}

/** An event is lost while nobody listens, and a mounted root doesn't say from when on it does. */
const emitOnceHeard = (event: NonNullable<(typeof rootOpenings)[string]['event']>) => {
  if (DeviceEventEmitter.listenerCount(event) > 0) host.emit(event);
  else setTimeout(emitOnceHeard, 100, event);
};

const start = async () => {
  const config = host.state.repositories.appConfig as AppConfig;
  await Promise.all([loadTexts(config), import('./layer')]);
  window.simulator = Object.assign(host, { roots: AppRegistry.getAppKeys() });
  const initialProps = { ...getRootProps(root, config.brand), ...props };
  const parameters = { rootTag: container as never, initialProps };
  mounted = AppRegistry.runApplication(root, parameters) as unknown as typeof mounted;
  const event = rootOpenings[root]?.event;
  if (event) emitOnceHeard(event);
  if (window.parent !== window) window.parent.postMessage('phone started', location.origin);
};

void start();
