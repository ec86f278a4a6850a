/*
 * Shows the phone in a frame and holds the choices from which the panels and the frame's address
 * follow. `choose` writes them to the page's address and to the state; a changed phone address
 * then replaces the frame, since it is the frame's key as well as its source. Once started, the
 * phone posts a message, and the panels receive its `simulator`. Until then that is undefined, and
 * every panel that takes it has to work without it.
 */
import { useEffect, useRef, useState } from 'react';
import { type PhoneParameters, readParameters, writeParameters } from '../phone/parameters';
import type { PhoneSimulator } from '../phone/start';
import { AnswerPanel } from './AnswerPanel';
import { EventList } from './EventList';
import { FeaturePanel } from './FeaturePanel';
import { GatewayPanel } from './GatewayPanel';
import { HostPanel } from './HostPanel';
import { Select } from './Select';
import { SharePanel } from './SharePanel';

/** What the layer is for: a signed-in customer in the store. */
const firstChoices: PhoneParameters = { root: 'StoreStack', customer: 'active' };

/** The page's own address keeps the choices behind "#", so that a reload and a shared link show the same phone. */
const readChoices = (): PhoneParameters => {
  const choices = readParameters(location.hash.slice(1));
  // With a root, the address is taken as it stands, so a missing customer means signed out.
  // Without one, the first choices fill the gaps. `root` is set again at the end because an empty
  // one in `choices` would otherwise overwrite it.
  return choices.root ? choices : { ...firstChoices, ...choices, root: firstChoices.root };
};

/** A phone with a mounted root, and beside it what a native host decides. */
export const Page = () => {
  const [choices, setChoices] = useState(readChoices);
  const [simulator, setSimulator] = useState<PhoneSimulator>();
  const frame = useRef<HTMLIFrameElement>(null);
  const address = `/${writeParameters(choices)}`;

  useEffect(() => {
    const takeSimulator = ({ data, origin }: MessageEvent) => {
      // The frame shares the page's origin, which is what lets its window be read directly. The
      // ref is read when the message arrives, so it yields the frame mounted at that moment.
      if (origin === location.origin && data === 'phone started') setSimulator(frame.current?.contentWindow?.simulator);
    };
    window.addEventListener('message', takeSimulator);
    return () => window.removeEventListener('message', takeSimulator);
  }, []);

  const choose = (change: Partial<PhoneParameters>) => {
    const next = { ...choices, ...change };
    // Replaces the entry, so that trying out choices does not fill the browser's history.
    history.replaceState(null, '', `#${writeParameters(next)}`);
    // Only another address mounts a new phone, which then reports itself.
    if (`/${writeParameters(next)}` !== address) setSimulator(undefined);
    setChoices(next);
  };

  const restart = () => {
    // The address stays the same here, so the frame is not replaced. The panels let go of the old
    // phone before it reloads, and get the new one from its message.
    setSimulator(undefined);
    frame.current?.contentWindow?.location.reload();
  };

  return (
    <main>
      <section className="phone">
        <iframe key={address} ref={frame} src={address} title="Phone" />
        <p>
          <a href={address} target="_blank" rel="noreferrer">
            This root alone
          </a>
          <a href={`/?gallery&brand=${choices.brand ?? 'tovalo'}`} target="_blank" rel="noreferrer">
            Gallery of the design system
          </a>
          <button type="button" onClick={restart}>
            Restart
          </button>
        </p>
        <Select
          label="Edges"
          value={choices.edges ?? 'ios'}
          options={['ios', 'android']}
          names={{ ios: 'with a notch', android: 'with three buttons' }}
          onChange={(edges) => choose({ edges })}
        />
      </section>
      <section className="panels">
        <h1>Simulator</h1>
        <HostPanel choices={choices} roots={simulator?.roots ?? [choices.root]} onChoose={choose} />
        <EventList simulator={simulator} />
        <AnswerPanel simulator={simulator} />
        <SharePanel simulator={simulator} />
        <FeaturePanel onChange={restart} />
        <GatewayPanel customer={choices.customer} />
      </section>
    </main>
  );
};
