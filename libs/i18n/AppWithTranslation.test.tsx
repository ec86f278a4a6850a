/*
 * Mounts the translation provider under a simulated host and looks texts up through the hook, as a
 * screen would. Each test first sets the host's locale and brand, then asks for texts by namespace
 * and key. Most use the texts that the app loads by default, so the expected strings depend on
 * that data; one brings its own through a mock loader.
 */
import { Brand } from '@bridge/brands';
import { Locale } from '@bridge/countries';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { host } from '@simulator/testing/host';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SessionManager } from '../tracing/SessionManager';
import { AppWithTranslation } from './AppWithTranslation';
import { MockResourceLoader, type ResourceLoader } from './resourceLoader';
import type { TranslationParams } from './translations';
import { useT9n } from './useT9n';

beforeAll(setupListeners);

const configure = (locale: Locale, brand = Brand.tovalo) =>
  act(async () => {
    // The timer lets promises that are already pending settle inside `act`, so that the provider
    // has the new configuration before a test goes on.
    await host.configure({ locale, brand });
    await new Promise((resolve) => setTimeout(resolve));
  });

/** Looks texts up as a screen does, always in the namespace and language of the latest render. */
const renderTexts = (resourceLoader?: ResourceLoader) => {
  const wrapper = ({ children }: PropsWithChildren) => (
    <AppWithTranslation resourceLoader={resourceLoader}>{children}</AppWithTranslation>
  );
  const { result, rerender } = renderHook<ReturnType<typeof useT9n>, string | undefined>(useT9n, { wrapper });
  // The result is read anew after each rerender, so one `translate` can be kept across a change of
  // locale or brand.
  return (namespace: string | undefined, key: string, params?: TranslationParams, fallback?: string) => {
    rerender(namespace);
    return result.current.translateRaw(key, params, fallback);
  };
};

it('shows the texts of the host’s brand and locale, and follows a change', async () => {
  await configure(Locale.deDE);
  const translate = renderTexts();
  expect(translate('common', 'common.cancel')).toBe('Abbrechen');

  await configure(Locale.itIT);
  expect(translate('social-recipe-bridge', 'social-recipe-bridge.menu.close_menu')).toBe('Chiudi menu');

  await configure(Locale.deAT, Brand.korvane);
  expect(translate('wallet', 'wallet.pill.freeshipping')).toBe('Free shipping');
});

it('shows English texts where the host names no locale, on the crash screen too', async () => {
  const translate = renderTexts();
  // The cast gets a missing locale past the types. The provider then takes `en`, while the brand
  // is still the default of `configure`.
  await configure(null as never);
  expect(translate('app-crash', 'app_crash.title')).toBe('Tovalo has stopped working.');
});

it('fills placeholders, and leaves those without a value', async () => {
  await configure(Locale.frFR);
  const translate = renderTexts();
  const key = 'recipe-detail.multiple-up.in-your-box';
  expect(translate('recipe-detail', key, { quantity: 2 })).toBe('Dans votre box : 2');
  // A parameter of another name is no help: the placeholder stays visible, just as with no
  // parameters at all.
  expect(translate('recipe-detail', key, { other: 2 })).toBe('Dans votre box : {{ quantity }}');
  expect(translate('recipe-detail', key)).toBe('Dans votre box : {{ quantity }}');
});

it('ends a sentence once whose last word is short for a month', async () => {
  await configure(Locale.frFR);
  const sentence = renderTexts()('store', 'store.delivery.unskipped.you-can-make-changes', { cutOffDate: '20 janv.' });
  // The value brings its own full stop. A second one from the sentence would come between `janv.`
  // and the end and fail the match.
  expect(sentence).toMatch(/ 20 janv\.$/);
});

it('chooses plural forms by the language, and the key itself where there are none', async () => {
  await configure(Locale.enUS);
  const translate = renderTexts();
  const benefits = (count: number) => translate('features.Widgets', 'storefront.benefits.title', { count });
  // English has the singular for 1 only, so 0 takes the plural form.
  expect([0, 1, 3].map(benefits)).toEqual(["This week's benefits", "This week's benefit", "This week's benefits"]);
  // This key has no plural forms, so passing a count must still find the plain text and fill it
  // in.
  expect(translate('order_confirmation', 'order_confirmation.meals_ordered_counter', { count: 3 })).toBe('Meals (3)');

  await configure(Locale.frFR);
  const rewards = 'loyaltyProgram.hub.onboarding.upcomingBenefits.title';
  // French counts 0 as singular, unlike English above.
  expect(translate('loyaltyProgram', rewards, { count: 0 })).toBe('Votre prochaine récompense');
});

it('treats an empty text as missing while another language has one', async () => {
  await configure(Locale.nlNL, Brand.pellatra);
  const translate = renderTexts();
  // The Dutch text is empty, so the English one is shown. The next key has no text in any language
  // to fall back to, and there the empty text stands instead of the key.
  expect(translate('recipe-detail', 'recipe-detail.locked-cta-tooltip')).toBe('This item is locked');
  expect(translate('store', 'store.addon-additional-voucher-validation.generic_error')).toBe('');
});

it("breaks lines where the company's texts do, in a way that every phone knows", async () => {
  await configure(Locale.enUS);
  const text = renderTexts()('social-recipe-bridge', 'social-recipe-bridge.empty_state.body_text');
  expect(text).toBe('Save recipes from anywhere online \nand make them yours.');
});

it('takes keys and values as they are', async () => {
  await configure(Locale.enUS);
  // Dots, colons and brackets could be taken for separators, and the outer blanks could be
  // trimmed. `a key` exists so that a nested `$t(a key)` would visibly turn into its text.
  const texts = { 'a key.with: dots[one]': '<b>{{ingredient title}}</b>  {{ns}} ', 'a key': ' - ' };
  const translate = renderTexts(new MockResourceLoader({ 'en-US': { shop: texts } }));
  const params = { 'ingredient title': 'Salt & {{ns}} $t(a key)', ns: 'x' };
  // Only the placeholders of the text itself are filled: its own `{{ns}}` becomes `x`, while the
  // one that arrives inside a value stays, as do `&` and `$t(a key)`.
  expect(translate('shop', 'a key.with: dots[one]', params)).toBe('<b>Salt & {{ns}} $t(a key)</b>  x ');
  expect(translate('shop', 'a key')).toBe(' - ');
});

it('falls back to the caller’s text, then to the key, and reports each miss', async () => {
  await configure(Locale.enUS);
  const translate = renderTexts();
  const session = SessionManager.getInstance();
  const count = jest.spyOn(session, 'trackMissingTranslation');
  const trace = jest.spyOn(session, 'markTranslationKeyAsTraced');
  // A key is traced only below a share of 0.1, so 0.1 itself is just outside and 0.09 further down
  // is inside.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.1);

  expect(translate('profile', 'profile.title', undefined, 'Profile')).toBe('Profile');
  // An empty key gives an empty text and is not reported, which is why the count below is three
  // and not four.
  expect(translate('profile', '')).toBe('');
  expect(trace).not.toHaveBeenCalled();

  random.mockReturnValue(0.09);
  // An empty fallback counts as none, so the key is shown.
  expect(translate('profile', 'profile.title', undefined, '')).toBe('profile.title');
  expect(translate(undefined, 'profile.title', { count: 2 })).toBe('profile.title');
  // The spies call through, so the second miss really marks the key as traced. The third is still
  // counted, but not traced again although the random number would allow it. It is reported under
  // the plain key, without a plural ending for its count.
  expect(count.mock.calls).toEqual([['profile.title'], ['profile.title'], ['profile.title']]);
  expect(trace).toHaveBeenCalledTimes(1);
});

it('fills the caller’s text as a translated one', async () => {
  await configure(Locale.frFR);
  const translate = renderTexts();
  const text = '{{count}} meals for {{ first name }}, placed on <b>{{date}}</b>';
  // A count of 0 is a value and is filled in. `$&` would repeat the matched placeholder if the
  // value were used as a replacement pattern, and `{{count}}` inside a value is not filled a
  // second time. `{{date}}` has no value and stays.
  expect(translate('store', 'store.unknown', { count: 0, 'first name': '$& {{count}}' }, text)).toBe(
    '0 meals for $& {{count}}, placed on <b>{{date}}</b>',
  );
});
