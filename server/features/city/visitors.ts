import { cellOf, getClientPosByMapPos, type IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { pick } from '../../common/chance';
import { birthId, type Ground } from '../../common/maps';
import type { Crowd, Walker } from './Crowd';

/** People who look in at the outpost: name, class, level. */
const guests: readonly (readonly [nickname: string, hero_id: number, hero_lv: number])[] = [
  ['阿灰', 1, 3],
  ['三号井', 2, 5],
  ['半截烟', 4, 7],
  ['小满', 5, 9],
  ['迟到专家', 2, 12],
  ['走丢的猫', 3, 14],
  ['锈钉', 1, 16],
  ['不吃香菜', 2, 18],
  ['夜班车', 4, 19],
  ['老槐', 1, 22],
  ['断线风筝', 5, 24],
  ['火柴盒', 1, 27],
  ['月台', 3, 31],
  ['石榴', 5, 36],
  ['老鹿', 5, 44],
  ['长庚', 1, 48],
];

/** So many are there at a time. */
const present = 9;
/** Their ids are below those of all players. */
const firstUid = 1;
/** Cells a second. */
const speeds: Readonly<Record<number, number>> = { 2: 5 };
const usual = 4;
/** From this level on they drive. */
const driving = 33;

/** Somebody who comes in by the gate, looks up some people, and goes the way he came. */
class Visitor {
  /** Corners of his way, the next one first. */
  private route: IPos[] = [];
  /** Seconds for which he stays where he is. */
  private rest: number;
  private visits = 2 + Math.floor(Math.random() * 6);
  private place: IPos;

  constructor(
    readonly walker: Walker,
    private readonly ground: Ground,
    private readonly speed: number,
  ) {
    this.place = getClientPosByMapPos(walker.at);
    this.rest = Math.random() * 8;
  }

  /** False when he has gone. */
  step(crowd: Crowd, seconds: number): boolean {
    this.rest -= seconds;
    if (this.rest > 0) return true;
    if (this.route.length === 0 && !this.setOut()) return false;
    this.walk(seconds * this.speed);
    const cell = cellOf(this.place);
    const { at } = this.walker;
    if (cell.x !== at.x || cell.y !== at.y) crowd.move(this.walker, cell);
    if (this.route.length === 0) this.rest = 4 + Math.random() * 16;
    return true;
  }

  /** Chooses whom to see next; after the last one, the gate. */
  private setOut(): boolean {
    if (this.visits < 0) return false;
    const goal = this.visits-- > 0 ? besideSomebody(this.ground) : gateOf(this.ground);
    this.route = this.ground.finder.onFindPath(this.place, getClientPosByMapPos(goal)) ?? [];
    return true;
  }

  private walk(way: number): void {
    let left = way;
    for (let next = this.route[0]; next && left > 0; next = this.route[0]) {
      const { x, y } = this.place;
      const distance = Math.hypot(next.x - x, next.y - y);
      if (distance > left) {
        this.place = { x: x + ((next.x - x) * left) / distance, y: y + ((next.y - y) * left) / distance };
        return;
      }
      left -= distance;
      this.place = next;
      this.route.shift();
    }
  }
}

/** The coming and going at the outpost while somebody is there to see it. */
export class Visitors {
  private readonly visitors = new Set<Visitor>();

  constructor(
    private readonly crowd: Crowd,
    private readonly ground: Ground,
  ) {
    while (this.visitors.size < present) this.invite(besideSomebody(ground));
  }

  step(seconds: number): void {
    for (const visitor of [...this.visitors]) {
      if (visitor.step(this.crowd, seconds)) continue;
      this.visitors.delete(visitor);
      this.crowd.leave(visitor.walker.uid);
      this.invite(gateOf(this.ground));
    }
  }

  private invite(at: IPos): void {
    const absent = [...guests.keys()].filter((i) => !this.crowd.walkers.has(firstUid + i));
    const uid = firstUid + (pick(absent) ?? 0);
    const [nickname, hero_id, hero_lv] = guests[uid - firstUid] ?? ['', 1, 1];
    const move_speed = speeds[hero_id] ?? usual;
    const ride_id = hero_lv >= driving ? 1 : 0;
    const looks = {
      nickname,
      hero_id,
      hero_lv,
      move_speed,
      ride_id,
      title_id: 0,
      gene_lv: 0,
      wing: 0,
      pet: 0,
    };
    const walker: Walker = { uid, at: { x: at.x, y: at.y }, looks };
    this.crowd.enter(walker);
    this.visitors.add(new Visitor(walker, this.ground, move_speed));
  }
}

export const gateOf = ({ points }: Ground): IPos => points[birthId]?.[0] ?? { x: 0, y: 0 };

/** A free cell next to one of those who live here. */
function besideSomebody(ground: Ground): IPos {
  const people = Object.entries(ground.points).flatMap(([id, cells]) => (id.startsWith('441') ? cells : []));
  const host = pick(people) ?? gateOf(ground);
  const around = [-2, -1, 1, 2].flatMap((dx) =>
    [-2, -1, 1, 2].map((dy) => ({ x: host.x + dx, y: host.y + dy })),
  );
  return pick(around.filter(({ x, y }) => ground.finder.isCanReachByIndex(x, y))) ?? host;
}
