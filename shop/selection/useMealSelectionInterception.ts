import { onSignOut } from '@app/sign-out/onSignOut';
import { create } from 'zustand';

interface Question {
  /** The customer agrees. */
  resolve: () => void;
  /** The customer declines, also by closing the dialog. */
  reject: () => void;
}

interface SoldOutQuestion extends Question {
  showSoldOut: boolean;
}
interface SeamlessQuestion extends Question {
  showSeamless: boolean;
}
interface AgeQuestion extends Question {
  showAgeVerification: boolean;
  /** Whoever said yes once is not asked again until they sign out, or the app ends. */
  isAgeVerified: boolean;
}

interface MealSelectionInterception {
  soldOut: SoldOutQuestion;
  seamless: SeamlessQuestion;
  ageVerification: AgeQuestion;
  setSoldOut: (soldOut: SoldOutQuestion) => void;
  setSeamless: (seamless: SeamlessQuestion) => void;
  setAgeVerification: (ageVerification: AgeQuestion) => void;
}

/** Callbacks of a question that nobody has asked. */
export const unasked: Question = { resolve: () => undefined, reject: () => undefined };

/** What the customer is asked before a change of the box. The dialogs show the questions and settle them. */
export const useMealSelectionInterception = create<MealSelectionInterception>((set) => ({
  soldOut: { showSoldOut: false, ...unasked },
  seamless: { showSeamless: false, ...unasked },
  ageVerification: { showAgeVerification: false, isAgeVerified: false, ...unasked },
  setSoldOut: (soldOut) => set({ soldOut }),
  setSeamless: (seamless) => set({ seamless }),
  setAgeVerification: (ageVerification) => set({ ageVerification }),
}));

// Nobody answers for a customer who has gone, nor does the next one have their age.
onSignOut(() => {
  const { soldOut, seamless, ageVerification } = useMealSelectionInterception.getState();
  for (const question of [soldOut, seamless, ageVerification]) question.reject();
  useMealSelectionInterception.setState(useMealSelectionInterception.getInitialState());
});
