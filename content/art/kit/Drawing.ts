import { gradients } from '../palette';

/** A picture as SVG, before it has a path. */
export interface Drawing {
  readonly width: number;
  readonly height: number;
  /** Elements inside the `svg` tag; gradients of the palette by name. */
  readonly svg: string;
  /** Nine-slice borders, "top,right,bottom,left"; "" when the picture isn't stretched. */
  readonly grid: string;
  /** Pictures of a button, one below the other: normal, pressed, selected. */
  readonly states: 1 | 2 | 3;
  /** Frames of a clip, side by side. */
  readonly frames?: number;
}

/** A drawing under the path by which views name it. */
export interface Picture extends Drawing {
  readonly skin: string;
}

/** Where pictures go when it isn't the atlas of their folder's name. */
export interface Place {
  /** Path of another atlas; null makes each picture a file of its own, for large ones. */
  readonly atlas: string | null;
}

/** A picture and the file that it is packed in. */
export interface Placed {
  readonly picture: Picture;
  readonly atlas: string | null;
}

/** Every picture that has been declared. */
export const declared: Placed[] = [];

/** Pictures that lie in a further atlas too. */
export const repeated: Placed[] = [];

/**
 * Declares pictures; the build draws them all and packs them by folder. Several files may add to one folder. Names
 * stand without ".png"; another extension is written out ("loginBg1.jpg").
 *
 *     pictures('uiRes/chat', {
 *       lab_chat_channel_1: word('世界', { size: 24, fill: paint('gold'), outline: '#5a2503' }),
 *       ...each({ icon_voice: 'microphone', icon_face: 'smitten' }, icon),
 *     });
 */
export function pictures<K extends string>(
  folder: string,
  drawings: Readonly<Record<K, Drawing>>,
  { atlas }: Place = { atlas: `res/atlas/${folder}.atlas` },
): Readonly<Record<K, Picture>> {
  const named = { ...drawings } as Record<K, Picture>;
  for (const name in drawings) {
    const file = /\.(png|jpg)$/.test(name) ? name : `${name}.png`;
    named[name] = { ...drawings[name], skin: `${folder}/${file}` };
    declared.push({ picture: named[name], atlas });
  }
  return named;
}

/** Packs pictures of other atlases into one more, for screens that show before those have loaded. */
export function repeat(atlas: string, drawn: readonly Picture[]): void {
  repeated.push(...drawn.map((picture) => ({ picture, atlas })));
}

/** The whole SVG file of a drawing, with the gradients that it uses. */
export function svgFile({ width, height, svg }: Drawing): string {
  const defs = Object.entries(gradients)
    .filter(([name]) => svg.includes(`url(#${name})`))
    .map(([name, colors]) => {
      const stops = colors.map(
        (color, i) => `<stop offset="${i / (colors.length - 1)}" stop-color="${color}"/>`,
      );
      return `<linearGradient id="${name}" x2="0" y2="1">${stops.join('')}</linearGradient>`;
    });
  const size = `width="${width}" height="${height}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${defs.join('')}${withoutLayers(svg)}</svg>`;
}

/**
 * Opacity of a shape becomes that of its fill and line: the rasteriser ends the whole process over a layer that
 * lies outside the picture. So do groups with opacity, masks and clips there.
 */
function withoutLayers(svg: string): string {
  const shape = /<(path|rect|circle|ellipse|polygon)\b([^>]*?) opacity="([^"]*)"/g;
  return svg.replaceAll(shape, '<$1$2 fill-opacity="$3" stroke-opacity="$3"');
}
