import type { Image, Label, ProgressBar } from '#engine';
import type { ArenaBattleLayout } from '#layouts/Scenes/Arena/ArenaBattle';
import type { FighterShares } from '../../Battle/running/healthShares';
import { heroHead } from '../../Common/people/heroHead';

/** Where a squad shows. */
interface Places {
  readonly panel: Image;
  readonly name: Label;
  readonly leader: ArenaBattleLayout['f_role'];
  readonly life: ProgressBar;
  readonly others: ArenaBattleLayout['_role_list'];
}

export interface Fighter {
  readonly hid: number;
  readonly classId: number;
  readonly level: number;
}

/** Height of the panel for the leader, and for each of the others. */
const [leaderHeight, otherHeight] = [196, 100];

/** A squad at an edge of the fight, with the life that everybody has left. */
export class ArenaSquad {
  private hids: readonly number[] = [];

  constructor(private readonly places: Places) {}

  /** The first one leads. */
  show(name: string, fighters: readonly Fighter[]): void {
    const { places } = this;
    const [leader, ...others] = fighters.map(({ classId, level }) => ({
      heroBox: heroHead({ role_id: classId, grade: level }),
    }));
    this.hids = fighters.map(({ hid }) => hid);
    places.name.text = name;
    places.leader.data = leader;
    places.others.fill(others.map((head) => ({ head })));
    places.panel.height = leaderHeight + otherHeight * others.length;
    this.showHealth({});
  }

  /** Whoever isn't named has all of his. */
  showHealth(shares: FighterShares): void {
    const [leader = 1, ...others] = this.hids.map((hid) => shares[hid] ?? 1);
    this.places.life.value = leader;
    for (const [i, share] of others.entries()) {
      const cell = this.places.others.getCell(i);
      if (cell) cell.getChildByName('hp').value = share;
    }
  }
}
