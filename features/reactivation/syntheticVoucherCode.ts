import { createUuid } from '@libs/tracing/uuid';

const PREFIX = 'NO_VOUCHER_CODE_';

/** Stands for the code that a reactivation link lacks, so that each such link can be told from the next. */
export const generateNoVoucherSyntheticCode = () => `${PREFIX}${createUuid()}`;

export const isSyntheticNoVoucherCode = (code?: string | null): boolean => code?.startsWith(PREFIX) ?? false;
