/** The instructions of a step one by one: each begins with a bullet, whatever markup is around it. */
export const splitInstructions = (instructionsHTML: string): string[] =>
  instructionsHTML
    .replaceAll(/<[^>]*(>|$)/g, '')
    .split('•')
    .map((instruction) => instruction.trim())
    .filter(Boolean);
