import { resetClock, setClock } from './clock';
import { forgetCustomers } from './customers';
import { addFault, clearFault, clearFaults, type Fault } from './faults';
import { shortenMenus } from './menu/menu';
import { requests } from './requestLog';
import { spans } from './telemetry';

/**
 * How a test in the same process steers the gateway. `match` is the name of a GraphQL operation or the beginning of a
 * path; without a customer key, a fault meets everybody. Browser tests do the same through the paths of
 * simulatorControls.ts.
 */
export const gatewayControls = {
  /** What was asked, oldest first. */
  requests,
  /** What the trace collector received. */
  spans,

  /** Lasts until the function that it gives back is called. */
  fail: (match: string, fault: Fault, customer?: string) => {
    const id = addFault({ match, fault, customer });
    return () => void clearFault(id);
  },
  failOnce: (match: string, status = 500, customer?: string) => void gatewayControls.once(match, { status }, customer),
  /**
   * Does to the next request what the fault says. A held answer waits for the function that is given back: called before
   * the request has come, that withdraws the fault.
   */
  once: (match: string, fault: Fault, customer?: string) => {
    const id = addFault({ match, fault, customer, times: 1 });
    return () => void clearFault(id);
  },
  /** Keeps the next answer back until the function that it gives back is called. */
  hold: (match: string, customer?: string) => gatewayControls.once(match, { hold: true }, customer),

  setClock,
  shortenMenus,
  /** Forgets faults, requests, spans and everything that customers saved. */
  reset: () => {
    clearFaults();
    forgetCustomers();
    resetClock();
    shortenMenus(false);
    requests.length = 0;
    spans.length = 0;
  },
};
