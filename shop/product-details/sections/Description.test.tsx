import type { ShoppableProductDetailsFragment } from '@graphql';
import { render, screen, userEvent } from '@testing-library/react-native';
import { DataProvider } from '../data/DataProvider';
import { Description } from './Description';

const open = (words: number) => {
  const text = Array.from({ length: words - 1 }, (_, index) => `word${index + 1}`).join(' ');
  const productDetails = {
    product: { description: `<p>${text} <a href="https://farm.example">end</a></p>` },
  } as ShoppableProductDetailsFragment;
  render(
    <DataProvider productDetails={productDetails}>
      <Description showHeadline={false} />
    </DataProvider>,
  );
};

it('shows a description of 27 words whole, whatever markup it has', () => {
  open(27);
  expect(screen.getByText(/end$/)).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

it('cuts a longer one until the customer asks for the rest', async () => {
  open(28);
  expect(screen.queryByText(/end$/)).toBeNull();
  await userEvent.press(screen.getByRole('button'));
  expect(screen.getByText(/end$/)).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
