import { breakLines } from '@libs/i18n/breakLines';
import { z } from 'zod';

/** Blanks alone are valid, and become an empty text. */
const filledText = (message: string) => z.string().min(1, message).trim().overwrite(breakLines);
/** An address that isn't valid counts as none. */
const picture = () => z.url().optional().catch(undefined);
const moment = () => z.iso.datetime({ offset: true });

export const SourcePlatformSchema = z.enum(['instagram', 'pinterest', 'youtube', 'tiktok', 'unsupported']);

const amount = z
  .string()
  .optional()
  .transform((text) => text ?? null);

export const IngredientSchema = z.object({
  name: filledText('Ingredient name cannot be empty'),
  quantity: amount,
  unit: amount,
  thumbnail_url: picture(),
});

export const StepSchema = z.object({
  index: z.int().min(0, 'Step index must be non-negative'),
  instructions: filledText('Instructions cannot be empty'),
});

const shared = {
  id: filledText('Recipe ID cannot be empty'),
  owner_id: filledText('Owner ID cannot be empty'),
  owner_type: filledText('Owner type cannot be empty'),
  /** Any text: customers may edit it. `openRecipeAddress` opens it only if it is a web address. */
  url: filledText('Recipe URL cannot be empty'),
  thumbnail_url: picture(),
  description: z.string().trim().overwrite(breakLines).optional(),
  /** Whether the service found ingredients and steps at the address. */
  has_recipe_extracted: z.boolean().default(false),
  /** A platform that this version of the app doesn't know counts as unsupported. */
  source_platform: SourcePlatformSchema.default('unsupported').catch('unsupported'),
  created_at: moment(),
  updated_at: moment(),
};

export const ExternalRecipeSchema = z.object({
  ...shared,
  title: filledText('Recipe title cannot be empty'),
  headline: filledText('Recipe headline cannot be empty').optional(),
  ingredients: z.array(IngredientSchema).default([]),
  steps: z.array(StepSchema).default([]),
});

export const ExternalRecipeListItemBackendSchema = z.object({
  ...shared,
  title: z.string().optional(),
  headline: z.string().optional(),
});

export const PaginationMetaSchema = z.object({
  limit: z.int().min(1, 'Limit must be positive'),
  next_cursor: z.string().optional(),
  has_more: z.boolean(),
});

/** Leaves out invalid recipes, so that the customer still sees the others. */
const readableRecipes = (items: unknown[]) => {
  const recipes = items.flatMap((item) => ExternalRecipeListItemBackendSchema.safeParse(item).data ?? []);
  if (recipes.length < items.length) console.warn('[Cookbook] Unreadable recipes:', items.length - recipes.length);
  return recipes;
};

export const GetExternalRecipesResponseSchema = z.object({
  data: z.array(z.unknown()).default([]).transform(readableRecipes),
  pagination: PaginationMetaSchema,
});

/** The service's answer to a change that it refuses, with messages for each field. */
export const UpdateExternalRecipeErrorSchema = z.object({
  message: z.string(),
  errors: z.record(z.string(), z.array(z.string())).optional(),
});

export type SourcePlatform = z.infer<typeof SourcePlatformSchema>;
export type Ingredient = z.infer<typeof IngredientSchema>;
export type Step = z.infer<typeof StepSchema>;
/** A recipe that the customer saved from another site, with the ingredients and steps that the service found there. */
export type ExternalRecipe = z.infer<typeof ExternalRecipeSchema>;
export type ExternalRecipeListItem = z.infer<typeof ExternalRecipeListItemBackendSchema>;
export type ExternalRecipesPage = z.infer<typeof GetExternalRecipesResponseSchema>;
export type FieldErrors = NonNullable<z.infer<typeof UpdateExternalRecipeErrorSchema>['errors']>;

export const validateExternalRecipe = (body: unknown) => ExternalRecipeSchema.parse(body);
export const validateExternalRecipeListItem = (body: unknown) => ExternalRecipeListItemBackendSchema.parse(body);
export const validateGetExternalRecipesResponse = (body: unknown) => GetExternalRecipesResponseSchema.parse(body);
