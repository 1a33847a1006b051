export { allEffects } from '../../content/effects/kit/Effect';

/** Files of `content/effects/` that could not be run, and why. */
export const faults = new Map<string, string>();

for (const [file, load] of Object.entries(import.meta.glob('/content/effects/*.ts'))) {
  await load().catch((error) =>
    faults.set(file.slice(1), error instanceof Error ? (error.stack ?? error.message) : `${error}`),
  );
}
