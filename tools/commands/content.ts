import { build } from '../build/run';

/** Brings `build/` up to date and prints what is wrong with the content. */
export default async function content(): Promise<void> {
  if ((await buildContent()).length === 0) console.log('Nothing changed.');
}

/** The same without a word when all is well; answers what has been built. */
export async function buildContent(): Promise<readonly string[]> {
  const { built, errors, missing } = await build();
  if (built.length > 0) console.log(`Built ${built.join(', ')}.`);
  for (const line of missing) console.warn(`missing: ${line}`);
  for (const line of errors) console.error(`error: ${line}`);
  return built;
}
