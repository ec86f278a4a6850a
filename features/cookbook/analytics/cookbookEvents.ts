/*
 * Defines the cookbook's analytics events as functions that take typed arguments and return a
 * builder. They all go through `defineEvent`, where each event's own description supplies only the
 * action and the label. An argument thus reaches the parameters even if the label ignores it, and
 * adding one to a type changes what is sent.
 */
import { type AnalyticsEvent, AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';

/**
 * Nothing is put together until `createAnalyticsEvent` is called.
 */
export interface CookbookEvent {
  createAnalyticsEvent: () => AnalyticsEvent;
}

interface Description {
  action: string;
  label: string;
}

/**
 * `recipeId` becomes `recipe_id`. Each capital gets its own underscore, so `recipeURL` would
 * become `recipe_u_r_l`: write argument names in plain camel case.
 */
const toSnakeCase = (name: string) => name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

/** Makes the builder of an event. Its arguments, but for the screen's name, are also the parameters of the event. */
const defineEvent =
  <Args extends object>(describe: (args: Args) => Description) =>
  ({ screenName, ...rest }: Args & { screenName: string }): CookbookEvent => ({
    createAnalyticsEvent: () => {
      // The cast is needed because TypeScript can't prove that a generic type less `screenName` is
      // `Args` again.
      const { action, label } = describe(rest as unknown as Args);
      return {
        defaultParams: {
          eventName: `Cookbook_${action}`,
          eventCategory: 'Cookbook',
          eventAction: action,
          eventLabel: label,
          screenName,
          tribe: Tribe.ConsumerCore,
        },
        parameters: Object.fromEntries(Object.entries(rest).map(([name, value]) => [toSnakeCase(name), value])),
        destinations: [AnalyticsEventDestination.Firebase],
      };
    },
  });

interface EntryPoint {
  entryPoint: string;
}

interface Recipe {
  recipeId: string;
}

type TitledRecipe = Recipe & { recipeTitle: string };
type SourcedRecipe = Recipe & { sourcePlatform: string };
type LinkedRecipe = SourcedRecipe & { recipeUrl: string };

/**
 * For the id `r1` and the platform `blog` this gives `r1|blog`.
 */
const nameSource = ({ recipeId, sourcePlatform }: SourcedRecipe) => `${recipeId}|${sourcePlatform}`;

/**
 * `itemIndex` isn't used in the label but is sent as `item_index`. Without a recipe, or with an
 * empty id, the label ends in `faq`, as in `steps|faq`.
 */
export const CookbookAccordionExpandEvent = defineEvent(
  ({
    accordionType,
    isExpanded,
    recipeId,
  }: { accordionType: string; isExpanded: boolean; itemIndex: number } & Partial<Recipe>) => ({
    action: isExpanded ? 'AccordionExpand' : 'AccordionCollapse',
    label: `${accordionType}|${recipeId || 'faq'}`,
  }),
);

export const CookbookAddRecipeClickEvent = defineEvent(({ entryPoint }: EntryPoint) => ({
  action: 'AddRecipeClick',
  label: entryPoint,
}));

export const CookbookDrawerDismissEvent = defineEvent(({ hadInput }: { hadInput: boolean }) => ({
  action: 'DrawerDismiss',
  label: `had_input:${hadInput}`,
}));

export const CookbookDrawerOpenEvent = defineEvent(({ entryPoint }: EntryPoint) => ({
  action: 'DrawerOpen',
  label: entryPoint,
}));

export const CookbookFaqViewedEvent = defineEvent(() => ({ action: 'FaqViewed', label: 'faq_screen' }));

export const CookbookLearnMoreClickEvent = defineEvent(({ entryPoint }: EntryPoint) => ({
  action: 'LearnMoreClick',
  label: entryPoint,
}));

/**
 * Page 2 with 40 recipes gives the label `page:2|count:40`.
 */
export const CookbookLoadMoreEvent = defineEvent(
  ({ currentRecipeCount, pageNumber }: { currentRecipeCount: number; pageNumber: number }) => ({
    action: 'LoadMore',
    label: `page:${pageNumber}|count:${currentRecipeCount}`,
  }),
);

/**
 * Adds to the shared label whether there was an extraction: `r1|blog|extracted:true`.
 */
export const CookbookRecipeCardClickEvent = defineEvent((args: SourcedRecipe & { hasExtraction: boolean }) => ({
  action: 'RecipeCardClick',
  label: `${nameSource(args)}|extracted:${args.hasExtraction}`,
}));

/**
 * The title stays out of the label and travels as `recipe_title`.
 */
export const CookbookRecipeDeleteInitiateEvent = defineEvent(({ recipeId }: TitledRecipe) => ({
  action: 'DeleteInitiate',
  label: recipeId,
}));

export const CookbookRecipeDeleteConfirmEvent = defineEvent(({ recipeId }: TitledRecipe) => ({
  action: 'DeleteConfirm',
  label: recipeId,
}));

/**
 * Unlike the other two steps of a deletion, this one asks for no title.
 */
export const CookbookRecipeDeleteCancelEvent = defineEvent(({ recipeId }: Recipe) => ({
  action: 'DeleteCancel',
  label: recipeId,
}));

export const CookbookRecipeDetailViewedEvent = defineEvent((args: TitledRecipe & SourcedRecipe) => ({
  action: 'RecipeDetailViewed',
  label: nameSource(args),
}));

export const CookbookRecipeExternalOpenEvent = defineEvent((args: LinkedRecipe) => ({
  action: 'RecipeExternalOpen',
  label: nameSource(args),
}));

/**
 * One event type with two actions, chosen by `success`. `||` rather than `??` lets an empty
 * message fall back to `unknown_error` too. The address is sent as `recipe_url` in both cases.
 */
export const CookbookRecipeSaveEvent = defineEvent(
  ({ success, errorMessage }: { recipeUrl: string; success: boolean; errorMessage?: string }) =>
    success
      ? { action: 'RecipeSaveSuccess', label: 'success' }
      : { action: 'RecipeSaveError', label: errorMessage || 'unknown_error' },
);

/**
 * Removing `r1` from its detail screen gives `r1|from_detail:true`.
 */
export const CookbookRecipeUnsaveEvent = defineEvent(
  ({ recipeId, fromDetailView }: TitledRecipe & { fromDetailView: boolean }) => ({
    action: 'RecipeUnsave',
    label: `${recipeId}|from_detail:${fromDetailView}`,
  }),
);

export const CookbookScreenViewedEvent = defineEvent(({ recipeCount }: { recipeCount: number }) => ({
  action: 'ScreenViewed',
  label: `recipes_count:${recipeCount}`,
}));

export const CookbookViewExternalRecipeEvent = defineEvent((args: LinkedRecipe) => ({
  action: 'ViewExternalRecipe',
  label: nameSource(args),
}));
