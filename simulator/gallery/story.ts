import type { ReactNode } from 'react';

/** One component in its states: each state under the words that name it. A state that needs hooks is a component. */
export type Story = Record<string, () => ReactNode>;
