import { ShoppableProductState } from '@graphql';
import { unasked, useMealSelectionInterception } from './useMealSelectionInterception';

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
