import type { IncomingMessage, ServerResponse } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { DroppedConnection } from '../gateway/faults';
import { gateway, isGatewayPath } from '../gateway/gateway';

const answer = getRequestListener(async (request, { incoming }) => {
  try {
    return await gateway(request);
  } catch (error) {
    if (!(error instanceof DroppedConnection)) throw error;
    incoming.destroy();
    return RESPONSE_ALREADY_SENT;
  }
});

/** Connect-style: answers what belongs to the gateway and leaves pages and bundles to the next one. */
export const gatewayMiddleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => {
  const path = (request.url ?? '/').split('?', 1)[0] ?? '/';
  // Metro serves the simulator's own modules below the same folder name.
  if (isGatewayPath(path) && !/\.(bundle|map)$/.test(path)) void answer(request, response);
  else next();
};
