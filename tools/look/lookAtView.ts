import { writeFileSync } from 'node:fs';
import { playerNames } from '../../server/game/playerNames';
import { takePictures } from './camera/takePictures';

/** Who sees views: nobody has yet to make his hero. */
const players: readonly string[] = playerNames.filter((name) => name !== 'nobody');

/**
 * Writes PNGs of a view as players see it, on a phone. Behind its name may stand who plays ("as:end"), another size
 * ("750x1334"), and what to tap before: "tap:btn_sort" by its name in the layout, "tap:仓库" by what is written on it,
 * "tap:itemBox#3" for the third of its kind. "+" takes a picture in between.
 */
export async function lookAtView([view = '', ...args]: readonly string[]): Promise<void> {
  const [as = 'rich'] = valuesOf('as:', args);
  if (!players.includes(as)) {
    console.error(`"${as}" isn't in the game: look as ${players.join(', ')}.`);
    return;
  }
  const size = args.find((arg) => /^\d+x\d+$/.test(arg)) ?? '390x844';
  const [width = 0, height = 0] = size.split('x').map(Number);
  const ends = [...args.keys()].filter((index) => args[index] === '+').concat(args.length);
  const taps = ends.map((end, index) => valuesOf('tap:', args.slice(ends[index - 1] ?? 0, end)));

  const { pngs, errors } = await takePictures({ view, as, width, height, taps });
  for (const error of new Set(errors)) console.error(error);
  for (const [index, png] of pngs.entries()) {
    const title = [view, ...args.slice(0, ends[index])].filter((part) => part !== '+').join('+');
    const file = `build/look/${title.replaceAll(/[^\p{L}\p{N}+]/gu, '_')}.png`;
    writeFileSync(file, png, 'base64');
    console.log(file);
  }
}

const valuesOf = (key: string, args: readonly string[]): string[] =>
  args.flatMap((arg) => (arg.startsWith(key) ? arg.slice(key.length) : []));
