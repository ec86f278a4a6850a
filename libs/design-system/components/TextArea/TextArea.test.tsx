/*
 * Checks that the height of a text area follows the font scale within limits.
 */
import { render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';
import { TextArea } from './TextArea';

afterEach(() => jest.restoreAllMocks());

// A scale of 0.8 leaves 96 as it is, 1.5 gives 96 × 1.5 = 144, and 3 counts as 2, so 50 becomes
// 100.
it.each([
  [0.8, undefined, 96],
  [1.5, undefined, 144],
  [3, 50, 100],
])('at a font scale of %d and a height of %p has room for text %d high', (fontScale, height, expected) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  render(<TextArea label="Instructions" height={height} />);

  const input = screen.getByLabelText('Instructions');
  expect(input).toHaveStyle({ height: expected });
  expect(input.props).toMatchObject({ multiline: true, textAlignVertical: 'top', testID: 'text-area' });
});
