export { declaredFonts } from '../../content/art/kit/BitmapFont';
export { declared, repeated, svgFile } from '../../content/art/kit/Drawing';

/** Files of `content/art/` that could not be run, and why. */
export const faults = new Map<string, string>();

for (const [file, load] of Object.entries(import.meta.glob('/content/art/**/*.ts'))) {
  await load().catch((error) =>
    faults.set(file.slice(1), error instanceof Error ? error.message : `${error}`),
  );
}
