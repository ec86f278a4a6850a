/*
 * Tests a section alone, sections in a group, and the nesting that is refused. Most tests render
 * under a theme, press headers by their accessible name and read back which ones report themselves
 * as expanded. A lone section needs its owner to pass the new state, whereas a group keeps that
 * state itself, so the two are checked in different ways.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { Accordion } from './Accordion';

const show = (content: ReactNode) => render(<VantileThemeProvider brand="dunmoric">{content}</VantileThemeProvider>);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Lists the labels in screen order, not in the order of the presses. The query variant returns an
 * empty list when all are closed, where a get variant would throw.
 */
const getOpen = () =>
  screen.queryAllByRole('button', { expanded: true }).map((header) => header.props.accessibilityLabel);

describe('Accordion', () => {
  it('asks its owner to open and close', () => {
    const calls: unknown[] = [];
    const props = {
      headline: 'Nutrition',
      onStateChange: (open: boolean) => calls.push(open),
      onPress: () => calls.push('press'),
    };
    const { rerender } = render(<Accordion {...props}>640 kcal</Accordion>);
    press('Nutrition');
    // The press has only reported the wish for true. The content stays away until the owner
    // renders the section with `expanded`.
    expect(screen.queryByText('640 kcal')).toBeNull();

    rerender(
      <Accordion {...props} expanded>
        640 kcal
      </Accordion>,
    );
    expect(screen.getByTestId('accordion-panel-text')).toHaveTextContent('640 kcal');
    press('Nutrition');
    // Each press adds two entries, first the wanted state and then the plain press. The second
    // press starts from an open section and so asks for false.
    expect(calls).toEqual([true, 'press', false, 'press']);
  });

  it('gives the chevron its side, and less room inside another section', () => {
    show(
      <Accordion headline="Cooking" chevronPlacement="right" expanded>
        <Accordion headline="Step 1" testID="step" expanded>
          Boil
        </Accordion>
        <View>
          <Accordion headline="Wrapped" testID="wrapped" expanded>
            Boil
          </Accordion>
        </View>
      </Accordion>,
    );
    // The chevron's side gets the wide padding: 48 on the right here, and on the left for the two
    // inner sections, whose chevron keeps its default place.
    expect(screen.getByTestId('accordion-panel-container')).toHaveStyle({ paddingLeft: 8, paddingRight: 48 });
    expect(screen.getByTestId('step-panel-container')).toHaveStyle({ paddingLeft: 40, paddingRight: 4 });
    // A section inside a View gets the 48 and 8 of a first level, unlike the direct child above
    // with 40 and 4.
    expect(screen.getByTestId('wrapped-panel-container')).toHaveStyle({ paddingLeft: 48, paddingRight: 8 });
    // The chevron is hidden from screen readers, and the query skips such elements unless told
    // otherwise. Its box is 24 wide at the second level instead of 32.
    expect(screen.getByTestId('step-headline-left-chevron-container', { includeHiddenElements: true })).toHaveStyle({
      width: 24,
    });
  });
});

describe('Accordion.Group', () => {
  // The `false` and the mapped array check how children are counted: the group drops the one and
  // flattens the other, so A, B and C get the indices 0, 1 and 2. C's own `expanded` has no
  // effect, because the group overwrites it.
  const showGroup = (props: ComponentProps<typeof Accordion.Group>) =>
    show(
      <Accordion.Group {...props}>
        {false}
        {['A', 'B'].map((headline) => (
          <Accordion key={headline} headline={headline} />
        ))}
        <Accordion headline="C" expanded />
      </Accordion.Group>,
    );

  it('keeps one section open at most', () => {
    // Single mode reads only `initialExpandedIndex`, so the list with 1 and 2 opens nothing.
    showGroup({ initialExpandedIndex: 0, initialExpandedIndices: [1, 2] });
    expect(getOpen()).toEqual(['A']);
    press('C');
    expect(getOpen()).toEqual(['C']);
    press('C');
    expect(getOpen()).toEqual([]);
  });

  it('keeps any number open', () => {
    // Multiple mode ignores the single index 2 and starts with 0 and 1. Pressing A leaves 1, and
    // pressing C adds 2, hence B and C.
    showGroup({ expansionMode: 'multiple', initialExpandedIndex: 2, initialExpandedIndices: [0, 1] });
    press('A');
    press('C');
    expect(getOpen()).toEqual(['B', 'C']);
  });

  it('tells a section what its press asks for before it opens it', () => {
    const onStateChange = jest.fn(() => expect(getOpen()).toEqual([]));
    show(
      <Accordion.Group>
        <Accordion headline="A" expanded onStateChange={onStateChange} />
      </Accordion.Group>,
    );
    press('A');
    // The section says `expanded`, but the group passes false, so the press asks for true.
    expect(onStateChange).toHaveBeenCalledWith(true);
    expect(getOpen()).toEqual(['A']);
  });

  it('divides neighbours only', () => {
    // Three sections have two gaps, so no divider follows the last one.
    showGroup({ withDivider: true });
    expect(screen.getAllByTestId(/^accordion-divider/).map(({ props }) => props.testID)).toEqual([
      'accordion-divider-0',
      'accordion-divider-1',
    ]);
  });

  it('keeps the content of an open section mounted when a section is added', () => {
    const onMount = jest.fn();
    const Content = () => {
      // With an empty dependency list the effect runs once per mount, so a second call would mean
      // that the content was thrown away and built again.
      useEffect(onMount, []);
      return null;
    };
    const group = (hasUtensils: boolean) => (
      <Accordion.Group withDivider initialExpandedIndex={0}>
        <Accordion headline="Ingredients">
          <Content />
        </Accordion>
        {hasUtensils && <Accordion headline="Utensils" />}
      </Accordion.Group>
    );
    // The second render puts a divider and a section after the first one, whose key must stay the
    // same for React to keep it.
    render(group(false)).rerender(group(true));
    expect(screen.getByTestId('accordion-divider-0')).toBeTruthy();
    expect(onMount).toHaveBeenCalledTimes(1);
  });
});

describe('children that are not allowed', () => {
  // React logs errors thrown while rendering even when the test expects them.
  beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
  afterEach(() => jest.restoreAllMocks());

  const section = <Accordion headline="Deepest" />;

  // The outer sections are open because a closed one renders no panel, and its children would
  // never be reached. The last case shows that groups in between don't start the count of levels
  // afresh.
  it.each<[string, ReactNode, string]>([
    ['a number in a group', <Accordion.Group key="a">{7}</Accordion.Group>, 'only accepts Accordion'],
    [
      'a third level',
      <Accordion key="b" headline="1" expanded>
        <Accordion headline="2" expanded>
          {section}
        </Accordion>
      </Accordion>,
      'more than one level',
    ],
    [
      'a third level within groups',
      <Accordion key="c" headline="1" expanded>
        <Accordion.Group initialExpandedIndex={0}>
          <Accordion headline="2">
            <Accordion.Group>{section}</Accordion.Group>
          </Accordion>
        </Accordion.Group>
      </Accordion>,
      'more than one level',
    ],
  ])('refuses %s', (_, content, message) => {
    expect(() => show(content)).toThrow(message);
  });
});
