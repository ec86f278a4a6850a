import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { useTracer } from '@libs/observability/useTracer';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { APP_VERSION } from './appVersion';
import { determineErrorReason, trackCookieInjectionFailure } from './cookieInjectionFailure';
import { USE_WEBKIT } from './cookieManager';
import { CookieNames } from './cookieNames';
import { openPage } from './openPages';

/** Keeps the cookies of a page set while it is shown, and tells when they are. */
export const useWebviewCookies = (address: string) => {
  const tracer = useTracer();
  const { data: environment } = AppConfigDataAccess.queries.useAppConfigDerivedENV();
  const [readyAddress, setReadyAddress] = useState('');

  const reportFailure = useEffectEvent((error: unknown, url: string | undefined) => {
    const metadata = { environment, platform: Platform.OS, appVersion: APP_VERSION, useWebkit: USE_WEBKIT };
    const reason = determineErrorReason(error);
    trackCookieInjectionFailure({ reason, error, url, cookieName: CookieNames.AUTH, metadata }, tracer);
  });

  useEffect(() => {
    if (!address) return;
    const page = openPage(address);
    let isOpen = true;
    page.cookiesSet.then(
      () => isOpen && setReadyAddress(address),
      (error) => isOpen && reportFailure(error, page.origin),
    );
    return () => {
      isOpen = false;
      setReadyAddress('');
      page.close();
    };
  }, [address]);

  // A new address is drawn once before the effect above runs: until then `readyAddress` is still the old one.
  return { isCookiesInjected: address !== '' && readyAddress === address };
};
