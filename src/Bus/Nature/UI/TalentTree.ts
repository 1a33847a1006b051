import type { NatureSkillLayout } from '#layouts/Scenes/Nature/NatureSkill';
import { Colors } from '#src/Const/Colors';
import { columns, conduitsOf, indexOf, type Piece, type TalentNode } from '../talentTree';

/** Height of a cell, and what stays free below the last one. */
const cellHeight = 212;
const foot = 50;

/** Plates by the kind of talent. */
const plates: Readonly<Record<number, string>> = {
  1: 'uiRes/Nature/img_talent_05.png',
  2: 'uiRes/Nature/lab_genes_b1.png',
  3: 'uiRes/Nature/img_talent_a1.png',
};

/** A talent as its cell shows it. */
export function talentRecord({ talent, level }: Pick<TalentNode, 'talent' | 'level'>) {
  const grey = level === 0;
  return {
    img: { skin: plates[talent.frame] ?? '', grey },
    icon: { skin: talent.icon, grey, alpha: grey ? 0.6 : 1 },
    _name: talent.talent_name,
    _lv: grey ? '未学习' : { text: `Lv${level}`, color: Colors.YELLOW },
  };
}

/** The talents of a page, with the conduits between them. */
export class TalentTree {
  private nodes: readonly TalentNode[] = [];

  constructor(
    private readonly ui: NatureSkillLayout,
    tap: (talent: number) => void,
  ) {
    ui.talents.pointerHandler = ({ kind }, index) => {
      const node = kind === 'click' && this.nodes.find((one) => indexOf(one) === index);
      if (node) tap(node.id);
    };
  }

  draw(nodes: readonly TalentNode[]): void {
    this.nodes = nodes;
    const { conduits, talents, show } = this.ui;
    const rows = Math.max(0, ...nodes.map(({ row }) => row));
    const cells = Array.from({ length: rows * columns }, (_, index) => index);
    const pieces = conduitsOf(nodes);
    conduits.fill(
      cells.map((cell) => {
        const record: Partial<Record<Piece, { visible: boolean; grey: boolean }>> = {};
        for (const [piece, isLit] of pieces.get(cell) ?? []) record[piece] = { visible: true, grey: !isLit };
        return record;
      }),
    );
    talents.fill(
      cells.map((cell) => {
        const node = nodes.find((one) => indexOf(one) === cell);
        return node ? talentRecord(node) : { img: false };
      }),
    );
    show.height = rows * cellHeight + foot;
  }

  scrollToTop(): void {
    this.ui.pan.scrollBar.value = 0;
  }
}
