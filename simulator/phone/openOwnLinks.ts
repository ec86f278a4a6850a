import { Linking } from 'react-native';
import type { SimulatedHost } from '../host/createHost';
import { followOwnLink } from '../host/followOwnLink';

export const openOwnLinks = (host: SimulatedHost) => {
  const openOther = Linking.openURL.bind(Linking);
  Linking.openURL = async (url) => {
    if (!followOwnLink(host, url)) await openOther(url);
  };
};
