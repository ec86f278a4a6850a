import type { HostModules } from '@bridge/hostContract';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { SimulatedHost } from './createHost';
import { createModules } from './createModules';

/** Must run before the layer loads, which reads the host's storage while it does. */
export const installHost = (host: SimulatedHost) => {
  host.deliver = (event, argument) => void DeviceEventEmitter.emit(event, argument);
  Object.assign(NativeModules, createModules(host));
};

/** An older host lacks some modules. */
export const removeHostModule = (name: keyof HostModules) => {
  delete NativeModules[name];
};
