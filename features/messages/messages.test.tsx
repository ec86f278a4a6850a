/*
 * Tests the messages stack against a simulated host, which records the events it gets and can be
 * told how to answer. The first group follows the customer's choice about notifications into
 * analytics, and checks the brand of the imitated notification. The second covers counting,
 * marking, sorting and deleting in the inbox, partly through the screen and partly through the
 * orchestrator alone.
 */
import { host } from '@simulator/testing/host';
import { renderRoot } from '@simulator/testing/renderRoot';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { InboxOrchestrator } from './inbox/InboxOrchestrator';

const STACK = 'CommsStack';

beforeEach(() => {
  for (const level of ['debug', 'log'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
});

describe('the question before notifications', () => {
  it('has the host ask, and reports what the customer chose', async () => {
    const { user, unmount } = await renderRoot(STACK, { customer: 'active' });
    // An event without a user_action yields an empty array, which flatMap drops.
    const track = () =>
      host.tracked.flatMap(({ argument = {} }) => (argument.parameters as { user_action?: string })?.user_action ?? []);

    await user.press(await screen.findByRole('button', { name: 'Continue' }));
    expect(host.events.map(({ name }) => name)).toContain('requestPushNotificationPermission');
    // 'Enable' is tracked only when the host's answer comes back as an event, hence the wait.
    await waitFor(() => expect(track()).toEqual(['impression', 'Yes', 'impression', 'Enable']));
    expect(host.tracked.at(-1)?.argument).toMatchObject({ destinations: ['Firebase', 'Adjust'] });

    host.chooseAnswer('requestPushNotificationPermission', 'denied');
    await user.press(screen.getByRole('button', { name: 'Continue' }));
    // Skips the four actions of the first round. The screen was not opened anew, so this round has
    // three.
    await waitFor(() => expect(track().slice(4)).toEqual(['Yes', 'impression', 'Disable']));
    expect(host.tracked.at(-1)?.argument).toMatchObject({ destinations: ['Firebase'] });

    unmount();
    host.emit('pushNotificationPermissionStatusChanged', { status: 'granted' });
    // Still 4 + 3: the screen removed its listener when it unmounted, so the late answer isn't
    // counted.
    expect(track()).toHaveLength(7);
  });

  it.each([
    ['readyToEat', 'Korvane_'],
    ['brannoc', 'Tovalo'],
  ])('imitates a notification of the brand, for %s', async (customer, name) => {
    await renderRoot(STACK, { customer });
    expect(await screen.findByText(name)).toBeOnTheScreen();
    // A text key on the screen would mean that its translation wasn't found.
    expect(screen.queryByText(/pushNotification/)).toBeNull();
  });
});

describe('the inbox', () => {
  const renderInbox = () => renderRoot(STACK, { props: { initialRouteName: 'Inbox' }, customer: 'active' });

  it('counts the unread messages, and marks them as read', async () => {
    // Holds the host's reply back until the test calls it, so that the count of 2 can be seen
    // before it changes.
    let answer = () => {};
    host.answer('readAllSalesforceInboxMessages', async () => {
      await new Promise<void>((resolve) => {
        answer = resolve;
      });
      host.updateInbox((messages) => messages.map((message) => ({ ...message, isRead: true })));
    });
    await renderInbox();
    expect(await screen.findByText(/^You have 2 unread messages/)).toBeOnTheScreen();
    answer();
    expect(await screen.findByText(/^You have 0 unread messages/)).toBeOnTheScreen();
    expect(host.events.filter(({ name }) => /inbox/i.test(name))).toEqual([
      { name: 'inboxTabOpen' },
      { name: 'readAllSalesforceInboxMessages', argument: { payload: 'null' } },
    ]);

    // The three drags fall within the pause that ends a scroll, so they make one event.
    for (let drag = 0; drag < 3; drag++) fireEvent(screen.getByText('Inbox placeholder'), 'scrollEndDrag');
    await waitFor(() => expect(host.events.filter(({ name }) => name === 'inboxScrolled')).toHaveLength(1));
  });

  it('still shows its messages when the host refuses to mark them', async () => {
    const log = jest.spyOn(console, 'error').mockImplementation(() => undefined);
    const refuse = () => Promise.reject(new Error('Not now'));
    // Both refusals must be in place before rendering, since the screen sends these events as it
    // opens.
    host.answer('inboxTabOpen', refuse);
    host.answer('readAllSalesforceInboxMessages', refuse);
    await renderInbox();
    await waitFor(() => expect(log).toHaveBeenCalledTimes(2));
    expect(screen.getByText(/^You have 2 unread messages/)).toBeOnTheScreen();
  });

  it('lists the newest first, and deletes through the host', async () => {
    await renderRoot(STACK);
    const inbox = new InboxOrchestrator();
    // One missing date, one that can't be parsed, one text and one number. Date.UTC counts months
    // from 0, so 2 is March.
    const dates = { undated: undefined, broken: 'soon', january: '2024-01-01', march: Date.UTC(2024, 2, 1) };
    host.push('inboxSalesforce', { messages: Object.entries(dates).map(([id, sendDate]) => ({ id, sendDate })) });

    // Messages without a usable date come last, in the order they were pushed. toEqual ignores a
    // sendDate that is undefined.
    expect(await inbox.fetchMessages()).toEqual([
      { id: 'march', sendDate: '2024-03-01T00:00:00.000Z' },
      { id: 'january', sendDate: '2024-01-01T00:00:00.000Z' },
      { id: 'undated' },
      { id: 'broken' },
    ]);
    // An empty list sends nothing, which is why one delete event is expected below and not two.
    await inbox.deleteMessages([]);
    await inbox.deleteMessages(['march', 'broken']);
    expect(host.events.filter(({ name }) => name.startsWith('delete'))).toHaveLength(1);
    // 'january' and 'undated' are left, and neither has been marked as read.
    expect(await inbox.getUnreadMessagesCount()).toBe(2);
  });
});
