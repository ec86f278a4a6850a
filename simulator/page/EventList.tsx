import { useEffect, useState } from 'react';
import type { HostEvent } from '../host/createHost';
import type { PhoneSimulator } from '../phone/start';
import { Select } from './Select';

interface Props {
  simulator?: PhoneSimulator;
}

const lists = ['events', 'tracked', 'messaging'] as const;
const names = {
  events: 'sent to the host',
  tracked: 'handed to its trackers',
  messaging: 'asked of the messaging SDK',
};
const SHOWN = 200;

/** The running list of what crosses from the layer to the host. */
export const EventList = ({ simulator }: Props) => {
  const [list, setList] = useState<(typeof lists)[number]>('events');
  const [events, setEvents] = useState<readonly HostEvent[]>([]);

  useEffect(() => {
    // The host keeps one list and adds to it; only a new one is drawn again.
    const show = () => setEvents([...(simulator?.[list] ?? [])]);
    show();
    const stop = simulator?.watch(show);
    return () => void stop?.();
  }, [simulator, list]);

  return (
    <fieldset>
      <legend>Events</legend>
      <Select label="Show what was" value={list} options={lists} names={names} onChange={setList} />
      <ol className="events" start={Math.max(1, events.length - SHOWN + 1)}>
        {events.slice(-SHOWN).map(({ name, argument }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows, and its entries have no other identity.
          <li key={index}>
            <strong>{name}</strong> {argument && <code>{JSON.stringify(argument)}</code>}
          </li>
        ))}
      </ol>
    </fieldset>
  );
};
