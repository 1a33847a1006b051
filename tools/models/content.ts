import { models } from '../../content/models/kit/Model';

export { models };

/** The files of `content/models/` with the names of their models. */
export const files = new Map<string, readonly string[]>();

/** Those that could not be run, and why. */
export const faults = new Map<string, string>();

for (const [path, load] of Object.entries(import.meta.glob('/content/models/*.ts'))) {
  const file = path.slice(1);
  const before = new Set(models.keys());
  await load().catch((error) =>
    faults.set(file, error instanceof Error ? (error.stack ?? error.message) : `${error}`),
  );
  files.set(
    file,
    [...models.keys()].filter((name) => !before.has(name)),
  );
}
