import { host } from '@simulator/testing/host';
import { openInHost } from './events';

afterEach(() => jest.useRealTimers());

it('opens a screen of the host once for a double press, and again for who comes back or waits in vain', async () => {
  jest.useFakeTimers();
  const answers: (() => void)[] = [];
  host.answer('openMyProfile', () => new Promise<void>((resolve) => answers.push(resolve)));
  const press = () => openInHost('openMyProfile');

  const first = press();
  const second = press();
  await jest.advanceTimersByTimeAsync(100);
  expect(answers).toHaveLength(1);

  answers[0]?.();
  await Promise.all([first, second]);
  void press();
  await jest.advanceTimersByTimeAsync(1000);
  void press();
  await jest.advanceTimersByTimeAsync(0);
  expect(answers).toHaveLength(3);
});
