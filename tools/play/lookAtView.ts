import { writeFileSync } from 'node:fs';
import { takePicture } from './camera/takePicture';

const isView = (name: string) => /^(\w+View\w*|\d{6})$/.test(name);

/**
 * Writes a PNG of a view as players see it, if the first argument is one; the others say who plays ("as:end"), what
 * to tap before ("tap:btn_sort") and another size than a phone's ("750x1334").
 */
export async function lookAtView([view = '', ...args]: readonly string[]): Promise<boolean> {
  if (!isView(view)) return false;
  const valuesOf = (key: string) => args.flatMap((arg) => (arg.startsWith(key) ? arg.slice(key.length) : []));
  const size = args.find((arg) => /^\d+x\d+$/.test(arg)) ?? '390x844';
  const [width = 0, height = 0] = size.split('x').map(Number);
  const [as = 'rich'] = valuesOf('as:');
  const { png, errors } = await takePicture({ view, as, width, height, taps: valuesOf('tap:') });
  for (const error of errors) console.error(error);
  if (!png) return true;
  const file = `build/look/${[view, ...args].join('+').replaceAll(/[^\p{L}\p{N}+]/gu, '_')}.png`;
  writeFileSync(file, png, 'base64');
  console.log(file);
  return true;
}
