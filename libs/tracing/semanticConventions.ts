// The bundler puts this file in the place of @opentelemetry/semantic-conventions: the SDK reads these names out of some
// 1,500, which were half of all the code that ran before the first root was mounted. It can go when the bundler leaves
// out unused exports.
export const ATTR_ERROR_TYPE = 'error.type';
export const ATTR_EXCEPTION_MESSAGE = 'exception.message';
export const ATTR_EXCEPTION_STACKTRACE = 'exception.stacktrace';
export const ATTR_EXCEPTION_TYPE = 'exception.type';
export const ATTR_SERVICE_NAME = 'service.name';
export const ATTR_TELEMETRY_SDK_LANGUAGE = 'telemetry.sdk.language';
export const ATTR_TELEMETRY_SDK_NAME = 'telemetry.sdk.name';
export const ATTR_TELEMETRY_SDK_VERSION = 'telemetry.sdk.version';
export const TELEMETRY_SDK_LANGUAGE_VALUE_NODEJS = 'nodejs';
export const TELEMETRY_SDK_LANGUAGE_VALUE_WEBJS = 'webjs';
