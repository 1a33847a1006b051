/** Has a step that fails keep nobody from the next one: it comes to nothing, and is reported. */
export async function attempt<T>(step: () => T): Promise<Awaited<T> | undefined> {
  try {
    return await step();
  } catch (error) {
    reportError(error);
    return undefined;
  }
}
