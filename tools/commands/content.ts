import { build } from '../build/run';

/** Brings `build/` up to date and prints what is wrong with the content. */
export default async function content(): Promise<void> {
  const { ran, errors, missing } = await build();
  console.log(ran.length > 0 ? `Built ${ran.join(', ')}.` : 'Nothing changed.');
  for (const line of missing) console.warn(`missing: ${line}`);
  for (const line of errors) console.error(`error: ${line}`);
}
