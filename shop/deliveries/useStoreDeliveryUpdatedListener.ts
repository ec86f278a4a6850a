import { useIsActing } from '@app/acting-instance/useIsActing';
import type { DeliveriesUpdate } from '@bridge/hostContract';
import { DeliveriesDataAccess, useSubscriptionsRefetch } from '@bridge/repositories/hostSignals';
import { onMarketChange } from '@bridge/repositories/marketChange';
import { useEffect, useEffectEvent } from 'react';
import { isClosedSelector } from '../selection/selectors';
import { useMealSelection } from '../selection/useMealSelection';
import { startStoreAnew } from './startStoreAnew';
import { useUpdateWeeks } from './useUpdateWeeks';

const changesOfWeeks = ['unskipped', 'skipped', 'rescheduled', 'bulkRescheduled'];

/** These change a week's date or whether it comes, and nothing else of the store. */
export const isChangeOfWeeks = ({ action }: DeliveriesUpdate) => changesOfWeeks.includes(action);

/** Keeps an open store in step when the customer changes deliveries, the plan or the language in the host's own screens. */
export const useStoreDeliveryUpdatedListener = () => {
  const isActing = useIsActing('store-updates');
  const updateWeeks = useUpdateWeeks();
  const startAnew = useEffectEvent(() => void (isActing && startStoreAnew()));

  DeliveriesDataAccess.handlers.useDeliveriesUpdateRefetch((update) => {
    if (!update || !isActing) return;
    if (isChangeOfWeeks(update)) updateWeeks(update.week || undefined).catch(() => startStoreAnew());
    else void startStoreAnew(update.week || undefined);
  });
  useSubscriptionsRefetch(async () => startAnew());
  useEffect(() => onMarketChange(() => startAnew()), []);

  const hasClosed = useMealSelection(isClosedSelector);
  useEffect(() => {
    if (hasClosed) startAnew();
  }, [hasClosed]);
};
