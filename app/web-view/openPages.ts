import { answerInTime } from '@bridge/answerInTime';
import { onSignOut } from '../sign-out/onSignOut';
import { clearAllCookies, setCookie, USE_WEBKIT } from './cookieManager';
import { getPageCookies } from './pageCookies';
import { getBaseUrl } from './urls';

interface Page {
  origin: string | undefined;
  hasCookies: boolean;
}

/** All web views share one cookie store, which is emptied whenever one of them closes its page. */
const pages = new Set<Page>();

let lastOperation: Promise<unknown> = Promise.resolve();

/**
 * Runs one operation after the other, since a cookie that is still being set would outlast a clearing. An operation that
 * the device doesn't finish within 2 seconds no longer holds up the next one.
 */
const enqueue = <Result>(operation: () => Promise<Result>): Promise<Result> => {
  const result = lastOperation.then(operation);
  lastOperation = lastOperation.then(() => answerInTime(result)).catch(() => undefined);
  return result;
};

/** Waits for all of them, also when one fails: a cookie that is still being set would outlast the next clearing. */
const settleAll = async (work: Promise<unknown>[]) => {
  const results = await Promise.allSettled(work);
  const failure = results.find((result) => result.status === 'rejected');
  if (failure) throw failure.reason;
};

const setCookies = async (page: Page) => {
  const { origin } = page;
  if (!origin) throw new Error('The page has an invalid address');
  const cookies = await getPageCookies(origin);
  await settleAll(cookies.map(([name, value]) => setCookie(origin, name, value, USE_WEBKIT)));
  page.hasCookies = true;
};

/** Empties the store and gives the pages that are still open their cookies back, as they would be set now. */
const renewCookies = async () => {
  await clearAllCookies(USE_WEBKIT);
  await settleAll([...pages].filter((page) => page.hasCookies).map(setCookies));
};

const startRenewal = () => {
  enqueue(renewCookies).catch((error) => console.error('[WebView] Cookies could not be renewed:', error));
};

onSignOut(startRenewal);

/** Sets the cookies of a page, for as long as it is open. */
export const openPage = (address: string) => {
  const page: Page = { origin: getBaseUrl(address), hasCookies: false };
  pages.add(page);

  return {
    origin: page.origin,
    cookiesSet: enqueue(async () => {
      if (pages.has(page)) await setCookies(page);
    }),
    close: () => {
      pages.delete(page);
      startRenewal();
    },
  };
};
