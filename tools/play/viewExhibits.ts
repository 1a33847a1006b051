import type { Exhibit } from '../art/look/sheet';
import { decode } from '../art/pictureFiles';
import { photographView } from './photographView';

/**
 * A view as players see it: "BagUIView", or its number in `cfg_uiview`. After it may stand who plays ("as:end"),
 * another size than a phone's ("size:750x1334") and what to tap first ("tap:btn_sort").
 */
export async function viewExhibits([view = '', ...args]: readonly string[]): Promise<Exhibit[] | null> {
  if (!/^(\w+View\w*|\d{6})$/.test(view)) return null;
  const valuesOf = (key: string) =>
    args.flatMap((arg) => (arg.startsWith(`${key}:`) ? arg.slice(key.length + 1) : []));
  const [width = 390, height = 844] = valuesOf('size')[0]?.split('x').map(Number) ?? [];
  const [as = 'rich'] = valuesOf('as');
  const png = await photographView({ view, as, size: [width, height], taps: valuesOf('tap') });
  return [{ name: [view, ...args].join(' '), bitmap: decode(png, '.png') }];
}
