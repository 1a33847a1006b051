import { build } from '../build/run';

/** Brings `build/` up to date and prints what is wrong with the content; returns the files that changed. */
export default async function content(): Promise<readonly string[]> {
  const { ran, changed, errors, missing } = await build();
  console.log(ran.length > 0 ? `Built ${ran.join(', ')}.` : 'Nothing changed.');
  for (const line of missing) console.warn(`missing: ${line}`);
  for (const line of errors) console.error(`error: ${line}`);
  return changed;
}
