import { Box, Button, Image, Label, type Node, set } from '#engine';
import type { vorlane_pt } from '#messages';

type Choice = Pick<vorlane_pt.Pt_answer_index, 'answer'>;

export const answerColor = '#7897C2';

/** Room for a finger. */
const rowHeight = 60;
/** What a row that breaks its text has above and below it, together. */
const padding = 14;

const circle = 'uiRes/Questionnaire/img_tick_a.png';
const frame = { skin: 'uiRes/common2/ty_check_list.png', grid: '4,4,7,4' };
const tick = 'uiRes/gene/img_select_01.png';

/** A row that takes the touch wherever it is hit. */
function rowOf(mark: Node, label: Label, y: number, tapped: () => void): Box {
  const row = set(new Box(), {
    y,
    width: 540,
    height: Math.max(rowHeight, label.height + padding),
    hit: 'area',
  });
  for (const part of [mark, label]) row.addChild(set(part, { centerY: 0 }));
  row.on('click', tapped, row);
  return row;
}

/** Choices of which one holds. */
export class Radios extends Box {
  private readonly marks: readonly Button[];
  private selected = -1;

  constructor(
    choices: readonly Choice[],
    private readonly changed: (place: number) => void,
  ) {
    super();
    this.marks = choices.map(() => set(new Button(), { skin: circle, states: 3, touchable: false }));
    let y = 0;
    for (const [place, mark] of this.marks.entries()) {
      const label = set(new Label(), {
        x: 52,
        width: 480,
        wordWrap: true,
        leading: 5,
        fontSize: 26,
        color: answerColor,
        text: choices[place]?.answer ?? '',
      });
      const row = this.addChild(rowOf(mark, label, y, () => this.select(place)));
      y += row.height;
    }
  }

  select(place: number): void {
    if (place === this.selected) return;
    this.selected = place;
    for (const [i, mark] of this.marks.entries()) mark.selected = i === place;
    this.changed(place);
  }
}

/** Choices of which several may hold; `accepts` is asked before one more is ticked. */
export class Ticks extends Box {
  private readonly ticked = new Set<number>();

  constructor(
    choices: readonly Choice[],
    private readonly accepts: (already: number) => boolean,
    private readonly changed: (places: readonly number[]) => void,
  ) {
    super();
    for (const [place, { answer }] of choices.entries()) {
      const mark = set(new Image(), { ...frame, width: 35, height: 35 });
      const check = mark.addChild(set(new Image(), { skin: tick, visible: false }));
      const label = set(new Label(), { x: 52, fontSize: 22, color: answerColor, text: answer });
      this.addChild(rowOf(mark, label, place * rowHeight, () => this.toggle(place, check)));
    }
  }

  private toggle(place: number, check: Image): void {
    const { ticked } = this;
    if (!ticked.delete(place)) {
      if (!this.accepts(ticked.size)) return;
      ticked.add(place);
    }
    check.visible = ticked.has(place);
    this.changed([...ticked].sort((a, b) => a - b));
  }
}
