import type { Budget, PromiseUnit } from '@libs/network/data/wallet/types';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';

const BENEFIT_TYPE_TO_KEY: Record<string, string> = {
  mealbox: 'wallet.pill.discounts.meals',
  shipping: 'wallet.pill.freeshipping',
  addons: 'wallet.pill.discounts.marketOffers',
  freeAddons: 'wallet.pill.free-addon-mwd',
  premiumSurcharge: 'wallet.pill.discounts.premiumOffers',
};

const TRANSLATION_KEYS = {
  active: { title: 'wallet.pill.discounts.title', count: 'wallet.pill.discountsCount.title.plural' },
  skipped: {
    title: 'wallet.pill.skipped-week.title',
    count: 'wallet.pill.skippedWeek.discountsCount.title.plural',
  },
};

const BENEFIT_SEPARATOR = ' | ';

type Benefits = Pick<EnrichedDelivery, 'benefits' | 'promises'>;

/** What the week's first benefit unit stands for: it names only a promise and one of its boxes. */
const getPromiseUnit = ({ benefits, promises }: Benefits): PromiseUnit | undefined => {
  const unit = benefits?.units?.[0];
  const promise = unit && promises?.find(({ id }) => id === unit.promiseId);
  return promise?.units?.find(({ box }) => box === unit?.box);
};

interface Writers {
  translate: (key: string, params?: Record<string, unknown>) => string;
  formatBudget: (budget: Budget) => string;
}

/** The pill's text: a single unit's benefits by name, several units as a number. */
export const getBenefitsText = (delivery: Benefits, isSkipped: boolean, { translate, formatBudget }: Writers) => {
  const keys = TRANSLATION_KEYS[isSkipped ? 'skipped' : 'active'];
  const number = delivery.benefits?.units?.length ?? 0;
  if (number > 1) return translate(keys.count, { number });

  const benefits = getPromiseUnit(delivery)?.benefits ?? [];
  const texts = benefits.flatMap(({ applicableTo, budget }) => {
    const key = BENEFIT_TYPE_TO_KEY[applicableTo];
    if (!key || (!budget && benefits.length > 1)) return [];
    const text = translate(key, budget ? { discount: formatBudget(budget) } : {});
    // A text that names an amount would show its placeholder without a budget. Markup in texts isn't drawn here.
    return text.includes('{{') ? [] : text.replace(/<\/?\w+>/g, '');
  });
  return [translate(keys.title), texts.join(BENEFIT_SEPARATOR)].filter(Boolean).join(' ');
};
