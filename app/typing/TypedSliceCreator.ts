import type { StateCreator } from 'zustand';

/** Creates one slice of a store that is put together from several. */
export type TypedSliceCreator<Store, Slice> = StateCreator<Store, [], [], Slice>;
