import { onSignOut } from '@app/sign-out/onSignOut';
import { ShoppableProductState } from '@graphql';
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
const unasked: Question = { resolve: () => undefined, reject: () => undefined };

/** What the customer is asked before a change of the box. The dialogs show the questions and settle them. */
export const useMealSelectionInterception = create<MealSelectionInterception>((set) => ({
  soldOut: { showSoldOut: false, ...unasked },
  seamless: { showSeamless: false, ...unasked },
  ageVerification: { showAgeVerification: false, isAgeVerified: false, ...unasked },
  setSoldOut: (soldOut) => set({ soldOut }),
  setSeamless: (seamless) => set({ seamless }),
  setAgeVerification: (ageVerification) => set({ ageVerification }),
}));

// An open question counts as declined when the customer signs out, and the next one is asked for their own age.
onSignOut(() => {
  const { soldOut, seamless, ageVerification } = useMealSelectionInterception.getState();
  for (const question of [soldOut, seamless, ageVerification]) question.reject();
  useMealSelectionInterception.setState(useMealSelectionInterception.getInitialState());
});

/**
 * Asks a question and waits for the answer; a declined one rejects without a value. `hide` takes the question away. There
 * is room for one question of a kind, so a new one declines the one before.
 */
const ask = (
  before: { reject: () => void },
  show: (question: { resolve: () => void; reject: () => void }) => void,
  hide: (isAccepted: boolean) => void,
) => {
  before.reject();
  return new Promise<void>((resolve, reject) => {
    const settle = (isAccepted: boolean) => () => {
      hide(isAccepted);
      if (isAccepted) resolve();
      else reject();
    };
    show({ resolve: settle(true), reject: settle(false) });
  });
};

/** Asks for the customer's age, until it was confirmed once. */
export const ageVerificationInterception = async (isAlcoholic?: boolean): Promise<void> => {
  const { ageVerification, setAgeVerification } = useMealSelectionInterception.getState();
  if (!isAlcoholic || ageVerification.isAgeVerified) return;
  await ask(
    ageVerification,
    (question) => setAgeVerification({ showAgeVerification: true, isAgeVerified: false, ...question }),
    (isAgeVerified) => setAgeVerification({ showAgeVerification: false, isAgeVerified, ...unasked }),
  );
};

/** A sold-out product can't be added back: the customer confirms that less of it is meant. */
export const soldOutInterception = async (availability?: ShoppableProductState): Promise<void> => {
  const { soldOut, setSoldOut } = useMealSelectionInterception.getState();
  if (availability !== ShoppableProductState.SoldOut) return;
  await ask(
    soldOut,
    (question) => setSoldOut({ showSoldOut: true, ...question }),
    () => setSoldOut({ showSoldOut: false, ...unasked }),
  );
};

/** Whoever leaves with a smaller box than the plan's agrees to it first. */
export const seamlessInterception = async (seamlessDowngraded: boolean): Promise<void> => {
  const { seamless, setSeamless } = useMealSelectionInterception.getState();
  if (!seamlessDowngraded) return;
  await ask(
    seamless,
    (question) => setSeamless({ showSeamless: true, ...question }),
    () => setSeamless({ showSeamless: false, ...unasked }),
  );
};
