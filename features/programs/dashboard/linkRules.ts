import { parseUrl } from '@app/web-view/urls';

const MEAL_CHOICE = '/program';

/**
 * Whether a page opens in the dashboard. The programme's pages have this in their path; pages on the way there, such as the
 * sign-in, have it in their query.
 */
export const isWhitelistedUrl = (url: string) => url.includes(MEAL_CHOICE);

/** The page where meals are chosen has a bar of its own at the bottom. */
export const shouldHideBottomBarPath = (url: string) => parseUrl(url)?.pathname === MEAL_CHOICE;
