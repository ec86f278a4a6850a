import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { AuthDataAccess } from '@bridge/repositories/auth';
import { Platform } from 'react-native';
import { APP_VERSION } from './appVersion';
import { CookieNames } from './cookieNames';
import { isTrustedOrigin } from './urls';

type PageCookie = readonly [name: string, value: string | object];

/** What every page is told about the app, and our own pages about the customer who is signed in right now. */
export const getPageCookies = async (origin: string): Promise<PageCookie[]> => {
  const auth = isTrustedOrigin(origin) ? await AuthDataAccess.queries.getAuthFromQueryClient() : undefined;
  const publicId = AppConfigDataAccess.queries.peekAppConfig()?.qvPublicID;

  const cookies: PageCookie[] = [
    [CookieNames.MOBILE_VIEW, { isMobileAppWebview: true }],
    [CookieNames.KYX_MOBILE_VIEW, `${Platform.OS}-${APP_VERSION}`],
  ];
  if (auth) cookies.push([CookieNames.AUTH, auth]);
  if (publicId) cookies.push([CookieNames.QV_PUBLIC_ID, String(publicId)]);
  return cookies;
};
