import { useState } from 'react';
import { answerChoices } from '../host/answerChoices';
import { keep, readKept } from '../phone/kept';
import type { PhoneSimulator } from '../phone/start';
import { Select } from './Select';

interface Props {
  simulator?: PhoneSimulator;
}

/** What the host does when the layer asks it for something. It counts from the next time on, without a restart. */
export const AnswerPanel = ({ simulator }: Props) => {
  const [chosen, setChosen] = useState(() => readKept('answers'));

  const choose = (event: string, answer: string) => {
    const next = { ...chosen, [event]: answer };
    setChosen(next);
    keep('answers', next);
    simulator?.chooseAnswer(event, answer);
  };

  return (
    <details>
      <summary>Answers of the host</summary>
      {Object.entries(answerChoices).map(([event, choices]) => (
        <Select
          key={event}
          label={event}
          value={chosen[event] ?? ''}
          options={Object.keys(choices)}
          onChange={(answer) => choose(event, answer)}
        />
      ))}
    </details>
  );
};
