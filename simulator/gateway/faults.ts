export interface Fault {
  /** Answers with this status, and the request changes nothing. */
  status?: number;
  /** Answers 200 with this text in `errors`, and the request changes nothing. */
  graphqlError?: string;
  /**
   * Answers null for these fields of an operation, each named by the way to it: "customer.plans.items". With a
   * `graphqlError`, it tells of them, and the rest is answered.
   */
  emptyFields?: string[];
  /** Answers 200 with this text as its JSON, and the request changes nothing. */
  body?: string;
  /** Breaks the connection, and the request changes nothing. */
  drop?: boolean;
  /** Carries the request out, and breaks the connection before the answer. */
  lose?: boolean;
  /** Milliseconds until the request takes effect, also when the phone has given up on it by then. Released, it does at once. */
  late?: number;
  /** Refuses a saved cart with this type of error. */
  refuse?: string;
  /** Milliseconds to wait before the answer leaves. */
  delay?: number;
  /** Keeps the answer back until it is released. */
  hold?: boolean;
}

interface FaultRule {
  /** A customer key; left out for everybody. */
  customer?: string;
  /** The name of a GraphQL operation, or how a path begins. */
  match: string;
  fault: Fault;
  /** How many requests it meets; left out for every one until it is cleared. */
  times?: number;
}

interface ActiveRule extends FaultRule {
  release: () => void;
  released: Promise<void>;
}

export class DroppedConnection extends TypeError {
  constructor() {
    super('Network request failed');
  }
}

const rules = new Map<number, ActiveRule>();
let created = 0;

export const addFault = (rule: FaultRule) => {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  created += 1;
  rules.set(created, { ...rule, release, released });
  return created;
};

/** Also lets go of every answer that the fault holds. */
export const clearFault = (id: number) => {
  rules.get(id)?.release();
  return rules.delete(id);
};

export const clearFaults = (customer?: string) => {
  for (const [id, rule] of rules) if (customer === undefined || rule.customer === customer) clearFault(id);
};

export const listFaults = () =>
  [...rules].map(([id, { customer, match, fault, times }]) => ({ id, customer, match, fault, times }));

interface Asked {
  customer?: string;
  path: string;
  operation?: string;
}

const meets = (rule: ActiveRule, { customer, path, operation }: Asked) =>
  rule.times !== 0 &&
  (rule.customer === undefined || rule.customer === customer) &&
  (rule.match === operation || (rule.match.startsWith('/') && path.startsWith(rule.match)));

type Answer = (fault?: Fault) => Promise<Response>;

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Nothing where the connection breaks. */
const answerWith = async (fault: Fault, answer: Answer): Promise<Response | undefined> => {
  const { status, graphqlError, emptyFields, body, drop, lose, refuse } = fault;
  if (body !== undefined) return new Response(body, { headers: { 'content-type': 'application/json' } });
  if (status !== undefined) return Response.json({ error: `Simulated failure ${status}` }, { status });
  if (graphqlError !== undefined && !emptyFields)
    return Response.json({ data: null, errors: [{ message: graphqlError }] });
  if (refuse !== undefined) {
    return Response.json({
      data: { updateCart: { errors: [{ productId: null, type: refuse }], seamlessDowngraded: false } },
    });
  }
  if (drop) return undefined;
  const response = await answer(fault);
  return lose ? undefined : response;
};

export const answerWithFaults = async (asked: Asked, answer: Answer): Promise<Response> => {
  const [id, rule] = [...rules].find(([, candidate]) => meets(candidate, asked)) ?? [];
  if (id === undefined || !rule) return answer();
  if (rule.times !== undefined) rule.times -= 1;
  const { delay, hold, late } = rule.fault;
  if (rule.times === 0 && !hold && !late) rules.delete(id);

  // The request takes effect when it arrives, so that answers can overtake each other on their way back.
  const response = await answerWith(rule.fault, async (fault) => {
    if (late) await Promise.race([wait(late), rule.released]);
    return answer(fault);
  });
  if (delay) await wait(delay);
  if (hold) await rule.released;
  if (!response) throw new DroppedConnection();
  return response;
};
