import { createContext, useContext, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

type Turn = () => void;

/** Calls one after the other: the next when the one before has left. */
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

/** For all that lies over the screens. What a window or a sheet holds has one of its own, for what opens over it. */
export const OverlayQueue = createContext(createQueue());

/** How to close each of them, in the order in which they were asked for. */
const closers = new Set<() => void>();

/** Closes all that lies over the screens, as the customer could. What they can't close stays. */
export const closeOverlays = () => {
  for (const close of [...closers].reverse()) close();
};

/** What is removed while it is open, or closes before it has appeared, doesn't tell when it has gone. */
const LONGEST_CLOSING = 600;

/**
 * iOS drops a window that opens beside another one or a sheet, also beside one that is closing, and never shows it later.
 * So each waits until the one before has gone. `isOpen` says that it may show; `tellGone` lets the next one in.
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
