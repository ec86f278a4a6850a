import { setupListeners } from '@bridge/repositories/setupListeners';
import { setMockTracerProvider } from '@libs/tracing/storedProvider';
import { WebTracerProvider } from '@opentelemetry/sdk-trace-web';
import { host } from '@simulator/testing/host';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { ExternalLinkScreen } from './ExternalLinkScreen';

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));

beforeAll(() => setMockTracerProvider(new WebTracerProvider()));

it.each([
  [{ params: { url: 'https://www.korvane.example/program' } }, 'https://www.korvane.example/program', false],
  [{}, '', true],
])('shows the page of the route %j until the customer leaves', async (route, uri, isCovered) => {
  jest.spyOn(console, 'debug').mockImplementation();
  await setupListeners();
  host.tracked.length = 0;
  const goBack = jest.fn();
  render(<ExternalLinkScreen route={route} navigation={{ goBack }} />);
  await settle();

  expect(screen.getByTestId('webview').props.source).toEqual({ uri });
  expect(screen.queryByTestId('webview-loading') !== null).toBe(isCovered);
  const shown = host.tracked.filter(({ name }) => name === 'analytics.event');
  expect(shown).toEqual([
    expect.objectContaining({
      argument: expect.objectContaining({
        defaultParams: {
          eventName: 'ExternalLinkScreen_ScreenShow',
          eventCategory: 'externalLinkView',
          eventAction: 'pageView',
          eventLabel: 'QLMB | Home | Webview Screen',
          screenName: 'External Link Screen',
          tribe: 'RTE Expansion',
        },
      }),
    }),
  ]);

  await userEvent.press(screen.getByTestId('closeExternalLinkView'));
  expect(goBack).toHaveBeenCalledTimes(1);
});
