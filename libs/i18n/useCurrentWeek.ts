import { getQVWeek } from './deliveryWeek';

/** For what is asked while drawing: screens stay open from one week to the next. */
export const useCurrentWeek = (): string => {
  'use no memo'; // The compiler would keep the first week for as long as a screen is mounted.
  return getQVWeek();
};
