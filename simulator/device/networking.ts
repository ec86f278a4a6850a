/*
 * Answers React Native's native networking calls from the gateway. Both forms of `sendRequest`
 * lead to `send`, which holds the phone's time until the gateway has answered, and then sets a
 * timer for the delay. Its task emits response, data and completion, in that order. Bodies that
 * are asked for as blobs go into `blobs` under the request's id, where `readAsText` finds them.
 */
import { gateway } from '../gateway/gateway';
import type { Clock } from './clock';
import type { Platform } from './models';

/**
 * Hides the global `Request` as a type only: `new Request` below still makes the platform's own.
 */
interface Request {
  method: string;
  url: string;
  headers: [string, string][] | Record<string, string>;
  data?: { string?: string };
  responseType: string;
}

interface Options {
  clock: Clock;
  platform: Platform;
  /** Milliseconds that each answer is on its way. */
  delay: number;
  emit: (event: string, argument: unknown[]) => void;
}

/** React Native's network. Everything goes to the stand-in gateway, whatever the address. */
export const createNetworking = ({ platform, clock, delay, emit }: Options) => {
  const blobs = new Map<string, string>();
  const slowed = new Map<string, number>();
  let count = 0;

  // An operation's own delay goes before that of its path, and the general one comes last: with
  // 'GetCart' at 3000 and '/graphql' at 1000, a GetCart query takes 3000.
  const getDelay = ({ url, data }: Request) => {
    const operation = /"operationName":"(\w+)"/.exec(data?.string ?? '')?.[1] ?? '';
    return slowed.get(operation) ?? slowed.get(new URL(url).pathname) ?? delay;
  };

  const ask = async ({ method, url, headers, data }: Request) => {
    const response = await gateway(new Request(url, { method, headers: headers as HeadersInit, body: data?.string }));
    return { status: response.status, headers: Object.fromEntries(response.headers), text: await response.text() };
  };

  const send = async (id: number, request: Request) => {
    // A failure becomes a string, which is how the task below tells it from an answer. The delay
    // is looked up after this wait, so a change made meanwhile still counts.
    const answer = await clock.waitFor(ask(request)).catch(String);
    clock.add(() => {
      if (typeof answer === 'string') return emit('didCompleteNetworkResponse', [id, answer, false]);
      const { status, headers, text } = answer;
      const isBlob = request.responseType === 'blob';
      emit('didReceiveNetworkResponse', [id, status, headers, request.url]);
      // Stored before the data event, whose listener may read the blob straight away.
      if (isBlob) blobs.set(String(id), text);
      const blob = { blobId: String(id), offset: 0, size: text.length, type: 'application/json', name: '' };
      emit('didReceiveNetworkData', [id, isBlob ? blob : text]);
      emit('didCompleteNetworkResponse', [id, '', false]);
    }, getDelay(request));
  };

  const modules = {
    Networking: {
      sendRequest:
        platform === 'ios'
          ? (request: Request, tellNumber: (id: number) => void) => {
              // On iOS the native side numbers the requests and tells JavaScript, which needs the
              // number to match later events. On Android JavaScript brings its own id.
              count += 1;
              tellNumber(count);
              void send(count, request);
            }
          : (
              method: string,
              url: string,
              id: number,
              headers: [string, string][],
              data: Request['data'],
              responseType: string,
            ) => void send(id, { method, url, headers, data, responseType }),
    },
    FileReaderModule: { readAsText: async ({ blobId }: { blobId: string }) => blobs.get(blobId) },
  };
  /** The host asks the same gateway by itself. */
  const fetch = (url: string, request: RequestInit) => clock.waitFor(gateway(new Request(url, request)));

  return { modules, slowed, fetch };
};
