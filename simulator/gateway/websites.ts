/*
 * Serves a small page for any host and path under one prefix, to show what a web view passed
 * along. The page prints the address and the known cookies, and has buttons that post sample
 * messages to the app around it. Its links stay under the same host prefix, so following one comes
 * back to this route with another path. A second route asks the browser to clear its cache or
 * cookies.
 */
import { CookieNames } from '@app/web-view/cookieNames';
import { WEBSITES_PATH } from '@app/web-view/standInWebsites';
import { maskSecrets } from '@bridge/maskSecrets';
import { Hono } from 'hono';
import { html } from 'hono/html';

/** What pages of the company's websites post to the app around them, and what a broken one might. */
const messages: Record<string, string> = {
  'Track a step': JSON.stringify({ type: 'TRACK', payload: { step: 2 } }),
  'Save meals': JSON.stringify({ type: 'track', payload: { event_name: 'SelectMeals_Submit' } }),
  'Unknown message': JSON.stringify({ type: 'navigate' }),
  'Not JSON': 'hello',
};

/**
 * Appended to the prefix of the current host, so each must start with a slash.
 */
const links = ['/program-dashboard', '/program', '/terms'];

/**
 * Decoding comes first, since an encoded object starts with %7B and not with a brace. Objects are
 * masked before they are shown; other text appears as it was sent.
 */
const readValue = (text: string) => {
  const value = decodeURIComponent(text);
  return value.startsWith('{') ? JSON.stringify(maskSecrets(JSON.parse(value))) : value;
};

/**
 * Pairs whose name is not among CookieNames yield an empty array, which flatMap drops. Without a
 * cookie header the list is empty.
 */
const readCookies = (header = '') =>
  header.split('; ').flatMap((pair) => {
    const [name = '', text = ''] = pair.split('=', 2);
    return (Object.values(CookieNames) as string[]).includes(name) ? [{ name, value: readValue(text) }] : [];
  });

/** Stands in for every website that the layer shows: a page that tells its address, its cookies and what it can post. */
export const websites = new Hono()
  .delete(`${WEBSITES_PATH}/:kind{cache|cookies}`, (context) => {
    // The header requires its values in double quotes. The route pattern admits only cache and
    // cookies, so nothing else gets into it.
    context.header('Clear-Site-Data', `"${context.req.param('kind')}"`);
    return context.body(null, 204);
  })
  .get(`${WEBSITES_PATH}/:host/*`, (context) => {
    const { host } = context.req.param();
    const base = `${WEBSITES_PATH}/${host}`;
    // Cutting off the prefix leaves the path with its leading slash, such as /terms.
    const path = context.req.path.slice(base.length);
    // The html helper escapes inserted text, which lets JSON full of quotes sit in the
    // data-message attribute and come out whole in the click handler. That handler posts to the
    // React Native web view if there is one, otherwise to the parent frame.
    return context.html(html`<!doctype html>
<html lang="en">
  <meta name="viewport" content="width=device-width" />
  <title>${host}</title>
  <style>
    body { font: 16px/1.5 system-ui; margin: 24px; }
    dd { margin: 0 0 12px; overflow-wrap: anywhere; color: #555; }
    h1 { font-size: 24px; overflow-wrap: anywhere; }
    button { display: block; margin: 8px 0; padding: 8px 16px; font: inherit; }
  </style>
  <h1>${host}</h1>
  <p>${path || '/'}</p>
  <h2>Cookies</h2>
  <dl>${readCookies(context.req.header('cookie')).map(({ name, value }) => html`<dt>${name}</dt><dd>${value}</dd>`)}</dl>
  <h2>Messages</h2>
  ${Object.entries(messages).map(([label, text]) => html`<button data-message="${text}">${label}</button>`)}
  <h2>Links</h2>
  <ul>${links.map((link) => html`<li><a href="${base}${link}">${link}</a></li>`)}</ul>
  <script>
    addEventListener('click', ({ target }) => {
      const { message } = target.dataset;
      if (message) (window.ReactNativeWebView ?? parent).postMessage(message, '*');
    });
  </script>
</html>`);
  });
