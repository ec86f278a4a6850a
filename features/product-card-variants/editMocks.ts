import { Nutrient, type ShoppableProductCardFragment, SpiceLevel } from '@graphql';

type Item = ShoppableProductCardFragment;
type Product = Item['product'];
type Details = Partial<Product> & Pick<Product, 'id' | 'name' | 'headline'>;

export const pictureOf = (productId: string) => `https://www.tovalo.example/pictures/${productId}.svg`;

const item = (id: string, isAddon: boolean, details: Details): Item => {
  const type = isAddon ? 'AddonProduct' : 'MealkitProduct';
  return {
    type: 'ShoppableProduct',
    id,
    isAddon,
    isSubscribable: isAddon,
    product: {
      __typename: type,
      type,
      image: pictureOf(details.id),
      isAlcoholic: false,
      spiceLevel: SpiceLevel.NonSpicy,
      isTotalTimeHighlighted: false,
      isPrepTimeHighlighted: false,
      label: null,
      tags: null,
      sustainabilityGrade: null,
      totalTime: null,
      prepTime: null,
      nutrition: null,
      userFavorite: null,
      ...details,
    },
  };
};

const lasting = (minutes: number) => ({ __typename: 'Timing' as const, hours: 0, minutes, seconds: 0 });

const tag = (id: string, name: string, isHighlighted = false) => ({
  __typename: 'Tag' as const,
  id,
  name,
  handle: id,
  isHighlighted,
  displayLabel: true,
});

const label = (text: string, foregroundColor: string, backgroundColor: string) => ({
  __typename: 'Label' as const,
  text,
  handle: text.toLowerCase(),
  style: { foregroundColor, backgroundColor },
});

const nutrition = (calories: number, protein: number) =>
  [
    { type: Nutrient.Calories, name: 'Calories', amount: calories, unit: 'kcal' },
    { type: Nutrient.Protein, name: 'Protein', amount: protein, unit: 'g' },
  ].map((entry) => ({
    __typename: 'NutritionInformation' as const,
    ...entry,
    displayAmount: `${entry.amount} ${entry.unit}`,
    displayAmountPer100g: null,
    amountPer100g: null,
    isHighlighted: false,
  }));

/** A plain meal, a spicy one, an add-on, and a meal with more tags than fit. */
export const editMocks: Item[] = [
  item('1', false, {
    id: 'lemon-garlic-chicken',
    name: 'Lemon Garlic Chicken',
    headline: 'with Roasted Potatoes & Green Beans',
    prepTime: lasting(5),
    totalTime: lasting(30),
    label: label('Bestseller', '#FFFFFF', '#067A46'),
    tags: [tag('family', 'Family Friendly')],
    nutrition: nutrition(640, 38),
  }),
  item('2', false, {
    id: 'beef-tacos-al-pastor',
    name: 'Beef Tacos al Pastor',
    headline: 'with Pickled Onion & Lime Crema',
    spiceLevel: SpiceLevel.Spicy,
    prepTime: lasting(5),
    totalTime: lasting(15),
    label: label('New', '#FFFFFF', '#1268FF'),
    tags: [tag('quick', 'Quick', true)],
    nutrition: nutrition(720, 31),
  }),
  item('edit-addon-1', true, {
    id: 'blueberry-pancakes',
    name: 'Blueberry Pancakes',
    headline: 'Serves 2',
  }),
  item('3', false, {
    id: 'creamy-mushroom-rigatoni',
    name: 'Creamy Mushroom Rigatoni with Baby Spinach and Aged Parmesan',
    headline: 'with Garlic Breadcrumbs, Lemon Zest & a Crisp Side Salad',
    spiceLevel: SpiceLevel.Spicy,
    prepTime: lasting(25),
    totalTime: lasting(35),
    label: label('Premium', '#242424', '#FFE900'),
    tags: [
      tag('veggie', 'Veggie', true),
      tag('calorie-smart', 'Calorie Smart'),
      tag('climate', 'Climate Superstar'),
      tag('protein', 'High Protein'),
      tag('gluten', 'Gluten Free'),
    ],
    nutrition: nutrition(580, 24),
  }),
];
