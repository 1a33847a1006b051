import { type Node, type PointerInfo, set } from '#engine';
import type { TreasuresViewLayout } from '#layouts/Scenes/Treasures/TreasuresView';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import type { IT_treasurefever } from '#tables';
import { openItemsTip } from '../../../Common/goods/detailTips';
import { itemThing } from '../../../Common/goods/things';
import { tapRows } from '../../../Common/touch/tapRows';
import { choicesFor, type Prizes } from '../prizes';
import { type Prize, prizeRecord } from './Hatches';

/** Room for one row of prizes, and for two. */
const oneRow = { y: 305, height: 201 };
const twoRows = { y: 484, height: 320 };

interface Events {
  /** A slot was touched whose prize can be chosen. */
  open(): void;
  choose(slot: number, prize: IT_treasurefever): void;
}

/** The four slots with the prizes that the player has chosen, and the window in which he does. */
export class TopPrizes {
  private prizes: Prizes = { all: [], grand: [], top: [], others: [] };
  private chosen: ReadonlyMap<number, Prize> = new Map();
  private found: readonly number[] = [];
  private choices: readonly IT_treasurefever[] = [];
  /** The slot for which the window is open. */
  private slot = 0;

  constructor(
    private readonly ui: TreasuresViewLayout,
    private readonly events: Events,
  ) {
    for (const [slot, node] of this.nodes.entries()) {
      node.on('click', () => this.show(slot), this);
      node.getChildByName('_icon')?.on('click', (touch: PointerInfo) => this.tell(slot, touch), this);
    }
    tapRows(
      ui.prize_list,
      () => this.choices,
      (row) => {
        if (!this.isChosen(row)) events.choose(this.slot, row);
      },
    );
  }

  /** `found` has the slots whose prize was found. */
  fill(prizes: Prizes, chosen: ReadonlyMap<number, Prize>, found: readonly number[]): void {
    this.prizes = prizes;
    this.chosen = chosen;
    this.found = found;
    for (const [slot, node] of this.nodes.entries()) {
      const prize = chosen.get(slot);
      const isFound = found.includes(slot);
      node.data = prize
        ? { ...prizeRecord(prize, '_icon', '_num'), add: false, _get_tips: isFound, _rechange: !isFound }
        : {};
    }
  }

  private get nodes(): readonly Node[] {
    const { award1, award2, award3, award4 } = this.ui;
    return [award1, award2, award3, award4];
  }

  /** The picture of a prize tells what it is; all else of its slot leads to the choice. */
  private tell(slot: number, touch: PointerInfo): void {
    touch.stop();
    const prize = this.chosen.get(slot);
    if (prize) void openItemsTip(prize.type_id);
  }

  private show(slot: number): void {
    if (this.found.includes(slot)) return;
    const { awardWin, prize_list } = this.ui;
    this.slot = slot;
    this.choices = choicesFor(slot, this.prizes);
    this.events.open();
    set(awardWin, { ...(slot === 0 ? oneRow : twoRows), visible: true });
    prize_list.fill(
      this.choices.flatMap((row) =>
        itemThing(row.reward).map(({ frame, skin: icon, num, name }) => {
          return { frame, icon, num, name, select: this.isChosen(row) };
        }),
      ),
    );
    popIn(awardWin);
  }

  private isChosen({ reward: [item] }: IT_treasurefever): boolean {
    return [...this.chosen.values()].some(({ type_id }) => type_id === item);
  }
}
