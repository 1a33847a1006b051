/** ms before each further try. */
const pauses = [1000, 3000];

/** Loads a script by its `import()`. Lines lose requests, so it is asked for again before it counts as failed. */
export async function persist<Script>(load: () => Promise<Script>): Promise<Script> {
  for (const pause of pauses) {
    try {
      return await load();
    } catch {
      await new Promise((goOn) => setTimeout(goOn, pause));
    }
  }
  return load();
}
