import { svgFile } from './Drawing';
import { type Lettering, letters, outlineWidth } from './lettering';

/** A letter of a bitmap font before it is drawn. */
export interface Letter {
  /** What a text says to get it. */
  readonly character: string;
  /** What is drawn: the character itself, or a word that it stands for. */
  readonly text: string;
  readonly svg: string;
}

export interface BitmapFont {
  readonly name: string;
  readonly size: number;
  /** Where a letter begins in its drawing, and how far it is set apart from the next. */
  readonly margin: number;
  readonly spacing: number;
  readonly letters: readonly Letter[];
}

/** Every bitmap font that has been declared. */
export const declaredFonts: BitmapFont[] = [];

/** Declares the font "uiRes/bmfonts/<name>.fnt". `texts` are its characters, or words by character. */
export function bitmapFont(
  name: string,
  style: Lettering,
  texts: string | Readonly<Record<string, string>>,
): void {
  const words =
    typeof texts === 'string' ? [...texts].map((text) => [text, text] as const) : Object.entries(texts);
  const spacing = outlineWidth(style) / 2;
  const margin = Math.ceil(spacing * 2);
  const height = Math.ceil(style.size * 1.5);
  declaredFonts.push({
    name,
    size: style.size,
    margin,
    spacing,
    letters: words.map(([character, text]) => {
      const width = Math.ceil(text.length * style.size * 1.1 + margin * 2);
      const svg = letters(text, margin, style.size * 1.1, style, 'start');
      return { character, text, svg: svgFile({ width, height, svg, grid: '', states: 1 }) };
    }),
  });
}
