import { renderRoot } from '@simulator/testing/renderRoot';
import { fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { splitInstructions } from './components/CookingStepDescription';
import { mockRecipeData } from './recipe/mockRecipeData';
import { SCREEN_WIDTH } from './useCookingSteps';

const STACK = 'CookingModeStack';

const stopAt = (pages: number) =>
  fireEvent(screen.getByTestId('cooking-steps-pager'), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x: pages * SCREEN_WIDTH } },
  });

beforeEach(() => {
  for (const level of ['debug', 'log'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
});

it('changes the step by button and by swiping, and stops at both ends', async () => {
  const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const { user } = await renderRoot(STACK);
  expect(await screen.findByText('Step 1/6')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Previous' })).toBeDisabled();

  await user.press(screen.getByRole('button', { name: 'Next' }));
  expect(screen.getByText('Step 2/6')).toBeOnTheScreen();
  expect(speak.mock.calls).toEqual([['Step 2/6']]);
  stopAt(-0.6);
  expect(screen.getByText('Step 2/6')).toBeOnTheScreen();
  stopAt(5);
  expect(screen.getByText('Step 6/6')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  stopAt(6);
  expect(screen.getByText('Step 6/6')).toBeOnTheScreen();
});

it('opens the route that the host names', async () => {
  await renderRoot(STACK, { props: { initialRouteName: 'PastDeliveries' } });
  expect(await screen.findByText('PastDeliveries')).toBeOnTheScreen();
  expect(screen.queryByText('Step 1/6')).toBeNull();
});

it.each([
  ['<p>• Chop.\n• <b>Fry</b> it.</p>\n<p><em>Enjoy!</em></p>', ['Chop.', 'Fry it.\nEnjoy!']],
  ['First • then •  • done', ['First', 'then', 'done']],
  ['• Boil at < 100 degrees • never read', ['Boil at']],
  ['<p> </p>', []],
])('splits "%s" into instructions', (html, instructions) => expect(splitInstructions(html)).toEqual(instructions));

it('has a recipe whose steps use only its own ingredients and utensils', () => {
  const known = new Set([...mockRecipeData.ingredients, ...mockRecipeData.utensils].map(({ id }) => id));
  expect(known.size).toBe(19);
  expect(mockRecipeData.steps.map(({ instructionsHTML }) => splitInstructions(instructionsHTML).length)).toEqual([
    2, 3, 2, 3, 3, 3,
  ]);
  for (const { ingredients, utensils } of mockRecipeData.steps) {
    expect([...ingredients, ...utensils].every((id) => known.has(id))).toBe(true);
  }
});
