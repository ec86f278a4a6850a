import { useEffect, useEffectEvent, useRef, useState } from 'react';

interface Options {
  /** How many are in this week's box. */
  currentQuantity?: number;
  subscriptionQuantity: number;
  isFocused: boolean;
  /** Known once the box with the new add-on has been saved. */
  productSku: string;
  trackDisplay: () => void;
}

/**
 * Invites the customer to subscribe, once, right after they put an add-on into the box. One that was in the box when the
 * screen opened, or that another screen put there, shows nothing.
 */
export const useSubscriptionNudge = ({
  currentQuantity = 0,
  subscriptionQuantity,
  isFocused,
  productSku,
  trackDisplay,
}: Options) => {
  const [nudge, setNudge] = useState<'unseen' | 'visible' | 'dismissed'>('unseen');
  const isArmed = useRef(false);
  const isReported = useRef(false);
  const report = useEffectEvent(trackDisplay);

  useEffect(() => {
    if (!isFocused) isArmed.current = false;
    else if (currentQuantity === 0) isArmed.current = true;
    else if (isArmed.current && currentQuantity === 1 && subscriptionQuantity === 0) {
      setNudge((current) => (current === 'unseen' ? 'visible' : current));
    }
  }, [currentQuantity, subscriptionQuantity, isFocused]);

  useEffect(() => {
    if (nudge === 'unseen' || !productSku || isReported.current) return;
    isReported.current = true;
    report();
  }, [nudge, productSku]);

  return { showNudge: nudge === 'visible', clearNudge: () => setNudge('dismissed') };
};
