import type { QueryParameters } from './types';

/** The parts are joined as they are, and every address carries its "?". */
export const buildUrl = (baseUrl: string, path: string, query: QueryParameters = {}): string => {
  const parameters = Object.entries(query).flatMap(([name, value]) =>
    value === undefined ? [] : [[name, String(value)]],
  );
  return `${baseUrl}${path}?${new URLSearchParams(parameters)}`;
};
