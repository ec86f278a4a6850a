import { createContext, useContext } from 'react';

/** The labels that components have for screen readers where none is given. */
export const words = [
  'Active',
  'Close',
  'Decrement Stepper',
  'Dismiss dialog',
  'Dismiss dropdown',
  'Dismiss nudge',
  'Dismiss tooltip',
  'Double tap to activate',
  'Double tap to deactivate',
  'Increment Stepper',
  'Loading',
  'Next',
  'Past',
  'Pause autoplay',
  'Previous',
  'Progress Tracker',
  'Rating',
  'Reset rating',
  'Segmented Button',
  'Sheet Grabber',
  'Shifts',
  'Skipped',
  'Start autoplay',
  'Stepper',
  'completed Step',
  'current Step',
  'next Step',
  'tooltip',
  '{{position}} of {{total}}',
  '{{position}} of {{total}} stars',
] as const;

type Values = Record<string, number>;
export type Say = (english: (typeof words)[number], values?: Values) => string;

export const sayInEnglish: Say = (english, values = {}) =>
  english.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name]));

const WordsContext = createContext(sayInEnglish);

/** Translates them: its value is a function that takes the English words. */
export const WordsProvider = WordsContext.Provider;

export const useWords = () => useContext(WordsContext);
