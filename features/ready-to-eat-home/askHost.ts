/** Has the host open one of its screens. One that can't be opened leaves the customer on the home, and is logged. */
export const askHost = async <Answer>(request: () => Promise<Answer>): Promise<Answer | undefined> => {
  try {
    return await request();
  } catch (error) {
    console.error('[Home] The host could not open its screen:', error);
    return undefined;
  }
};
