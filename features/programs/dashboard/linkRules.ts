import { parseUrl } from '@app/web-view/urls';

const MEAL_CHOICE = '/program';

/**
 * Whether the dashboard keeps a page: everything of the programme lies below this path, and what lies on the way there,
 * such as a sign-in, names it in its query.
 */
export const isWhitelistedUrl = (url: string) => url.includes(MEAL_CHOICE);

/** The page where meals are chosen has a bar of its own at the bottom. */
export const shouldHideBottomBarPath = (url: string) => parseUrl(url)?.pathname === MEAL_CHOICE;
