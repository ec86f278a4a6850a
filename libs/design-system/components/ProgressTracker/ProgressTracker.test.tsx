/*
 * Tests the tracker through what a user sees, hears and presses, and the calculation of the step
 * width on its own. Rendered cases look steps up by their spoken label or by the default test id,
 * which counts from 0.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { PixelRatio } from 'react-native';
import { ProgressTracker } from './ProgressTracker';
import { getStepWidth } from './useLayouts';

/**
 * Discs and bars stand in rows marked aria-hidden, so queries for what is in them need this.
 */
const hidden = { includeHiddenElements: true };
const steps = ['Plan', 'Meals', 'Address', 'Payment'].map((title) => ({ title }));

afterEach(() => jest.restoreAllMocks());

// Gaps lie only between the steps in view: three steps have two, so (360 - 8) / 3, and seven steps
// of which five fit have four, so (360 - 16) / 5. In the last row an equal share would be 360 / 4
// = 90, so the minimum of 144 wins.
it.each([
  // containerWidth, width, steps, at most, gap
  [0, 48, 3, 5, 4, 0],
  [360, 48, 3, 5, 4, (360 - 8) / 3],
  [360, 48, 7, 5, 4, (360 - 16) / 5],
  [360, 144, 7, 4, 0, 144],
])('in %d dp, steps at least %d wide (%d, %d at once, %d apart) get %d each', (...values) => {
  const [containerWidth, width, numberOfSteps, maxNumberOfSteps, gap, expected] = values;
  expect(getStepWidth({ containerWidth, width, numberOfSteps, maxNumberOfSteps, gap })).toBeCloseTo(expected);
});

it('refuses steps too narrow to be touched, at whatever font size', () => {
  // React logs errors thrown while rendering, and here one is expected.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  const renderWith = (width: number) => render(<ProgressTracker steps={steps} activeStepIndex={0} width={width} />);
  // The limit applies to the width before scaling: 47 is refused although doubling would make it
  // 94.
  expect(() => renderWith(47)).toThrow('Width of the ProgressTracker must be at least 48');
  expect(() => renderWith(48)).not.toThrow();
});

it.each<ComponentProps<typeof ProgressTracker>['variant']>(['number', 'text'])(
  'tells where each step stands and reports presses without moving (%s)',
  (variant) => {
    const onStepIndexChange = jest.fn();
    render(
      <ProgressTracker variant={variant} steps={steps} activeStepIndex={1} onStepIndexChange={onStepIndexChange} />,
    );
    const step = screen.getByLabelText('Address, Progress Tracker');
    fireEvent.press(step);

    // One call, with the index of "Address" counted from 0. The step with index 1 is still the
    // current one afterwards.
    expect(onStepIndexChange.mock.calls).toEqual([[2]]);
    expect(step).toHaveAccessibilityValue({ text: 'next Step, 3 of 4' });
    expect(screen.getByTestId('step-1')).toHaveAccessibilityValue({ text: 'current Step, 2 of 4' });
  },
);

it('checks off the numbers of completed steps, all of them at the end', () => {
  const { rerender } = render(<ProgressTracker steps={steps} activeStepIndex={1} />);
  expect(screen.getAllByTestId(/-checkmark$/, hidden)).toHaveLength(1);
  expect(screen.getByText('2', hidden)).toBeTruthy();
  // An index one past the last step leaves no step current and completes all four.
  rerender(<ProgressTracker steps={steps} activeStepIndex={4} />);
  expect(screen.getAllByTestId(/-checkmark$/, hidden)).toHaveLength(4);
});

it('gives its labels to the steps that have none of their own', () => {
  render(
    <ProgressTracker
      testID="slides"
      variant="text"
      steps={[{ title: '' }, { title: '', componentAccessibilityLabel: 'Last slide' }]}
      activeStepIndex={0}
      componentAccessibilityLabel="Steps progress"
      stepAccessibilityLabel={(_, index, total) => `Step ${index + 1} of ${total}`}
    />,
  );
  expect(screen.getByTestId('slides')).toBeTruthy();
  // The empty title is dropped from the label, so no comma precedes the rest.
  expect(screen.getByLabelText('Steps progress')).toHaveAccessibilityValue({ text: 'Step 1 of 2' });
  // A step's own label wins over the tracker's.
  expect(screen.getByLabelText('Last slide')).toBeTruthy();
});
