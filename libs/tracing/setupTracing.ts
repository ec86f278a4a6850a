import { settings } from '@bridge/settings';
import type { TracerProvider } from '@opentelemetry/api';
import { resourceFromAttributes } from '@opentelemetry/resources';
import { BatchSpanProcessor, WebTracerProvider } from '@opentelemetry/sdk-trace-web';
import {
  getApplicationName,
  getBrand,
  getBuildNumber,
  getBundleId,
  getDeviceId,
  getSystemName,
  getSystemVersion,
  getVersion,
} from 'react-native-device-info';
import { createSpanExporter } from './createSpanExporter';
import { SessionManager } from './SessionManager';
import { getStoredProvider, storeProvider } from './storedProvider';
import { createUuid } from './uuid';

/** Every environment reports here: this setting doesn't follow the base URL that the host pushes. */
export const TRACE_ENDPOINT = `${settings.gateway}/otlp/traces`;

const createResource = () =>
  resourceFromAttributes({
    'service.name': 'mobile-app',
    'service.version': getVersion(),
    'service.brand': getApplicationName(),
    'service.bundle.identifier': getBundleId(),
    'service.build.number': getBuildNumber(),
    'telemetry.distro.name': 'shared-mobile-modules',
    'os.name': getSystemName(),
    'os.version': getSystemVersion(),
    'device.model.identifier': getDeviceId(),
    'device.manufacturer': getBrand(),
    'application.instance.id': createUuid(),
  });

const batching = { scheduledDelayMillis: 500, maxExportBatchSize: 100, maxQueueSize: 1000 };

/** Creates the process-wide tracer provider and starts the first session. Every later call gives back that provider. */
export const setupTracing = (): TracerProvider => {
  const stored = getStoredProvider();
  if (stored) return stored;

  const spanProcessors = [new BatchSpanProcessor(createSpanExporter(TRACE_ENDPOINT), batching)];
  const provider = new WebTracerProvider({ resource: createResource(), spanProcessors });
  // Brings the W3C trace-context and baggage propagators along, in this order.
  provider.register();
  storeProvider(provider);
  SessionManager.getInstance().initialize();
  return provider;
};
