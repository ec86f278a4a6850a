import { type CastMember, getCastMember, getCustomerNumber } from '../cast';
import type { Fault } from './faults';

export interface Customer extends CastMember {
  key: string;
  number: number;
}

/** What every route behind the sign-in may rely on. */
export interface SignedIn {
  Variables: { customer: Customer; fault?: Fault };
}

const customers = new Map<string, Customer>();

export const getCustomer = (key: string): Customer => {
  const known = customers.get(key);
  if (known) return known;
  const member = getCastMember(key);
  const customer = { ...member, key, number: getCustomerNumber(member) };
  customers.set(key, customer);
  return customer;
};

const resets = new Set<() => void>();

/**
 * A store of its own for every customer key, made on first use. Routes keep in it what a client saves, so that it is
 * there on the next read and no test meets the data of another.
 */
export const perCustomer = <State>(create: (customer: Customer) => State) => {
  const states = new Map<string, State>();
  resets.add(() => states.clear());
  return (customer: Customer): State => {
    const known = states.get(customer.key);
    if (known !== undefined) return known;
    const state = create(customer);
    states.set(customer.key, state);
    return state;
  };
};

export const forgetCustomers = () => {
  for (const reset of resets) reset();
};
