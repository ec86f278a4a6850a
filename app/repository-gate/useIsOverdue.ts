import { ANSWER_TIMEOUT } from '@bridge/repositories/fetchRepository';
import { useEffect, useState } from 'react';

/** The host pushes one record after the other: a customer who has just signed in has no plan yet. */
export const useIsOverdue = (isMissing: boolean) => {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(() => setIsOverdue(true), ANSWER_TIMEOUT);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isMissing]);
  return isOverdue;
};
