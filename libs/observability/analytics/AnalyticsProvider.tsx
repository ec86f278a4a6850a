import { replaceEqualDeep } from '@tanstack/react-query';
import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';
import { type AnalyticsParameters, type DefaultParams, getValidDefaultAnalyticsKeys } from './analyticsEvents';

export interface AnalyticsScope {
  data: { defaultParams?: Partial<DefaultParams>; parameters?: AnalyticsParameters };
  /** The required keys that some enclosing scope set. */
  providedFields: ReadonlySet<keyof DefaultParams>;
  /** Adds parameters to this scope and to every scope around it. */
  setGlobalParameters: (parameters: AnalyticsParameters) => void;
}

const outside: AnalyticsScope = {
  data: {},
  providedFields: new Set(),
  setGlobalParameters: () => console.warn('setGlobalParameters called outside of AnalyticsProvider'),
};

const AnalyticsContext = createContext(outside);

export const useAnalyticsContext = () => useContext(AnalyticsContext);

interface Props {
  defaultParams?: Partial<DefaultParams>;
  parameters?: AnalyticsParameters;
  children?: ReactNode;
}

/** Declares once what all events below it have in common. */
export const AnalyticsProvider = ({ defaultParams, parameters, children }: Props) => {
  const enclosing = useAnalyticsContext();
  const [globalParameters, setOwnGlobalParameters] = useState<AnalyticsParameters>({});

  // Effects set parameters, so a new function with every value would set off the next one.
  const setEnclosingGlobalParameters = enclosing === outside ? undefined : enclosing.setGlobalParameters;
  const setGlobalParameters = useCallback(
    (added: AnalyticsParameters) => {
      setOwnGlobalParameters((current) => replaceEqualDeep(current, { ...current, ...added }));
      setEnclosingGlobalParameters?.(added);
    },
    [setEnclosingGlobalParameters],
  );

  const scope = useMemo(
    (): AnalyticsScope => ({
      data: {
        defaultParams: { ...enclosing.data.defaultParams, ...defaultParams },
        parameters: { ...enclosing.data.parameters, ...parameters, ...globalParameters },
      },
      providedFields: new Set([...enclosing.providedFields, ...getValidDefaultAnalyticsKeys(defaultParams)]),
      setGlobalParameters,
    }),
    [enclosing, defaultParams, parameters, globalParameters, setGlobalParameters],
  );

  return <AnalyticsContext value={scope}>{children}</AnalyticsContext>;
};
