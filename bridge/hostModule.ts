import { NativeModules } from 'react-native';
import type { HostModuleName, HostModules } from './hostContract';

/** Reports that the installed host lacks a module, by the module's short name ("FeatureToggle"). */
export const nativeSharedModuleFetchError = (shortName: string) => {
  console.error(`[HostBridge] The native module ${shortName} is not installed`);
  return new Error(`The native module ${shortName} is not installed`);
};

/**
 * The host's module of that name. An older host may lack it: then the substitute reports itself and fails each call,
 * and the layer goes on loading.
 */
export const hostModule = <Name extends HostModuleName>(name: Name): HostModules[Name] =>
  NativeModules[name] ??
  new Proxy({} as HostModules[Name], {
    get: () => {
      throw nativeSharedModuleFetchError(name.replace(/SharedModules|Provider/g, ''));
    },
  });

/** Calls a module that the layer can do without. If it is missing, that has been logged, and nothing else happens. */
export const tellModule = <Name extends HostModuleName>(
  name: Name,
  call: (module: HostModules[Name]) => void,
): void => {
  try {
    call(hostModule(name));
  } catch {}
};
