/*
 * Supplies the one inbox that every signed-in customer starts with, newest message first, two
 * unread and one read; a guest gets an empty list from `createHost` instead of this one.
 */
import type { InboxMessage } from '@bridge/repositories/inbox';

export const inboxMessages: InboxMessage[] = [
  {
    id: 'box-on-its-way',
    title: 'Your box is on its way',
    body: 'It arrives today between 8 am and 6 pm.',
    sendDate: '2027-01-04T08:15:00Z',
    isRead: false,
  },
  {
    id: 'new-menu',
    title: 'The new menu is here',
    body: 'Thirty dishes for the week after next. What will it be?',
    sendDate: '2027-01-02T16:00:00Z',
    isRead: false,
  },
  {
    id: 'rate-your-meals',
    title: 'How did it taste?',
    body: "Rate last week's dishes, and we will show you more of what you like.",
    sendDate: '2026-12-29T18:30:00Z',
    isRead: true,
  },
];
