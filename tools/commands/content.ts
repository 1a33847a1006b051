import { build } from '../build/run';

/** Brings `build/` up to date and prints what is wrong with the content; answers what has been built. */
export default async function content(): Promise<readonly string[]> {
  const { built, errors, missing } = await build();
  console.log(built.length > 0 ? `Built ${built.join(', ')}.` : 'Nothing changed.');
  for (const line of missing) console.warn(`missing: ${line}`);
  for (const line of errors) console.error(`error: ${line}`);
  return built;
}
