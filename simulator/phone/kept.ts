/** What the simulator's page sets for every phone from now on: the host's flags, its remote content and its answers. */
const keys = { flags: 'simulator:flags', content: 'simulator:content', answers: 'simulator:answers' } as const;

type Kept = { flags: Record<string, boolean>; content: Record<string, unknown>; answers: Record<string, string> };

export const readKept = <Kind extends keyof Kept>(kind: Kind): Kept[Kind] =>
  JSON.parse(localStorage.getItem(keys[kind]) ?? '{}');

export const keep = <Kind extends keyof Kept>(kind: Kind, record: Kept[Kind]) =>
  localStorage.setItem(keys[kind], JSON.stringify(record));
