/*
 * Lets a client steer the simulator over HTTP: set and clear faults, read the request log, move
 * the clock, change deliveries and reset it all. The JSON bodies of the PUT routes pass through
 * one check of field names and kinds before they touch any state. Handlers report bad input by
 * throwing, and the error handler at the end turns that into a 400 with the message. The state
 * itself lives in the imported modules, which the routes only call.
 */
import { Hono } from 'hono';
import { getCastMember } from '../cast';
import { now, setClock } from './clock';
import { gatewayControls } from './controls';
import { getCustomer } from './customers';
import { changeDelivery, type DeliveryState, deliveryStates } from './deliveries';
import { addFault, clearFault, clearFaults, type Fault, listFaults } from './faults';
import { requests } from './requestLog';

/**
 * These are names that typeof returns, since check compares them with its result directly.
 */
type Kind = 'boolean' | 'number' | 'object' | 'string';

/**
 * Keyed by every field of Fault, so a field added to that type doesn't compile until its kind is
 * listed here.
 */
const faultKinds: Record<keyof Fault, Kind> = {
  status: 'number',
  graphqlError: 'string',
  emptyFields: 'object',
  body: 'string',
  drop: 'boolean',
  late: 'number',
  lose: 'boolean',
  refuse: 'string',
  delay: 'number',
  hold: 'boolean',
};

/** A misspelt setting would be a test that proves nothing, so every field must be known and of its kind. */
const check = <Shape extends object>(value: unknown, kinds: Record<keyof Shape & string, Kind>): Shape => {
  // Object() turns null into an empty object, so that listing the entries doesn't throw.
  const record = Object(value) as Record<string, unknown>;
  for (const [name, field] of Object.entries(record)) {
    const kind = (kinds as Record<string, Kind>)[name];
    // Only fields that are present get checked. A required one that is absent passes, so a caller
    // has to test for it, as the fault route does with match.
    if (!kind) throw new Error(`Unknown field ${name}; known are ${Object.keys(kinds).join(', ')}`);
    if (typeof field !== kind) throw new Error(`${name} is a ${kind}`);
  }
  if (typeof record.customer === 'string') getCastMember(record.customer);
  return record as Shape;
};

interface FaultSettings {
  customer?: string;
  match: string;
  fault: Fault;
  times?: number;
}

interface ClockSettings {
  customer?: string;
  now: string;
}

/**
 * Unlike the clock and the faults, a delivery belongs to one customer, so the customer is not
 * optional here.
 */
interface DeliverySettings {
  customer: string;
  state?: DeliveryState;
  date?: string;
}

/** What gatewayControls offers, over HTTP: for the simulator's page, the simulated host and browser tests. */
export const simulatorControls = new Hono()
  .get('/simulator/faults', (context) => context.json(listFaults()))
  .put('/simulator/faults', async (context) => {
    const rule = check<FaultSettings>(await context.req.json(), {
      customer: 'string',
      match: 'string',
      fault: 'object',
      times: 'number',
    });
    if (!rule.match) throw new Error('match is missing');
    // The first check sees only that fault is an object; its fields need this second one. A status
    // of '500' as text fails here with 'status is a number'.
    return context.json({ id: addFault({ ...rule, fault: check<Fault>(rule.fault, faultKinds) }) });
  })
  .delete('/simulator/faults', (context) => {
    clearFaults(context.req.query('customer'));
    return context.body(null, 204);
  })
  .delete('/simulator/faults/:id', (context) => {
    // The id arrives as text in the path and is looked up as a number.
    if (!clearFault(Number(context.req.param('id')))) return context.json({ error: 'No such fault' }, 404);
    return context.body(null, 204);
  })
  .get('/simulator/requests', (context) => {
    const customer = context.req.query('customer');
    // Without a customer, or with an empty one, the whole log is returned.
    return context.json(requests.filter((request) => !customer || request.customer === customer));
  })
  .get('/simulator/clock', (context) => context.json({ now: now(context.req.query('customer')).toISOString() }))
  .put('/simulator/clock', async (context) => {
    const settings = check<ClockSettings>(await context.req.json(), { customer: 'string', now: 'string' });
    setClock(settings.now, settings.customer);
    return context.json(settings);
  })
  .put('/simulator/deliveries/:week', async (context) => {
    // The customer is split off so that change holds nothing but the state and date to apply.
    const { customer, ...change } = check<DeliverySettings>(await context.req.json(), {
      customer: 'string',
      state: 'string',
      date: 'string',
    });
    // The check above proved only that state is a string, whatever its type says, so the value is
    // compared with the known states before it is applied.
    if (change.state && !deliveryStates.includes(change.state)) {
      throw new Error(`No state ${change.state}; known are ${deliveryStates.join(', ')}`);
    }
    const delivery = changeDelivery(getCustomer(customer), context.req.param('week'), change);
    return delivery ? context.json(delivery) : context.json({ error: 'No delivery in that week' }, 404);
  })
  .post('/simulator/reset', (context) => {
    gatewayControls.reset();
    return context.body(null, 204);
  })
  .onError((error, context) => context.json({ error: error.message }, 400));
