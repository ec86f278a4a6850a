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

/** Milliseconds that a double press takes at most. */
const DOUBLE_PRESS = 800;

let lastOpening: { key: string; since: number; answer: Promise<unknown> } | undefined;

/** Opens a screen of the host's, which answers when the customer has done with it. A double press opens it only once. */
export const openInHost = <Answer = unknown>(name: string, argument?: EventArgument): Promise<Answer> => {
  const key = `${name} ${argument?.payload}`;
  const since = Date.now();
  if (lastOpening?.key === key && since - lastOpening.since < DOUBLE_PRESS) {
    return lastOpening.answer as Promise<Answer>;
  }
  const answer = sendEvent<Answer>(name, argument);
  const opening = { key, since, answer };
  const forget = () => {
    if (lastOpening === opening) lastOpening = undefined;
  };
  answer.then(forget, forget);
  lastOpening = opening;
  return answer;
};

/** For what goes on whether the host listens or not. */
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
