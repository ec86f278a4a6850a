/**
 * Holds the default remote content as plain data, with small builders for the entries that repeat
 * a shape. Addresses in it carry the placeholder `{brand}`, so the content has to pass through
 * `fillInBrand` before they lead anywhere. The climate descriptions are HTML, and a reason is put
 * into them as it stands.
 */
const explain = (letter: string, reason: string) => ({
  title: 'Climate score',
  description: `<p>This recipe has <b>score ${letter}</b>: ${reason}</p>`,
  url: 'https://www.{brand}.example/climate-scores',
  url_title: 'How we work out our scores',
  is_hidden: false,
});

/**
 * Title and alternative text are keys, not texts: `describeSlide('first', 'getting-started')`
 * gives the title `apponboarding.first_step_title` and the image `/pictures/getting-started.svg`.
 */
const describeSlide = (position: string, picture: string) => ({
  title: `apponboarding.${position}_step_title`,
  altText: `apponboarding.accessibility.${position}_step`,
  image: `/pictures/${picture}.svg`,
});

/**
 * The content with which the company runs its apps, by key, "{brand}" being the brand of the app. The simulator's page
 * can replace each entry.
 */
export const remoteContent: Record<string, unknown> = {
  'add-ons_in_cart': { slug: 'featured-addons', addonsCarouselCount: 7 },
  // Switched off: it covers the store and the home of every customer who has had a box before.
  new_app_onboarding: {
    isEnabled: false,
    skipCTA: 'apponboarding.skip_cta',
    nextCTA: 'apponboarding.next_cta',
    backCTA: 'apponboarding.back_cta',
    exploreCTA: 'apponboarding.explore_cta',
    steps: [
      describeSlide('first', 'getting-started'),
      describeSlide('second', 'new-on-the-menu'),
      describeSlide('third', 'blueberry-pancakes'),
      describeSlide('fourth', 'brownie'),
    ],
  },
  qlmb_website: {
    url: 'https://www.{brand}.example',
    links: {
      order_history: '/order-history',
      faq: '/faq',
      email_contact_form: '/contact',
      terms: '/terms',
      app_privacy: '/app-privacy',
      impressum: '/imprint',
    },
  },
  tiravel_exposed_filter_cold_start: {
    cold_start_filters: [
      { position: 1, type: 'sort-by', option: 'recommended' },
      { position: 2, type: 'diet', option: 'quick' },
      { position: 3, type: 'main-protein', option: 'poultry' },
      { position: 4, type: 'diet', option: 'vegetarian' },
      { position: 5, type: 'main-protein', option: 'beef' },
      { position: 6, type: 'diet', option: 'high-protein' },
    ],
  },
  sustainability_nudge_content: {
    climate: {
      'climate-score-superstar': explain('A', 'it is among the kindest to the climate on this week’s menu.'),
      'climate-score-good': explain('B', 'it causes more emissions than recipes with score A, but less than most.'),
      'climate-score-fair': explain('C', 'other recipes on this week’s menu are kinder to the climate.'),
    },
  },
};

export const fillInBrand = (content: Record<string, unknown>, brand: string): Record<string, unknown> =>
  JSON.parse(JSON.stringify(content).replaceAll('{brand}', brand));
