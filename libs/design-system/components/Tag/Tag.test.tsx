/*
 * Checks `Tag` and the components `TagStatic`, `TagAction` and `TagFilter` side by side: what they
 * speak, which role they take on each platform, and which look wins when several apply. Colours
 * are compared with each other rather than with fixed values, so the cases don't depend on what
 * the theme's tokens stand for.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet, View } from 'react-native';
import { TagAction } from '../TagAction/TagAction';
import { TagFilter } from '../TagFilter/TagFilter';
import { TagStatic } from '../TagStatic/TagStatic';
import { Tag } from './Tag';

/**
 * The parts within a tag are hidden from accessibility, and queries skip such elements without
 * this.
 */
const hidden = { includeHiddenElements: true };
const getStyle = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID, hidden).props.style);

// Also puts back the `Platform.OS` that a case replaced, so the next one starts on the usual
// platform.
afterEach(() => jest.restoreAllMocks());

it('speaks its label once, as one element without a role', () => {
  render(<Tag>Vegan</Tag>);

  const tag = screen.getByLabelText('Vegan');
  expect(tag.props).toMatchObject({ testID: 'tag', accessible: true });
  expect(tag.props.accessibilityRole).toBeUndefined();
  // The text is drawn, but a query without `hidden` must not find it: otherwise the label could be
  // spoken twice.
  expect(screen.queryByText('Vegan')).toBeNull();
});

// The state differs with the role: a switch is `checked`, a button is `selected`.
it.each([
  ['ios', 'switch', { checked: true }],
  ['android', 'button', { selected: true }],
] as const)('tags that can be selected are on %s a %s, %j', (os, role, state) => {
  // Replaced before rendering, so that the tags take their role for this platform.
  jest.replaceProperty(Platform, 'OS', os);
  const onPress = jest.fn();
  render(
    <View>
      <Tag type="interactive" selected onPress={onPress}>
        Tag
      </Tag>
      <TagAction selected onPress={onPress}>
        Action
      </TagAction>
      <TagFilter selected onPress={onPress}>
        Filter
      </TagFilter>
      <TagFilter disabled onPress={onPress}>
        Off
      </TagFilter>
    </View>,
  );
  for (const name of ['Tag', 'Action', 'Filter']) fireEvent.press(screen.getByRole(role, { name, ...state }));
  fireEvent.press(screen.getByRole(role, { name: 'Off', disabled: true }));
  // Four tags were pressed, but the disabled one must not report it.
  expect(onPress).toHaveBeenCalledTimes(3);
  // The minimum size belongs to the outer element, the one that is pressed.
  expect(getStyle('tag')).toMatchObject({ minWidth: 48, minHeight: 48 });
});

// `selected` is left out here, not false: on iOS the role is then `button` instead of `switch`.
it('is a plain button where there is nothing to select', () => {
  render(<TagAction>Open filters</TagAction>);
  expect(screen.getByRole('button', { name: 'Open filters' })).toBeOnTheScreen();
});

it("takes the caller's colours until it is selected or disabled", () => {
  const colors = { color: 'global.color.mint.800', backgroundColor: 'global.color.mint.100' } as const;
  const { rerender } = render(<Tag {...colors}>New</Tag>);
  // The look at rest, in the caller's colours, to compare the later ones with.
  const [text, background] = [getStyle('text').color, getStyle('tag-container').backgroundColor];

  rerender(
    <Tag {...colors} selected>
      New
    </Tag>,
  );
  const selected = getStyle('text').color;
  expect(selected).not.toBe(text);
  expect(getStyle('tag-container').backgroundColor).not.toBe(background);

  rerender(
    <Tag {...colors} selected disabled>
      New
    </Tag>,
  );
  // `selected` is still set, so the text must differ from both earlier colours to show that
  // disabled wins over it.
  expect([text, selected]).not.toContain(getStyle('text').color);
});

// A leading icon is passed as well, to show that `iconOnly` leaves it out.
it('shows only the icon when told to, and still speaks the label', () => {
  render(
    <TagStatic iconOnly="CheckmarkFilled16" leadingIcon="CloseOutline16">
      Chosen
    </TagStatic>,
  );
  expect(screen.getByLabelText('Chosen')).toBeTruthy();
  expect(screen.getByTestId('tag-static-only-icon', hidden)).toBeTruthy();
  expect(screen.queryByTestId('tag-static-leading-icon', hidden)).toBeNull();
  // Searches hidden elements too, so the text is not drawn at all, rather than just kept from the
  // screen reader.
  expect(screen.queryByText('Chosen', hidden)).toBeNull();
});

it('lets the pressed look of a selected filter win over all others', () => {
  render(<TagFilter selected>Quick</TagFilter>);
  const atRest = getStyle('tag-filter-container').backgroundColor;
  // Fired without its `pressOut`, this holds the tag down while the colour is read.
  fireEvent(screen.getByTestId('tag-filter'), 'pressIn');
  const pressed = getStyle('tag-filter-container').backgroundColor;
  fireEvent(screen.getByTestId('tag-filter'), 'pressOut');

  expect(pressed).not.toBe(atRest);
  // Letting go must bring back the selected look, with nothing left of the pressed one.
  expect(getStyle('tag-filter-container').backgroundColor).toBe(atRest);
});
