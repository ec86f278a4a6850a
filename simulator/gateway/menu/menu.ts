import type { Customer } from '../customers';
import { isReadyToEat } from '../plans';
import { type Article, articles } from './articles';
import { listVariations, type Variation } from './customizations';
import { type Facts, getArticleFacts, getMealFacts } from './facts';
import { type Meal, rotation, staples } from './meals';
import { shuffle } from './random';

interface Entry {
  /** Names the offer in this week's menu; the meal or article behind it has an id of its own. */
  id: string;
  /** The order system gives numbers for meals and texts for articles. */
  courseIndex: number | string;
  isSoldOut: boolean;
  facts: Facts;
}

export interface MealEntry extends Entry {
  meal: Meal;
  /** Set on a variation only. */
  variation?: Variation;
  /** The others of its group: of a variation, that includes the meal itself. */
  variations: MealEntry[];
  pairings: ArticleEntry[];
}

export interface ArticleEntry extends Entry {
  article: Article;
}

export type MenuEntry = MealEntry | ArticleEntry;

export interface Menu {
  week: string;
  isReadyToEat: boolean;
  meals: MealEntry[];
  articles: ArticleEntry[];
  /** Every entry by its id, variations too. */
  byId: Map<string, MenuEntry>;
}

export const isMeal = (entry: MenuEntry): entry is MealEntry => 'meal' in entry;

const ROTATING_MEALS = 35;
const SHORT_MENU = 6;
const SOLD_OUT_MEAL = 11;
const SOLD_OUT_ARTICLE = 'lemon-tart';
const READY_MEAL_MINUTES = 3;

const pairingsOf = ({ id, foods }: Meal) => {
  if (id === 'lemon-garlic-chicken') return ['garlic-bread', 'caesar-salad-kit'];
  if (foods.includes('rigatoni') || foods.includes('spaghetti')) return ['garlic-bread'];
  return foods[0] === 'steak' ? ['pinot-noir', 'truffle-fries'] : [];
};

const createMenu = (week: string, readyToEat: boolean): Menu => {
  const idOf = (id: string) => `${id}.${week}`;
  const articleEntries = articles.map((article, index) => ({
    id: idOf(article.id),
    courseIndex: String(500 + index),
    isSoldOut: article.id === SOLD_OUT_ARTICLE,
    facts: getArticleFacts(article),
    article,
  }));

  const createMeal = (meal: Meal, courseIndex: number): MealEntry => ({
    id: idOf(meal.id),
    courseIndex,
    isSoldOut: courseIndex === SOLD_OUT_MEAL,
    facts: getMealFacts(meal),
    meal,
    variations: [],
    pairings: articleEntries.filter(({ article }) => pairingsOf(meal).includes(article.id)),
  });

  const meals = [...staples, ...shuffle(rotation, `${week}:${readyToEat}`).slice(0, ROTATING_MEALS)].map(
    (meal, index) => {
      if (readyToEat) return createMeal({ ...meal, minutes: READY_MEAL_MINUTES }, index + 1);
      const base = createMeal(meal, index + 1);
      base.variations = listVariations(meal).map((variation, position) => ({
        ...createMeal(variation.meal, 100 + index * 10 + position),
        pairings: base.pairings,
        variation,
      }));
      for (const entry of base.variations) {
        entry.variations = [base, ...base.variations.filter((other) => other !== entry)];
      }
      return base;
    },
  );

  const all = [...meals, ...meals.flatMap(({ variations }) => variations), ...articleEntries];
  return {
    week,
    isReadyToEat: readyToEat,
    meals,
    articles: articleEntries,
    byId: new Map(all.map((entry) => [entry.id, entry])),
  };
};

const menus = new Map<string, Menu>();
let isShort = false;

/** For long test runs: a cart answers with the prices and limits of the whole menu, so that a short menu is faster. */
export const shortenMenus = (shorten = true) => {
  if (isShort !== shorten) menus.clear();
  isShort = shorten;
};

const shorten = (menu: Menu): Menu => {
  const meals = menu.meals.slice(0, SHORT_MENU);
  const entries = [...meals, ...meals.flatMap(({ variations }) => variations), ...menu.articles.slice(0, SHORT_MENU)];
  const ids = new Set(entries.map(({ id }) => id));
  return {
    ...menu,
    meals,
    articles: menu.articles.filter(({ id }) => ids.has(id)),
    byId: new Map(entries.map((entry) => [entry.id, entry])),
  };
};

/** A week's menu is the same on every run and for every customer of the same kind of brand. */
export const getMenu = (customer: Customer, week: string): Menu => {
  const readyToEat = isReadyToEat(customer);
  const key = `${week}:${readyToEat}`;
  const known = menus.get(key);
  if (known) return known;
  const created = createMenu(week, readyToEat);
  const menu = isShort ? shorten(created) : created;
  menus.set(key, menu);
  return menu;
};
