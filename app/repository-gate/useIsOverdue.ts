import { ANSWER_TIMEOUT } from '@bridge/repositories/fetchRepository';
import { useEffect, useState } from 'react';

/**
 * True once something has been missing for `patience` milliseconds. Until then it may only be late: the host pushes one record
 * after the other, and a customer who has just signed in has no plan yet.
 */
export const useIsOverdue = (isMissing: boolean, patience = ANSWER_TIMEOUT) => {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(() => setIsOverdue(true), patience);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isMissing, patience]);
  return isOverdue;
};
