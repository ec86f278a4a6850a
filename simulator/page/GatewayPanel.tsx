/*
 * Talks to the simulator's server over HTTP, apart from the phone and its host: it adds and clears
 * fault rules and fetches the spans received. The list of faults on display is the panel's own
 * note in component state, so it starts empty after a reload of the page, whatever rules the
 * server holds.
 */
import { type FormEvent, useState } from 'react';
import type { Fault } from '../gateway/faults';
import type { ReceivedSpan } from '../gateway/telemetry';
import { Select } from './Select';

/**
 * Each key is both the label in the selection and the way back to the rule's fault, so renaming
 * one must also reach the initial value of `fault`.
 */
const faults: Record<string, Fault> = {
  'answers 500': { status: 500 },
  'answers 401': { status: 401 },
  'drops the connection': { drop: true },
  'refuses a saved cart': { refuse: 'CartError' },
  'answers after 10 seconds': { delay: 10_000 },
  'answers with a GraphQL error': { graphqlError: 'Simulated failure' },
};

interface Props {
  customer?: string;
}

/** Makes the stand-in gateway misbehave, and shows the traces that reached it. */
export const GatewayPanel = ({ customer }: Props) => {
  const [match, setMatch] = useState('/api/');
  const [fault, setFault] = useState('answers 500');
  const [active, setActive] = useState<string[]>([]);
  const [spans, setSpans] = useState<ReceivedSpan[]>([]);

  const add = async (event: FormEvent) => {
    // Otherwise the browser would submit the form itself and load the page anew.
    event.preventDefault();
    // For a guest `customer` is undefined, and `JSON.stringify` leaves the field out:
    // `{"match":"/api/","fault":{"status":500}}`.
    const rule = { customer, match, fault: faults[fault] };
    const response = await fetch('/simulator/faults', { method: 'PUT', body: JSON.stringify(rule) });
    // When the server refuses the rule, its reply is listed in place of the fault, so that the
    // reason can be read.
    setActive([...active, response.ok ? `${match} ${fault}` : await response.text()]);
  };

  const clear = async () => {
    await fetch('/simulator/faults', { method: 'DELETE' });
    // Reached once the request has completed; if the connection fails, the list stays.
    setActive([]);
  };

  const showSpans = async () => {
    const response = await fetch('/simulator/spans');
    // Takes the end of the list and turns it round: of 120 spans, those at index 119 down to 70
    // are shown. `slice` has already made a copy, so `reverse` changes nothing else.
    setSpans(((await response.json()) as ReceivedSpan[]).slice(-50).reverse());
  };

  return (
    <details>
      <summary>Gateway</summary>
      <form onSubmit={add}>
        <label>
          Path or operation
          <input value={match} onChange={(event) => setMatch(event.target.value)} />
        </label>
        <Select label="Fault" value={fault} options={Object.keys(faults)} onChange={setFault} />
        <button type="submit">Add</button>
        <button type="button" onClick={clear}>
          Clear
        </button>
      </form>
      <ul>
        {active.map((text) => (
          <li key={text}>{text}</li>
        ))}
      </ul>
      <button type="button" onClick={showSpans}>
        Show the last traces
      </button>
      <ol className="events">
        {spans.map(({ spanId, name, milliseconds, attributes, error }) => (
          <li key={spanId} title={JSON.stringify(attributes, null, 2)}>
            <strong>{name}</strong> {milliseconds.toFixed(0)} ms {error}
          </li>
        ))}
      </ol>
    </details>
  );
};
