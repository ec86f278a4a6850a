import type { PhoneSimulator } from '../phone/start';

const EXAMPLE = 'https://www.instagram.com/reel/chicken-pesto-orzo';

/** Shares an address into the app, as customers do from others. */
export const SharePanel = ({ simulator }: { simulator?: PhoneSimulator }) => {
  const share = (form: FormData) => simulator?.shareUrl(String(form.get('address')));
  return (
    <details>
      <summary>Sharing from other apps</summary>
      <form action={share}>
        <label>
          Address
          <input name="address" type="url" required defaultValue={EXAMPLE} />
        </label>
        <button type="submit">Share</button>
      </form>
    </details>
  );
};
