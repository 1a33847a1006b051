import { places } from '#src/Const/equipItemType';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';

/** Knows which heroes could wear something better out of the bag. */
export class BetterGear {
  readonly changed = new Signal('BetterGear');
  private heroes: ReadonlySet<number> = new Set();

  get any(): boolean {
    return this.heroes.size > 0;
  }

  has(hid: number): boolean {
    return this.heroes.has(hid);
  }

  /** The best piece for a place, if it is better than what the hero wears there; 0 when there is none. */
  for(pos: number, hid: number): number {
    const hero = m.role_m.getRoleById(hid);
    if (!hero) return 0;
    const worn = m.role_m.getRoleEquipBySlot(hid, pos);
    // a pet that has run out is worth nothing any more
    const score = worn && !m.bag_m.isOverTime(worn.id) ? worn.score : 0;
    const better = m.bag_m.getBagEquipsByPart(pos)?.find((piece) => {
      const level = m.st.getEquipItem(piece.base_id)?.equip_lvl ?? 0;
      return level <= hero.grade && piece.score > score && !m.bag_m.isOverTime(piece.id);
    });
    return better?.id ?? 0;
  }

  update(): void {
    const heroes = m.role_m.getAllHeroids() ?? [];
    this.heroes = new Set(heroes.filter((hid) => places.some((pos) => this.for(pos, hid) !== 0)));
    this.changed.dispatch();
  }
}
