export const TRACER_KEYS = { REACT_APP: 'react-app', NETWORKING_CLIENT: 'networking-client' } as const;

/** Dashboards look spans up by these: every span carries its key in the attribute "span.key". */
export const SPAN_KEYS = {
  PRODUCT_LISTING_ERROR: 'product_listing_error',
  SESSION: 'session',
  AUTH_GUARD: 'auth_guard',
  SESSION_BACKGROUND: 'session_background',
  SESSION_FOREGROUND: 'session_foreground',
  ON_SELECT_COUNTRY: 'button_click_select_country',
  FETCH: 'fetch',
  GRAPHQL_OPERATION: 'graphql.operation',
  GRAPHQL_OPERATION_SKIPPED: 'graphql.operation.skipped',
  TRACING_PROVIDER: 'tracing_provider',
  ONBOARDING_LOGIN: 'button_click_login',
  ONBOARDING_SIGNUP: 'button_click_signup',
  ERROR_BOUNDARY: 'error_boundary',
  WEBVIEW_LOADING_ERROR: 'webview_loading_error',
  WEBVIEW_MESSAGE_ERROR: 'webview_message_error',
  WEBVIEW_LOAD_START: 'webview_load_start',
  WEBVIEW_LOAD_END: 'webview_load_end',
  WEBVIEW_COOKIE_INJECTION_ERROR: 'webview_cookie_injection_error',
  USER_ACTION: 'user_action',
  TRANSLATION_MISSING: 'translation_missing',
} as const;

export type SpanKey = (typeof SPAN_KEYS)[keyof typeof SPAN_KEYS];

/** A key of the form "{domain}_{component}_…" names both in its first two words. */
export const SPAN_DOMAIN_COMPONENTS = {
  ui: ['interaction', 'rendering', 'navigation'],
  api: ['request', 'response', 'graphql'],
  data: ['query', 'update', 'transform'],
  background: ['job', 'sync'],
  button: ['click'],
} as const;
