/*
 * Describes a meal or an article as a GraphQL product. Both share a common part with picture,
 * label, tags, allergens, nutrition and the customer's favourite mark; each then adds its own
 * fields, with null where something does not apply. Facts about the product supply the diets,
 * allergens and nutrition. Longer parts such as nutrition, ingredients and steps are functions,
 * worked out only when a query asks for them.
 */
import { perCustomer } from '../customers';
import type { Article } from '../menu/articles';
import { type Facts, getArticleFacts, getMealFacts } from '../menu/facts';
import { type Meal, toSlug } from '../menu/meals';
import { pictureUrl } from '../pictures/pictures';
import { isReadyToEat } from '../plans';
import { describeAllergen, describeIngredients, describePantry, describeSteps, utensils } from './mealDetails';
import type { Viewer } from './viewer';

/** The ids of the products that the customer marked. */
export const getFavourites = perCustomer(() => new Set<string>());

/**
 * Keys are the exact label texts before they are put into capitals; a label not listed here gets
 * the fallback colours in describeLabel.
 */
const labelStyles: Record<string, [foregroundColor: string, backgroundColor: string]> = {
  Bestseller: ['#FFFFFF', '#067A46'],
  Premium: ['#FFFFFF', '#1F2A44'],
  'Hall of Fame': ['#242424', '#FFD84D'],
  '20-Min Meal': ['#FFFFFF', '#B5452C'],
};

/**
 * A missing or empty label gives null. "Premium" keeps its spelling for the colour lookup and the
 * handle, and only the shown text becomes "PREMIUM".
 */
const describeLabel = (text: string | undefined) => {
  if (!text) return null;
  const [foregroundColor, backgroundColor] = labelStyles[text] ?? ['#242424', '#E4F0E0'];
  return { text: text.toUpperCase(), handle: toSlug(text), style: { foregroundColor, backgroundColor } };
};

/**
 * Indexed with the diets from the product's facts, so a new diet needs a name here too.
 */
const tagNames = {
  vegetarian: 'Vegetarian',
  'high-protein': 'High Protein',
  'calorie-smart': 'Calorie Smart',
  quick: 'Quick',
};

const describeNutrition = ({ calories, protein, carbohydrates, fat }: Facts) => {
  // Only calories, protein, carbohydrates and fat are given; the rest is derived from them. With
  // 30 g of fat and 60 g of carbohydrates, saturated fat is 10 g, sugar 10 g and fiber 6 g; 600
  // kcal gives 1000 mg of sodium. Calories are highlighted up to and including 650, protein from
  // 40 g.
  const nutrients: [type: string, name: string, amount: number, unit: string, isHighlighted?: boolean][] = [
    ['CALORIES', 'Calories', calories, 'kcal', calories <= 650],
    ['FAT', 'Fat', fat, 'g'],
    ['SATURATED_FAT', 'Saturated Fat', Math.round(fat / 3), 'g'],
    ['CARBOHYDRATES', 'Carbohydrates', carbohydrates, 'g'],
    ['SUGARS', 'Sugar', Math.round(carbohydrates / 6), 'g'],
    ['DIATARY_FIBERS', 'Dietary Fiber', Math.round(carbohydrates / 10), 'g'],
    ['PROTEIN', 'Protein', protein, 'g', protein >= 40],
    ['CHOLESTEROL', 'Cholesterol', protein * 3, 'mg'],
    ['SODIUM', 'Sodium', 400 + calories, 'mg'],
  ];
  // Rows without a fifth value take the default and are not highlighted.
  return nutrients.map(([type, name, amount, unit, isHighlighted = false]) => {
    // A serving weighs about 450 grams.
    const per100g = Math.round(amount / 4.5);
    // The amounts are per serving, with the share per 100 g beside them: 45 g of protein becomes
    // 10 g. The share is rounded to whole units, so 2 g shows as 0 g.
    return {
      type,
      name,
      amount,
      displayAmount: `${amount} ${unit}`,
      unit,
      displayAmountPer100g: `${per100g} ${unit}`,
      amountPer100g: per100g,
      isHighlighted,
    };
  });
};

/**
 * 75 minutes become 1 hour and 15 minutes; the minutes stay below 60.
 */
const describeMinutes = (minutes: number) => ({ hours: Math.floor(minutes / 60), minutes: minutes % 60, seconds: 0 });

/**
 * Takes the facts as an argument because meals and articles get them from different functions. The
 * favourite mark is read while the product is being described, so a later change shows only in a
 * new description.
 */
const describeCommon = (product: Meal | Article, facts: Facts, { customer, origin }: Viewer) => ({
  id: product.id,
  name: product.name,
  headline: product.headline,
  image: pictureUrl(origin, product.id),
  label: describeLabel(product.label),
  tags: facts.diets.map((diet) => ({
    id: diet,
    name: tagNames[diet],
    displayLabel: true,
    isHighlighted: diet === 'vegetarian',
  })),
  isNew: false,
  isPrepTimeHighlighted: false,
  allergens: facts.allergens.map(describeAllergen),
  nutrition: () => describeNutrition(facts),
  userFavorite: { productId: product.id, isFavorite: getFavourites(customer).has(product.id) },
  userFeedback: null,
});

const describeMeal = (meal: Meal, viewer: Viewer) => {
  const facts = getMealFacts(meal);
  // Depends on the customer, not on the meal: the same meal has 10 minutes of preparation, pantry
  // items and utensils for one customer, and none of these for a ready-to-eat one.
  const readyToEat = isReadyToEat(viewer.customer);
  return {
    __typename: 'MealkitProduct',
    ...describeCommon(meal, facts, viewer),
    description: `<p>${meal.name} ${meal.headline}: <em>a plate for a good evening</em>, with ${facts.protein} g of protein in every serving.</p><p>Our cooks made it for weeknights: everything comes measured, most of it cooks side by side, and there is little to wash up.</p>`,
    promotion: null,
    difficulty: meal.minutes <= 30 ? 1 : 2,
    isAlcoholic: false,
    spiceLevel: meal.isSpicy ? 'SPICY' : 'NON_SPICY',
    sustainabilityGrade: { beef: 'FAIR', pork: 'GOOD', poultry: 'GOOD', seafood: 'GOOD', 'plant-based': 'SUPERSTAR' }[
      facts.group ?? 'plant-based'
    ],
    isTotalTimeHighlighted: meal.minutes <= 20,
    totalTime: describeMinutes(meal.minutes),
    prepTime: describeMinutes(readyToEat ? 0 : 10),
    ingredients: () => describeIngredients(meal, viewer.origin),
    pantryIngredients: () => (readyToEat ? null : describePantry(viewer.origin)),
    // Ready-to-eat customers still get a step, the one for heating, whereas their pantry items and
    // utensils are null.
    cookingSteps: () => describeSteps(meal, readyToEat, viewer.origin),
    utensils: readyToEat ? null : utensils,
  };
};

/**
 * The cooking fields are null because an article has no recipe. Only the lunches shelf has a total
 * time, of 3 minutes, and only alcoholic articles carry the promotion about shipping.
 */
const describeArticle = (article: Article, viewer: Viewer) => ({
  __typename: 'AddonProduct',
  ...describeCommon(article, getArticleFacts(article), viewer),
  description: `<p>${article.name}, delivered with your box.</p>`,
  promotion: article.isAlcoholic
    ? {
        title: 'Better together',
        description: 'Six bottles travel as safely as one.',
        image: pictureUrl(viewer.origin, 'wine-box'),
        alt: 'A box of six bottles',
        additionalInformation: { text: 'How we ship wine', link: 'https://help.example/wine' },
      }
    : null,
  difficulty: null,
  isAlcoholic: article.isAlcoholic,
  spiceLevel: 'NON_SPICY',
  sustainabilityGrade: null,
  isTotalTimeHighlighted: false,
  totalTime: article.shelf === 'lunches' ? describeMinutes(3) : null,
  prepTime: null,
  ingredients: null,
  pantryIngredients: null,
  cookingSteps: null,
  utensils: null,
});

/**
 * The shelf field alone tells the two apart, so a Meal must not gain a field of that name: it
 * would be described as an article.
 */
export const describeProduct = (product: Meal | Article, viewer: Viewer) =>
  'shelf' in product ? describeArticle(product, viewer) : describeMeal(product, viewer);
