import { writeFileSync } from 'node:fs';
import { takePicture } from './camera/takePicture';

/**
 * Writes a PNG of a view as players see it. After its name may stand who plays ("as:end"), what to tap before
 * ("tap:btn_sort"), by names in the layout or what is written on a thing, and another size than a phone's ("750x1334").
 */
export async function lookAtView([view = '', ...args]: readonly string[]): Promise<void> {
  const valuesOf = (key: string) => args.flatMap((arg) => (arg.startsWith(key) ? arg.slice(key.length) : []));
  const size = args.find((arg) => /^\d+x\d+$/.test(arg)) ?? '390x844';
  const [width = 0, height = 0] = size.split('x').map(Number);
  const [as = 'rich'] = valuesOf('as:');
  const { png, errors } = await takePicture({ view, as, width, height, taps: valuesOf('tap:') });
  for (const error of errors) console.error(error);
  if (!png) return;
  const file = `build/look/${[view, ...args].join('+').replaceAll(/[^\p{L}\p{N}+]/gu, '_')}.png`;
  writeFileSync(file, png, 'base64');
  console.log(file);
}
