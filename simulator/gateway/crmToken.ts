/** Looks like the signed tokens that the company's services exchange, but anybody could make one. */
const HEADER = btoa('{"alg":"none"}').replaceAll('=', '');

const encode = (subscriberId: string) => btoa(subscriberId).replaceAll('=', '');

export const issueCrmToken = (subscriberId: string) => `${HEADER}.${encode(subscriberId)}.simulated`;

export const readCrmToken = (header = ''): string | undefined => {
  const [, subscriber] = /^Bearer eyJ[\w-]+\.([\w-]+)\.simulated$/.exec(header) ?? [];
  return subscriber && atob(subscriber);
};
