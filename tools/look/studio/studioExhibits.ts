import { decode } from '../../art/pictureFiles';
import { BrowserPage } from '../BrowserPage';
import type { Exhibit } from '../sheet';
import type { Shot, StudioPage } from './main';

const kinds = ['model', 'map', 'effect', 'set'] as const satisfies readonly (keyof StudioPage)[];
type Kind = (typeof kinds)[number];

export const isStudioKind = (name: string): name is Kind => kinds.some((kind) => kind === name);

/** Pictures of 3D things, taken in a real browser. */
export async function studioExhibits(kind: Kind, names: readonly string[]): Promise<Exhibit[]> {
  const browser = await BrowserPage.start('tools/look/studio', 2);
  try {
    await browser.open('studio');
    const exhibits: Exhibit[] = [];
    for (const name of names) {
      const shots = await browser.page.evaluate<Shot[], readonly [Kind, string]>(
        ([kind, name]) => (globalThis as unknown as { studio: StudioPage }).studio[kind](name),
        [kind, name],
      );
      exhibits.push(...shots.map(exhibitOf));
    }
    return exhibits;
  } finally {
    await browser.close();
  }
}

const exhibitOf = ({ name, png }: Shot): Exhibit => ({
  name,
  bitmap: decode(Buffer.from(png.slice(png.indexOf(',') + 1), 'base64'), '.png'),
});
