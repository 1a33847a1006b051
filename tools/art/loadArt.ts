import type { BitmapFont } from '../../content/art/kit/BitmapFont';
import type { Placed } from '../../content/art/kit/Drawing';
import type { Report } from '../build/Step';
import * as content from './content';

/** A picture that is to be made. */
export interface Source {
  /** Path by which views name it. */
  readonly path: string;
  readonly svg: string;
  /** The client cuts it into parts, so its clear border counts. */
  readonly whole: boolean;
  /** Path of the atlas that holds it; null for a file of its own. */
  readonly atlas: string | null;
}

/** What `content/art/` declares. */
export interface Art {
  readonly pictures: readonly Source[];
  /** Some of them again, for a further atlas. */
  readonly copies: readonly Source[];
  readonly fonts: readonly BitmapFont[];
}

/** Everything in `content/art/`. */
export function loadArt(report: Report): Art {
  for (const [file, fault] of content.faults) report.error(file, fault);
  const sources = new Map<string, Source>();
  const toSource = ({ picture, atlas }: Placed): Source => {
    const { skin: path, grid, states, frames = 1 } = picture;
    const whole = grid !== '' || states > 1 || frames > 1;
    return { path, svg: content.svgFile(picture), whole, atlas };
  };
  for (const source of content.declared.map(toSource)) {
    if (sources.has(source.path)) report.error(source.path, 'is declared twice');
    sources.set(source.path, source);
  }
  const pictures = [...sources.values()].sort((a, b) => (a.path < b.path ? -1 : 1));
  return { pictures, copies: content.repeated.map(toSource), fonts: content.declaredFonts };
}
