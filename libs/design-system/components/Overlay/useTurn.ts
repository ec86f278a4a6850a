import { createContext, useContext, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

type Turn = () => void;

/** Calls the first that joins at once, and each further one when all before it have left. */
export const createQueue = () => {
  const queue: Turn[] = [];
  return {
    join: (turn: Turn) => {
      queue.push(turn);
      if (queue[0] === turn) turn();
    },
    leave: (turn: Turn) => {
      const place = queue.indexOf(turn);
      if (place !== -1) queue.splice(place, 1);
      if (place === 0) queue[0]?.();
    },
  };
};

/** Shared by all windows and sheets over the screens. Each of them provides a new queue to what opens on top of it. */
export const OverlayQueue = createContext(createQueue());

/** A function for each open window or sheet that closes it; the latest comes last. */
const closers = new Set<() => void>();

/** Closes all windows and sheets, as the customer could. One that the customer can't close stays. */
export const closeOverlays = () => {
  for (const close of [...closers].reverse()) close();
};

/** Milliseconds. A window that is unmounted while open, or closed before it has appeared, never calls `tellGone`. */
const LONGEST_CLOSING = 600;

/**
 * iOS never shows a window that is opened while another window or sheet is open or still closing. So each waits for its
 * turn: `isOpen` says that it may show, `tellGone` lets the next one in.
 */
export const useTurn = (isWanted: boolean, close?: () => void) => {
  const queue = useContext(OverlayQueue);
  const [isOpen, setIsOpen] = useState(false);
  const shown = useRef<Turn>(undefined);
  const closeNow = useEffectEvent(() => close?.());

  useLayoutEffect(() => {
    if (!isWanted) return;
    const closer = () => closeNow();
    closers.add(closer);
    const turn = () => {
      shown.current = turn;
      setIsOpen(true);
    };
    queue.join(turn);
    return () => {
      closers.delete(closer);
      setIsOpen(false);
      if (shown.current === turn) setTimeout(queue.leave, LONGEST_CLOSING, turn);
      else queue.leave(turn);
    };
  }, [isWanted, queue]);

  return { isOpen: isWanted && isOpen, tellGone: () => shown.current && queue.leave(shown.current) };
};
