/** Of the first two names. A missing first name leaves a blank in front, which takes the place of one. */
export const getInitials = (name: string) =>
  name
    .split(/\s+/)
    .slice(0, 2)
    .map((part) => part.charAt(0).toUpperCase())
    .join('');
