import { act, screen } from '@testing-library/react-native';
import { gatewayControls } from '../gateway/controls';
import type { Fault } from '../gateway/faults';
import { leaveRoot, renderRoot } from '../testing/renderRoot';

export type Opening = Parameters<typeof renderRoot>;

const SPOKEN = ['accessibilityLabel', 'accessibilityHint', 'aria-label'];
const MEANINGLESS = /undefined|\bnull\b|NaN|\{\{/;

type Shown = ReturnType<typeof screen.toJSON> | string;

/** Everything that can be read or heard, also in what is closed. */
const listTexts = (node: Shown): string[] => {
  if (!node) return [];
  if (typeof node === 'string') return [node];
  if (Array.isArray(node)) return node.flatMap(listTexts);
  const spoken = SPOKEN.flatMap((name) => node.props[name] ?? []).map(String);
  return [...spoken, ...(node.children ?? []).flatMap(listTexts)];
};

let unanswered = 0;
const { fetch } = globalThis;
globalThis.fetch = async (...request) => {
  unanswered += 1;
  try {
    return await fetch(...request);
  } finally {
    unanswered -= 1;
  }
};

const settle = () =>
  act(async () => {
    for (let quiet = 0; quiet < 4; quiet = unanswered > 0 ? 0 : quiet + 1) {
      await new Promise((resolve) => setTimeout(resolve, 3));
    }
  });

/** React names what broke, also where only an empty place is left of it. */
const findCrashes = (logged: unknown[][]) =>
  logged.flatMap((parts) => {
    const isCrash = parts.some((part) => String(part).includes('error occurred in'));
    return isCrash ? `a crash: ${parts.find((part) => part instanceof Error) ?? parts.join(' ')}` : [];
  });

/** Opens a screen as after a first launch, while the gateway has a fault, and tells what is wrong with it. */
export const findFaults = async (opening: Opening, match?: string, fault: Fault = {}) => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  if (match) gatewayControls.fail(match, fault);
  await renderRoot(...opening);
  await settle();

  const texts = listTexts(screen.toJSON());
  const asked = [...new Set(gatewayControls.requests.map(({ operation, path }) => operation ?? path))];
  const faults = [...findCrashes(logged.mock.calls), ...texts.filter((text) => MEANINGLESS.test(text))];
  await leaveRoot();
  logged.mockRestore();
  jest.clearAllMocks(); // They would keep every screen that was logged.
  return { texts, asked, faults };
};
