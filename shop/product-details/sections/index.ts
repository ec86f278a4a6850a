// What the details of a product are made of. The sections themselves import each other from their own files.
export { AllergenComponent } from './AllergenComponent';
export { CookingSteps } from './CookingSteps';
export { Description } from './Description';
export { DetailsAnalytics } from './DetailsAnalytics';
export { ErrorView } from './ErrorView';
export { FavoriteButton } from './FavoriteButton';
export { Headline } from './Headline';
export { Ingredients } from './Ingredients';
export { Name } from './Name';
export { Nutrition } from './Nutrition';
export { QuickInfo } from './QuickInfo';
export { ShareButton } from './ShareButton';
export { Sustainability } from './Sustainability';
export { Tags } from './Tags';
export { Utensils } from './Utensils';
