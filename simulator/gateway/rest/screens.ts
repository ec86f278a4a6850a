/*
 * Answers a request for a named app screen with its list of widgets. Each request builds the whole
 * table of screens anew from the origin of its URL and the brand of the signed-in customer, then
 * picks one entry by name. Nothing is kept between requests, so picture addresses and deep links
 * follow whoever asks.
 */
import type { Brand } from '@bridge/brands';
import { Hono } from 'hono';
import type { SignedIn } from '../customers';
import { pictureUrl } from '../pictures/pictures';

/**
 * The shape of content depends on displayType, and the type doesn't tie the two together: a
 * misspelt field in content still compiles.
 */
interface Widget {
  id: string;
  displayType: string;
  /** Among which product of a listing the widget stands. */
  placement?: { index: number };
  content: Record<string, unknown>;
}

/**
 * The flag showBanner goes out as the text 'true', not as a boolean. The picture has to be a
 * finished address already, because it is passed on as it comes.
 */
const banner = (bannerType: string, titleText: string, ctaText: string, navigationURL: string, picture: string) => ({
  bannerType,
  titleText,
  ctaText,
  navigationURL,
  imageUrl: picture,
  showBanner: 'true',
});

const describePromotion = (title: string, description: string, imageUrl: string): Widget => ({
  id: 'promotion-header',
  displayType: 'promotion-header-widget',
  content: { title, description, imageUrl },
});

/**
 * Needs the origin and brand of the current request, so the result must not be cached across
 * customers or hosts.
 */
const createScreens = (origin: string, brand: Brand): Record<string, Widget[]> => {
  const picture = (name: string) => pictureUrl(origin, name);
  // One object stands in both home and store_dinners, so a change here shows on both screens.
  const breakfast: Widget = {
    id: 'breakfast',
    displayType: 'merchandising-widget',
    placement: { index: 4 },
    content: {
      title: 'Breakfast, sorted',
      subtitle: 'Start the day with something good',
      imageUrl: picture('blueberry-pancakes'),
      categorySlug: 'breakfast-addons',
    },
  };
  // The keys are matched literally against the name in the URL, case included. The breakfast
  // widget carries the categorySlug 'breakfast-addons', and the key of the promotion for it is
  // that slug behind 'promotion_'; rename them together.
  return {
    home: [breakfast],
    store_dinners: [breakfast],
    store_market: [],
    'promotion_breakfast-addons': [
      describePromotion(
        'Breakfast, sorted',
        'Pancakes, granola and everything else that makes a morning. Add it to your box until your cut-off.',
        picture('blueberry-pancakes'),
      ),
    ],
    'promotion_desserts-snacks': [
      describePromotion(
        'Save room for dessert',
        [
          'Cakes, cookies and cheesecakes for after dinner, made in small bakeries and packed with ice.',
          'Most keep for a week in the fridge, and the cookie dough for three months in the freezer.',
          'Add as many as you like: they come with your next box.',
        ].join(' '),
        picture('brownie'),
      ),
    ],
    'RTE-Home-Screen': [
      {
        id: 'banners',
        displayType: 'merch-banners-carousel',
        content: {
          items: [
            banner(
              'gettingStarted',
              'How it works',
              'Take the tour',
              `https://www.${brand}.example/how-it-works`,
              picture('getting-started'),
            ),
            banner(
              'default',
              'New on the menu',
              'See the meals',
              `${brand}://store?category=dinners`,
              picture('new-on-the-menu'),
            ),
            banner(
              'referAFriend',
              'Share the table',
              'Invite a friend',
              `${brand}://referral`,
              picture('share-the-table'),
            ),
            banner(
              'loyaltyRewardAchievement',
              'A dessert is waiting for you',
              'See your rewards',
              `${brand}://loyalty`,
              picture('brownie'),
            ),
          ],
        },
      },
    ],
  };
};

/** A screen that nobody configured has no widgets. */
export const screens = new Hono<SignedIn>().get('/api/screens/:name', (context) => {
  // Pictures are addressed on the scheme, host and port that the client used, so they load
  // wherever the gateway was reached.
  const { origin } = new URL(context.req.url);
  const { brand } = context.get('customer');
  // An unknown name gets status 200 with an empty list, the same answer as store_market, and not a
  // 404.
  return context.json({ widgets: createScreens(origin, brand)[context.req.param('name')] ?? [] });
});
