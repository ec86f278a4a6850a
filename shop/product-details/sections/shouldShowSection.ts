/** Whether a list or a text has anything to show. */
export const shouldShowSection = (content: ArrayLike<unknown> | null | undefined): boolean => Boolean(content?.length);
