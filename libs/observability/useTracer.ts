import { isCustomerAuth } from '@bridge/auth';
import { queryClient } from '@bridge/queryClient';
import { AuthDataAccess } from '@bridge/repositories/auth';
import type { Attributes } from '@opentelemetry/api';
import { type CustomerInfo, useCustomerInfo } from '../network/data/customer/customerInfo';
import { RequestIds } from '../network/data/requestIds';
import { TRACER_KEYS } from '../tracing/spanKeys';
import { useScopedTracer } from '../tracing/tracingScope';
import { getBasicVitalAttributes, VITAL_ATTRIBUTES_KEYS } from '../tracing/vitalAttributes';

/** The basic vital attributes, and the customer's number as soon as the gateway has told it. */
const getVitalAttributes = (): Attributes => {
  const attributes = getBasicVitalAttributes();
  const uuid = attributes[VITAL_ATTRIBUTES_KEYS.CUSTOMER_UUID];
  if (!uuid) return attributes;

  const records = queryClient.getQueriesData<CustomerInfo>({ queryKey: [RequestIds['customer.info']] });
  const customer = records.find(([, record]) => record?.uuid === uuid)?.[1];
  return customer?.id ? { ...attributes, [VITAL_ATTRIBUTES_KEYS.CUSTOMER_ID]: customer.id } : attributes;
};

/** Asks the gateway for a signed-in customer's number, which `getVitalAttributes` then finds in the query cache. */
export const useLoadVitalAttributes = () => {
  const { data: auth } = AuthDataAccess.queries.useAuthState();
  useCustomerInfo({}, { enabled: isCustomerAuth(auth) && Boolean(auth.user_data?.id), notifyOnChangeProps: [] });
};

/** The tracer of screens and components. Its spans lie below the enclosing scope and carry that scope's attributes. */
export const useTracer = (name: string = TRACER_KEYS.REACT_APP) => useScopedTracer(name, getVitalAttributes);
