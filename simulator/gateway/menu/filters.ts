/*
 * Defines the filter and sort options and applies a customer's choices to menu entries. An entry
 * must pass each group in filterGroups, and a group without choices lets everything through.
 * Sorting is a separate step, and its group stays out of filterGroups so that a sort choice never
 * removes an entry.
 */
import type { Diet } from './facts';
import type { Allergen, ProteinGroup } from './foods';
import { isMeal, type MenuEntry } from './menu';

/** A chosen option, as clients send it. */
export interface FilterChoice {
  option: string;
  /** The key of its group. */
  type: string;
}

interface FilterGroup {
  name: string;
  type: string;
  choice: 'MULTI_AND' | 'MULTI_OR' | 'SINGLE';
  options: { name: string; type: string }[];
}

const options = <Key extends string>(names: Record<Key, string>) =>
  Object.entries<string>(names).map(([type, name]) => ({ name, type }));

/**
 * Translates client keys to the names that foods carry; the same record also supplies the labels
 * of the allergen options.
 */
const allergenKeys: Record<string, Allergen> = {
  milk: 'Milk',
  wheat: 'Wheat',
  eggs: 'Eggs',
  soy: 'Soy',
  fish: 'Fish',
  shellfish: 'Shellfish',
  'tree-nuts': 'Tree Nuts',
  peanuts: 'Peanuts',
  sesame: 'Sesame',
};

export const sorting: FilterGroup = {
  name: 'Sort by',
  type: 'sort-by',
  choice: 'SINGLE',
  options: options({ recommended: 'Recommended', 'total-time': 'Quickest first', calories: 'Fewest calories' }),
};

export const filterGroups: FilterGroup[] = [
  {
    name: 'Main protein',
    type: 'main-protein',
    choice: 'MULTI_OR',
    options: options<ProteinGroup>({
      beef: 'Beef',
      pork: 'Pork',
      poultry: 'Poultry',
      seafood: 'Seafood',
      'plant-based': 'Plant-Based',
    }),
  },
  {
    name: 'Diet',
    type: 'diet',
    choice: 'MULTI_AND',
    options: options<Diet>({
      vegetarian: 'Vegetarian',
      'high-protein': 'High Protein',
      'calorie-smart': 'Calorie Smart',
      quick: 'Quick',
    }),
  },
  { name: 'Avoid allergens', type: 'exclude-allergens', choice: 'MULTI_AND', options: options(allergenKeys) },
];

/**
 * The last return takes any other type as an allergen to avoid, which holds because matchesFilters
 * passes on only choices of the three groups. An unknown allergen key excludes nothing.
 */
const fits = ({ facts }: MenuEntry, { type, option }: FilterChoice) => {
  if (type === 'main-protein') return facts.group === option;
  if (type === 'diet') return facts.diets.some((diet) => diet === option);
  return !facts.allergens.some((allergen) => allergen === allergenKeys[option]);
};

/**
 * With beef, pork and quick chosen, an entry needs either protein and must also be quick.
 */
export const matchesFilters = (entry: MenuEntry, chosen: FilterChoice[]) =>
  filterGroups.every(({ type, choice }) => {
    const wanted = chosen.filter((option) => option.type === type);
    if (wanted.length === 0) return true;
    return choice === 'MULTI_OR'
      ? wanted.some((option) => fits(entry, option))
      : wanted.every((option) => fits(entry, option));
  });

const minutesOf = (entry: MenuEntry) => (isMeal(entry) ? entry.meal.minutes : 0);

/**
 * Sorts a copy, because sort works in place and the entries may be the array of a cached menu.
 * Articles count as 0 minutes and so come before meals; ties keep their order.
 */
export const sortEntries = (entries: MenuEntry[], order: string | undefined): MenuEntry[] => {
  if (order === 'total-time') return [...entries].sort((left, right) => minutesOf(left) - minutesOf(right));
  if (order === 'calories') return [...entries].sort((left, right) => left.facts.calories - right.facts.calories);
  return entries;
};
