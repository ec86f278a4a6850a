import { UpdateCartErrorType } from '@graphql';
import { mergeCart } from './mergeCart';
import { describesSame } from './saveInput';
import type { Changes, SaveError, Selection, SelectionState, Version } from './selectionState';

/*
 * The customer's changes are numbered, because answers come late, in any order or not at all. One rule follows from the
 * numbers: on the screen is the newest change that was not refused.
 */

/** In place of a number, for what the gateway had before the customer changed it. */
const LOADED = 0;

type Step = Partial<SelectionState>;

const isBelowMinimum = (errors: SaveError[]) => errors.some(({ type }) => type === UpdateCartErrorType.BelowMinimum);

const newer = (known: Version | undefined, version: Version) =>
  known && known.change > version.change ? known : version;

/** The state in which the screen follows the changes. What was not sent yet stays as it is. */
const show = (state: SelectionState, changes: Changes): Step => {
  const { newest, sent, waiting, standing } = changes;
  const isSaving = waiting.has(sent);
  const [lastWaiting = LOADED, selection] = [...waiting].at(-1) ?? [];
  const isWaiting = lastWaiting > (standing?.change ?? LOADED);
  const shown = isWaiting ? selection : standing?.selection;
  if (newest > sent || !shown || shown === state.selection) return { changes, isSaving };
  return { changes, isSaving, selection: shown, wasSelectionChanged: isWaiting };
};

const without = ({ waiting }: Changes, change: number) => new Map([...waiting].filter(([number]) => number !== change));

/** Begins anew with what the gateway has, or with nothing. */
export const startWith = ({ newest }: Changes, selection?: Selection): Changes => {
  const version = selection && { change: LOADED, selection };
  return { newest, sent: newest, waiting: new Map(), stored: version, standing: version };
};

/** The customer changed something. */
export const change = ({ changes }: SelectionState, selection: Selection): Step => ({
  selection,
  wasSelectionChanged: true,
  changes: { ...changes, newest: changes.newest + 1 },
});

/** The newest change is on its way. It carries the whole selection, and with it whatever was not sent before. */
export const send = ({ changes, selection }: SelectionState): Step =>
  selection
    ? {
        isSaving: true,
        changes: {
          ...changes,
          sent: changes.newest,
          waiting: new Map(changes.waiting).set(changes.newest, selection),
        },
      }
    : {};

/** The gateway answered: it took the selection, let a too small one stand, or refused it. */
export const settle = (state: SelectionState, number: number, errors: SaveError[]): Step => {
  const { changes } = state;
  const selection = changes.waiting.get(number);
  if (!selection) return {};
  let { stored, standing } = changes;
  if (errors.length === 0) {
    const accepted = { change: number, selection };
    stored = newer(stored, accepted);
    standing = newer(standing, accepted);
  } else if (isBelowMinimum(errors)) {
    standing = newer(standing, { change: number, selection, errors });
  }
  return {
    ...show(state, { ...changes, waiting: without(changes, number), stored, standing }),
    // A refused change may leave behind a selection that was too small before it.
    errors: standing?.change === number ? errors : [...errors, ...(standing?.errors ?? [])],
  };
};

/** The request failed. Until the gateway is asked, the change counts as not made. */
export const fail = (state: SelectionState, number: number): Step => {
  const { changes } = state;
  if (!changes.waiting.has(number)) return {};
  const doubtful = Math.max(changes.doubtful ?? 0, number);
  return {
    ...show(state, { ...changes, waiting: without(changes, number), doubtful }),
    errors: changes.standing?.errors ?? state.errors,
  };
};

/** The cart that was read after a save: prices, limits and SKUs for the selection that was saved. */
export const refresh = (state: SelectionState, number: number | undefined, cart: Selection): Step => {
  const { changes } = state;
  const renew = (version?: Version) =>
    version && version.change === number ? { ...version, selection: mergeCart(cart, version.selection) } : version;
  const standing = renew(changes.standing);
  if (standing === changes.standing) return { changes: { ...changes, stored: renew(changes.stored) } };
  const stored = changes.stored?.change === number ? standing : changes.stored;
  return show(state, { ...changes, standing, stored });
};

/** The gateway must be asked what it has: a failed request may have reached it, and no later save tells. */
export const isInDoubt = ({ doubtful = 0, stored, waiting, newest, sent }: Changes) =>
  doubtful > (stored?.change ?? 0) && waiting.size === 0 && newest === sent;

/** What the gateway has after a failed request, if nothing was changed since it was asked. */
export const resolveDoubt = (state: SelectionState, newest: number, cart: Selection): Step => {
  const { changes } = state;
  const { doubtful = 0, stored, standing } = changes;
  if (!isInDoubt(changes) || changes.newest !== newest) return {};
  const certain: Changes = { ...changes, doubtful: undefined };
  if (stored && describesSame(stored.selection, cart)) return { changes: certain };
  const version = { change: doubtful, selection: cart };
  return show(state, { ...certain, stored: version, standing: newer(standing, version) });
};

/** Going back to what the gateway has. A save that is still on its way would undo that, so then it is a change itself. */
export const restore = (state: SelectionState, selection: Selection): Step => {
  const { changes } = state;
  if (Number.isNaN(getLoadMark(changes))) return change(state, selection);
  return { selection, wasSelectionChanged: false, changes: { ...changes, standing: changes.stored } };
};

/** Taken when a cart is asked for, and shown with the answer. */
export const getLoadMark = ({ newest, sent, waiting }: Changes) =>
  waiting.size === 0 && newest === sent ? newest : Number.NaN;

/** Whether a loaded cart may lack a change that was made, or was on its way, when it was asked for. */
export const isOutdated = (changes: Changes, mark?: number) =>
  mark === undefined ? changes.waiting.size > 0 : getLoadMark(changes) !== mark;
