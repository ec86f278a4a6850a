import { Linking } from 'react-native';
import type { SimulatedHost } from '../host/createHost';

/** The operating system brings a link with the app's own scheme back to the app, whose host forwards it. */
export const openOwnLinks = (host: SimulatedHost) => {
  const openOther = Linking.openURL.bind(Linking);
  Linking.openURL = async (url) => {
    const { brand } = host.state.repositories.appConfig as { brand: string };
    if (url.startsWith(`${brand}://`)) host.emit('executeDeeplink', { url });
    else await openOther(url);
  };
};
