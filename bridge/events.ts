import { DeviceEventEmitter } from 'react-native';
import type { EventArgument, HostEvents } from './hostContract';
import { hostModule } from './hostModule';

export interface Subscription {
  remove: () => void;
}

/** Sends a named event to the host and settles with its answer; rejects when the host or its module fails. */
export const sendEvent = async <Answer = unknown>(name: string, argument?: EventArgument): Promise<Answer> =>
  // Android refuses a call that leaves out one of a native method's parameters.
  (await hostModule('SharedModulesBridge').sendEvent(name, argument)) as Answer;

/** Sends an event whose answer nobody needs: if it fails, nothing changes. */
export const tellHost = (name: string, argument?: EventArgument): void =>
  void sendEvent(name, argument).catch(() => undefined);

/** Most requests carry their own argument as JSON text in a single property. */
export const withPayload = (argument: unknown): EventArgument => ({ payload: JSON.stringify(argument) });

export const SharedModulesEventEmitter = {
  addListener: <Name extends keyof HostEvents>(
    name: Name,
    callback: (argument: HostEvents[Name]) => void,
  ): Subscription => DeviceEventEmitter.addListener(name, callback),
  removeAllListeners: (name: keyof HostEvents): void => DeviceEventEmitter.removeAllListeners(name),
};
