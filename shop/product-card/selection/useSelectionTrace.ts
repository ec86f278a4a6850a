import { useCustomTrace } from '@libs/observability/useCustomTrace';
import type { Attributes } from '@opentelemetry/api';
import { useEffect, useRef } from 'react';
import { useMealSelection } from '../../selection/useMealSelection';

const SELECT_PRODUCT_CUSTOM_TRACE_KEY = 'ui_interaction_select_product';

/** Measures from a tap to the end of the save that it caused. */
export const useSelectionTrace = () => {
  const [startTrace, endTrace] = useCustomTrace(SELECT_PRODUCT_CUSTOM_TRACE_KEY);
  const isRunning = useRef(false);

  useEffect(
    () =>
      useMealSelection.subscribe(({ isSaving }, { isSaving: wasSaving }) => {
        if (isSaving || !wasSaving || !isRunning.current) return;
        isRunning.current = false;
        endTrace();
      }),
    [endTrace],
  );

  return (attributes: Attributes) => {
    if (isRunning.current) return;
    isRunning.current = true;
    startTrace(attributes);
  };
};
