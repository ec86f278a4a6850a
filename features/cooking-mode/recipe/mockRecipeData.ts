/*
 * Builds the recipe that the cooking mode shows, from short hand-written lists. Names of
 * ingredients and utensils are turned into full records with ids, slugs and picture paths, and
 * createStep expands each short step into the shape of a CookingRecipeStep. Steps refer to
 * ingredients by name in the lists and by id in the result, so the ingredients have to be built
 * first. It all happens once, when the module loads.
 */
import { Brand } from '@bridge/brands';
import { getRoot } from '@shop/pictures-and-prices/image/mediaRoots';
import type { CookingIngredient, CookingRecipe, CookingRecipeStep, CookingUtensil } from './CookingRecipe';

/**
 * "Sour Cream" becomes "sour-cream". Only spaces are replaced; other signs stay, which matters for
 * a caption with "&".
 */
const toSlug = (name: string) => name.toLowerCase().replaceAll(' ', '-');

/**
 * Ids are positions counted from 1, as strings: "Chicken Breasts" is "1" and "Butter" is "14". A
 * new name in the middle shifts the ids after it, those of the utensils included.
 */
const ingredients = [
  'Chicken Breasts',
  'Sweet Potatoes',
  'Black Beans',
  'Red Onion',
  'Lime',
  'Avocado',
  'Jasmine Rice',
  'Garlic',
  'Smoked Paprika',
  'Cumin',
  'Sour Cream',
  'Cilantro',
  'Olive Oil',
  'Butter',
].map((name, index): CookingIngredient => {
  const slug = toSlug(name);
  const imagePath = `/ingredient/${slug}.png`;
  return {
    id: String(index + 1),
    name,
    type: slug,
    slug,
    country: 'US',
    imageLink: `${getRoot(Brand.tovalo)}/200,200${imagePath}`,
    imagePath,
  };
});

/**
 * Numbering goes on where the ingredients stop, so that no utensil shares an id with one of them:
 * after 14 ingredients "Baking Sheet" is "15" and "Zester" is "19".
 */
const utensils = ['Baking Sheet', 'Small Pot', 'Large Pan', 'Medium Bowl', 'Zester'].map(
  (name, index): CookingUtensil => ({ id: String(ingredients.length + index + 1), type: toSlug(name), name }),
);

interface Step {
  /**
   * Serves as the caption of the picture, as the name of the timer and, as a slug, as the name of
   * the picture's file.
   */
  caption: string;
  lines: string[];
  /** A remark after the last instruction. */
  note?: string;
  /**
   * Names exactly as in the list of ingredients. One that isn't found there is dropped without an
   * error.
   */
  uses: string[];
  /**
   * Without it the step has no timer.
   */
  minutes?: number;
}

const steps: Step[] = [
  {
    caption: 'Prep',
    lines: [
      'Heat the oven to 425 degrees. Wash and dry all produce.',
      'Dice the sweet potatoes into ½-inch pieces. Peel and thinly slice the onion. Mince the garlic. Zest and quarter the lime.',
    ],
    uses: ['Sweet Potatoes', 'Red Onion', 'Garlic', 'Lime'],
  },
  {
    caption: 'Cook Rice',
    lines: [
      'Melt 1 TBSP butter (2 TBSP for 4 servings) with a drizzle of oil in a small pot over medium heat. Add half the garlic and cook until fragrant, 30 seconds.',
      'Stir in the rice, ¾ cup water (1½ cups for 4) and a pinch of salt. Bring to a boil, then cover and lower the heat.',
      'Cook until the rice is tender, 16 minutes. Keep it covered off the heat until you serve.',
    ],
    uses: ['Jasmine Rice', 'Garlic', 'Butter', 'Olive Oil'],
    minutes: 16,
  },
  {
    caption: 'Roast Veggies',
    lines: [
      'Toss the sweet potatoes on a baking sheet with a drizzle of oil, half the paprika, half the cumin, salt and pepper.',
      'Roast on the top rack for 12 minutes, then add the onion and roast until both are browned.',
    ],
    uses: ['Sweet Potatoes', 'Red Onion', 'Smoked Paprika', 'Cumin', 'Olive Oil'],
    minutes: 12,
  },
  {
    caption: 'Cook Chicken',
    lines: [
      'Pat the chicken dry and season it all over with the remaining paprika and cumin, salt and pepper.',
      'Heat a drizzle of oil (a large drizzle for 4 servings) in a large pan over medium-high heat. Cook the chicken for 5 minutes on each side.',
      'Move it to a cutting board and let it rest.',
    ],
    uses: ['Chicken Breasts', 'Smoked Paprika', 'Cumin', 'Olive Oil'],
    minutes: 5,
  },
  {
    caption: 'Warm Beans',
    lines: [
      'Drain the beans, but keep 2 TBSP (4 TBSP for 4 servings) of their liquid.',
      'Melt 1 TBSP butter in the pan that you used for the chicken. Warm the beans in it with their liquid and the remaining garlic, 3 minutes. Season with salt.',
      'In a bowl, mash the avocado with the sour cream, the juice of half the lime and a pinch of salt.',
    ],
    uses: ['Black Beans', 'Lime', 'Avocado', 'Sour Cream', 'Butter', 'Garlic'],
    minutes: 3,
  },
  {
    caption: 'Finish & Serve',
    lines: [
      'Fluff the rice with a fork. Stir in the remaining lime zest and 1 TBSP butter (2 TBSP for 4 servings).',
      'Slice the chicken crosswise. Roughly chop the cilantro.',
      'Divide the rice between bowls. Top with vegetables, beans, chicken and avocado cream, and serve with lime wedges.',
    ],
    note: 'Chicken is fully cooked when its internal temperature reaches 165 degrees.',
    uses: ingredients.map(({ name }) => name),
  },
];

const FOLDER = '5f3c0a7be41d2968c07fa1b4';

/**
 * Writes the same lines in three forms: plain text, HTML and Markdown. The note gets no bullet, so
 * when splitInstructions cuts the HTML at the bullets, the note stays at the end of the last
 * instruction.
 */
const createStep = ({ caption, lines, note, uses, minutes }: Step, index: number): CookingRecipeStep => {
  const bullets = lines.map((line) => `• ${line}`).join('\n');
  // "Finish & Serve" has the slug "finish-&-serve"; taking out "&-" leaves "finish-serve" for the
  // file name.
  const file = `${FOLDER}/${toSlug(caption).replace('&-', '')}`;
  // Ingredients come in the order of the full list, not of `uses`: "Cook Rice" names rice, garlic,
  // butter and oil and gets the ids 7, 8, 13 and 14. The first step carries all the utensils and
  // the others none. Minutes are padded to two digits, so 5 becomes "PT05M" and 16 becomes
  // "PT16M".
  return {
    index: index + 1,
    instructions: note ? `${bullets}\n${note}` : bullets,
    instructionsHTML: `<p>${bullets}</p>${note ? `\n<p><strong><em>${note}</em></strong></p>` : ''}`,
    instructionsMarkdown: note ? `${bullets}\n\n***${note}***` : bullets,
    ingredients: ingredients.filter(({ name }) => uses.includes(name)).map(({ id }) => id),
    utensils: index === 0 ? utensils.map(({ id }) => id) : [],
    timers: minutes
      ? [
          {
            name: caption,
            duration: `PT${String(minutes).padStart(2, '0')}M`,
            temperature: null,
            temperatureUnit: null,
          },
        ]
      : [],
    images: [
      {
        link: `${getRoot(Brand.tovalo)}/w_750,q_auto,f_auto,c_limit,fl_lossy/pictures/${file}.jpg`,
        path: `/image/${file}.jpg`,
        caption,
      },
    ],
  };
};

const name = 'Smoky Chicken and Sweet Potato Bowls';

/** The one recipe that the cooking mode knows. */
export const mockRecipeData: CookingRecipe = {
  name,
  slug: toSlug(name),
  ingredients,
  steps: steps.map(createStep),
  utensils,
};
