/** Asks the host to open one of its screens. Where that fails, the customer stays on the home, and it is logged. */
export const askHost = async <Answer>(request: () => Promise<Answer>): Promise<Answer | undefined> => {
  try {
    return await request();
  } catch (error) {
    console.error('[Home] The host could not open its screen:', error);
    return undefined;
  }
};
