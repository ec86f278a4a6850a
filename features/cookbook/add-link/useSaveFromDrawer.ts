/*
 * Wraps a save function so that its success or failure is tracked. The returned function deals
 * with a rejected save itself instead of passing it on.
 */
import { useScreenName } from '@app/navigation/useScreenName';
import { useToast } from '@app/toast/toastStore';
import { useT9n } from '@libs/i18n/useT9n';
import { CustomerGoneError } from '@libs/network/common/CustomerGoneError';
import { CookbookRecipeSaveEvent } from '../analytics/cookbookEvents';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';

/** Saves a link that the customer typed. A failure shows in a toast: the drawer has closed by then. */
export const useSaveFromDrawer = (saveRecipeLink: (url: string) => Promise<unknown>) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const { showToast } = useToast();
  const screenName = useScreenName();
  const track = useTrackCookbookEvent();

  return async (recipeUrl: string) => {
    try {
      await saveRecipeLink(recipeUrl);
      track(CookbookRecipeSaveEvent({ screenName, recipeUrl, success: true }));
    } catch (error) {
      // The customer who asked for this save is no longer there, so neither an event nor a toast
      // may follow.
      if (error instanceof CustomerGoneError) return;
      // Something other than an `Error` is turned into text. Null and undefined give an empty
      // string, which the event's label replaces with `unknown_error`.
      const errorMessage = error instanceof Error ? error.message : String(error ?? '');
      track(CookbookRecipeSaveEvent({ screenName, recipeUrl, success: false, errorMessage }));
      showToast({
        id: 'recipe-save-error',
        variant: 'error',
        title: translateRaw('social-recipe-bridge.drawer.error.api_error'),
      });
    }
  };
};
