/** The names that the websites read. */
export const CookieNames = {
  MOBILE_VIEW: 'mobile_view',
  KYX_MOBILE_VIEW: 'kyx_mobile_view',
  AUTH: 'auth',
  QV_PUBLIC_ID: 'qv_public_id',
} as const;
