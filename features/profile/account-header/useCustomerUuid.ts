import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';

const getUuid = ({ uuid }: { uuid?: string }) => uuid;

/** The name under which the payment service knows the customer; empty until it is known. */
export const useCustomerUuid = () => useCustomerInfo({}, { select: getUuid }).data ?? '';
