export interface CookingIngredient {
  id: string;
  name: string;
  type: string;
  slug: string;
  country: string;
  /** A small rendition of the picture at `imagePath`. */
  imageLink: string;
  imagePath: string;
}

export interface CookingUtensil {
  id: string;
  type: string;
  name: string;
}

interface CookingTimer {
  name: string;
  /** ISO 8601, such as "PT05M". */
  duration: string;
  temperature: null;
  temperatureUnit: null;
}

interface CookingStepImage {
  link: string;
  path: string;
  caption: string;
}

export interface CookingRecipeStep {
  /** From 1. */
  index: number;
  /** One line for each instruction, beginning with a bullet. */
  instructions: string;
  instructionsHTML: string;
  instructionsMarkdown: string;
  /** The ids of what the step uses. */
  ingredients: string[];
  utensils: string[];
  timers: CookingTimer[];
  images: CookingStepImage[];
}

export interface CookingRecipe {
  name: string;
  slug: string;
  ingredients: CookingIngredient[];
  steps: CookingRecipeStep[];
  utensils: CookingUtensil[];
}
