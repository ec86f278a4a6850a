import { DeviceEventEmitter } from 'react-native';
import type { EventArgument, HostEvents } from './hostContract';
import { hostModule } from './hostModule';

export interface Subscription {
  remove: () => void;
}

/** Sends a named event to the host and settles with its answer; rejects when the host or its module fails. */
export const sendEvent = async <Answer = unknown>(name: string, argument?: EventArgument): Promise<Answer> => {
  const bridge = hostModule('SharedModulesBridge');
  return (await (argument === undefined ? bridge.sendEvent(name) : bridge.sendEvent(name, argument))) as Answer;
};

/** Most requests carry their own argument as JSON text in a single property. */
export const withPayload = (argument: unknown): EventArgument => ({ payload: JSON.stringify(argument) });

export const SharedModulesEventEmitter = {
  addListener: <Name extends keyof HostEvents>(
    name: Name,
    callback: (argument: HostEvents[Name]) => void,
  ): Subscription => DeviceEventEmitter.addListener(name, callback),
  removeAllListeners: (name: keyof HostEvents): void => DeviceEventEmitter.removeAllListeners(name),
};
