/*
 * Edits the flags and the remote content, which are not handed to the phone directly: each change
 * is written with `keep`, and `onChange` then has the phone start again. The order matters, since
 * a phone started before the write would miss it.
 */
import * as flagRecords from '@bridge/remote-config/flagKeys';
import { useState } from 'react';
import { remoteContent } from '../host/remoteContent';
import { keep, readKept } from '../phone/kept';

/**
 * Each export is itself a record, so two levels are flattened into one list of keys.
 */
const flagKeys = Object.values(flagRecords).flatMap((record) => Object.values(record));

/** Only what was edited is kept, so that all other content follows `remoteContent` when that changes. */
const findChanged = (content: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(content).filter(([key, value]) => JSON.stringify(value) !== JSON.stringify(remoteContent[key])),
  );

interface Props {
  onChange: () => void;
}

/** Feature flags and remote content: screens ask for them once, so the phone starts again after a change. */
export const FeaturePanel = ({ onChange }: Props) => {
  const [flags, setFlags] = useState(() => readKept('flags'));
  // Kept entries replace the defaults key by key and are not merged into them, so an edited entry
  // must be complete.
  const [contentText, setContentText] = useState(() =>
    JSON.stringify({ ...remoteContent, ...readKept('content') }, null, 2),
  );
  const [contentError, setContentError] = useState('');

  const toggle = (key: string) => {
    // A flag that was never kept counts as off, so its first toggle stores `true`.
    const next = { ...flags, [key]: !flags[key] };
    setFlags(next);
    keep('flags', next);
    onChange();
  };

  const saveContent = () => {
    try {
      // Parsing comes first: broken JSON leaves the kept content and the running phone alone.
      keep('content', findChanged(JSON.parse(contentText)));
      setContentError('');
      onChange();
    } catch (error) {
      setContentError(String(error));
    }
  };

  return (
    <details>
      <summary>Feature flags and remote content</summary>
      <div className="flags">
        {flagKeys.map((key) => (
          <label key={key}>
            <input type="checkbox" checked={flags[key] ?? false} onChange={() => toggle(key)} />
            {key}
          </label>
        ))}
      </div>
      <label>
        Remote content by key (JSON)
        <textarea rows={6} value={contentText} onChange={(event) => setContentText(event.target.value)} />
      </label>
      {contentError && <p role="alert">{contentError}</p>}
      <button type="button" onClick={saveContent}>
        Use this content
      </button>
    </details>
  );
};
