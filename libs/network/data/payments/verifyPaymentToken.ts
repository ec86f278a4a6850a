import { z } from 'zod';
import { JSON_HEADERS } from '../json';
import { type LocalizedParams, marketQuery } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';
import { failAs } from './failAs';

export const PrimaryTokenDetailsSchema = z.object({
  payer_email: z.string().optional(),
  number: z.string().optional(),
  iban: z.string().optional(),
  shopper_email: z.string().optional(),
  expiry_month: z.string().optional(),
  expiry_year: z.string().optional(),
});

export const PrimaryTokenSchema = z.object({
  id: z.number(),
  type: z.string().optional(),
  method: z.string().optional(),
  provider: z.string().optional(),
  details: PrimaryTokenDetailsSchema.optional(),
});

export const VerifyPaymentTokenResponseSchema = z.object({
  isTokenExpiring: z.boolean(),
  isTokenExpired: z.boolean(),
  primaryToken: PrimaryTokenSchema,
});

type VerifyPaymentTokenResponse = z.infer<typeof VerifyPaymentTokenResponseSchema>;

const verifyPaymentToken: Getter<LocalizedParams, VerifyPaymentTokenResponse> = async (params, queryKey, fetch) => {
  const request = { method: 'POST', headers: JSON_HEADERS, query: marketQuery(params) };
  const response = await fetch('/payments/v1/checktokenstatus', queryKey, request).catch(
    failAs('Verify payment token'),
  );
  return VerifyPaymentTokenResponseSchema.parse(await response.json());
};

/** Whether the customer's means of payment still works, and for how long. */
export const useGetVerifyPaymentToken = <Selected = VerifyPaymentTokenResponse>(
  params: object = {},
  options?: RestQueryOptions<VerifyPaymentTokenResponse, Selected>,
) => useRestQuery({ requestId: RequestIds['payments.verifyPaymentToken'], params, get: verifyPaymentToken }, options);
