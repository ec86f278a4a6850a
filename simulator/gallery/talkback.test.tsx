/*
 * Renders each gallery story as on Android and fails when an accessible element that is no control
 * sits inside another accessible element. The story names come from the directory listing, so a
 * new story file is covered without being registered here. `findDoubleStops` walks the rendered
 * tree and returns the offending pairs, which makes an empty list the passing result.
 */
import { readdirSync } from 'node:fs';
import { VantileThemeProvider } from '@libs/design-system';
import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import type { Story } from './story';

// TalkBack stops at each element that is marked as accessible, also inside another one.
beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const select = (choices: Record<string, unknown>) => ('android' in choices ? choices.android : choices.default);
  jest.spyOn(Platform, 'select').mockImplementation(select as typeof Platform.select);
});
afterEach(() => jest.restoreAllMocks());

const CONTROLS = ['button', 'link', 'radio'];

/** Elements at which TalkBack stops within another stop, although they are no controls, as "outer > inner". */
const findDoubleStops = (node: ReactTestInstance, outer?: string): string[] => {
  const { accessible, accessibilityLabel, accessibilityRole, importantForAccessibility, testID } = node.props;
  // A hidden element takes its whole subtree out of the walk.
  if (importantForAccessibility === 'no-hide-descendants' || node.props['aria-hidden'] === true) return [];
  // Composite components pass the same props down to their host element. Counting host elements
  // alone, whose type is a string, keeps one stop from being reported as nested in itself.
  const isStop = typeof node.type === 'string' && accessible === true;
  const name = accessibilityLabel || testID || node.type;
  return [
    ...(isStop && outer && !CONTROLS.includes(accessibilityRole) ? [`${outer} > ${name}`] : []),
    ...node.children.flatMap((child) =>
      typeof child === 'string' ? [] : findDoubleStops(child, isStop ? name : outer),
    ),
  ];
};

const stories = readdirSync(`${__dirname}/stories`).map((file) => file.replace('.tsx', ''));

it.each(stories)('gives TalkBack one stop for each control: %s', async (name) => {
  const { story } = require(`./stories/${name}`) as { story: Story };
  render(
    <VantileThemeProvider brand="tovalo">
      {Object.entries(story).map(([state, State]) => (
        <State key={state} />
      ))}
    </VantileThemeProvider>,
  );
  // Lets pending effects and state updates settle before the tree is inspected.
  await act(async () => {});
  expect(findDoubleStops(screen.UNSAFE_root)).toEqual([]);
});
