/*
 * Plays the part of the native sheets: calls from the module open, close and resize a sheet by its
 * tag, and events go back through the drawing. The list of open tags, in the order of opening,
 * decides which sheet is uppermost.
 */
import type { Clock } from './clock';
import type { Drawing } from './drawing';
import { find } from './drawnNode';

/** How long a sheet moves. */
const MOVE = 60;

/** The native side of bottom sheets. A closed one keeps what it holds, and nobody sees it. */
export const createSheets = (drawing: Drawing, clock: Clock) => {
  const open: number[] = [];
  const getSheet = (sheet: number) => find(drawing.getTrees(), ({ tag }) => tag === sheet);
  const move = () => new Promise<void>((resolve) => clock.add(resolve, MOVE));

  return {
    // Tags are looked up afresh each time, so a sheet that has left the trees is passed over.
    getUppermost: () => open.map(getSheet).filter(Boolean).at(-1),
    module: {
      presentByRef: async (tag: number, index: number) => {
        if (open.includes(tag)) throw new Error('The sheet is open already');
        open.push(tag);
        const state = { index, position: 300, detent: 0.6 };
        drawing.fire(getSheet(tag), 'topWillPresent', state);
        await move();
        drawing.fire(getSheet(tag), 'topDidPresent', state);
      },
      dismissByRef: async (tag: number) => {
        if (!open.includes(tag)) return;
        drawing.fire(getSheet(tag), 'topWillDismiss');
        await move();
        // The tag goes only after the move, so a sheet on its way out still counts as open.
        open.splice(open.indexOf(tag), 1);
        drawing.fire(getSheet(tag), 'topDidDismiss');
      },
      resizeByRef: async (tag: number, index: number) => {
        drawing.fire(getSheet(tag), 'topDetentChange', { index, position: 100, detent: 0.9 });
      },
    },
  };
};
