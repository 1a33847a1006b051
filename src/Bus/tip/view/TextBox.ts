import { TipGroupLayout } from '#layouts/prefab/tipGroup';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';

export interface ColoredLine {
  readonly text: string;
  readonly color: string;
}

/** A text, in its own colour or the usual one. */
export type Line = string | ColoredLine;

/** Lines under their name. */
export class TextBox extends TipGroupLayout {
  set lines(lines: readonly Line[]) {
    const { words } = this;
    words.visible = lines.length > 0;
    words.markup = lines.map(toMarkup).join('<br/>');
  }
}

const toMarkup = (line: Line): string =>
  typeof line === 'string'
    ? escapeMarkup(line)
    : `<span color='${line.color}'>${escapeMarkup(line.text)}</span>`;
