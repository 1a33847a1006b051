import type { Payload, vorlane_pt } from '#messages';
import { BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { moveSpeed } from '../../../content/tables/kit/attributes';
import { mecha, pet } from '../../../content/tables/kit/gearParts';
import { genesDue } from '../../../content/tables/kit/genes';
import { gearItem, opensAt, tierOf } from '../../../content/tables/kit/growth';
import { mountsDue } from '../../../content/tables/kit/mounts';
import { carried } from '../../common/heroGenes';
import { groundOf } from '../../common/maps';
import { mountsOf } from '../../common/mounts';
import { strengthOf } from '../../common/strength';
import { currentTitles } from '../../common/titles';
import { wornOf } from '../../common/worn';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { once } from '../../game/once';
import { Person } from '../../people/Person';
import { Crowd, type Walker } from './Crowd';

/** How much faster than on foot somebody drives. */
const faster = 1.6;

/** From a gate to where lorries stand clear of it and of each other; clients draw them in the corners of their cells. */
const besides = [
  [-3, 0],
  [4, 0],
  [0, 4],
  [0, -3],
  [-3, 4],
  [4, 4],
  [-3, -3],
  [4, -3],
] as const;
/** Cells between two who stand beside each other. */
const elbowRoom = 3;

/** Where somebody is. */
export interface Place {
  readonly mapId: number;
  /** The group that has the map for itself; 0 where everybody meets. */
  readonly room: number;
  readonly walker: Walker;
}

/** Who is where; nobody is anywhere when the server starts. */
export class Maps {
  /** By map and room. */
  private readonly crowds = new Map<string, Crowd>();
  private readonly places = new Map<Client, Place>();
  /** Where those were who have just left: whoever isn't let in elsewhere comes back there. */
  private readonly left = new Map<Client, Place>();

  constructor(private readonly game: Game) {}

  placeOf(client: Client): Place | undefined {
    return this.places.get(client);
  }

  /** Whether anybody but the server's own people is on a map. */
  hasPlayers(mapId: number): boolean {
    for (const { client } of this.crowdOf(mapId).walkers.values()) {
      if (!(client instanceof Person)) return true;
    }
    return false;
  }

  enter(client: Client, mapId: number, room = 0): void {
    const last = this.places.get(client) ?? this.left.get(client);
    this.leave(client);
    this.left.delete(client);
    const crowd = this.crowdOf(mapId, room);
    const { role_id: uid } = client.player;
    const isBack = last?.mapId === mapId;
    const gate = isBack ? last.walker.gate : gateOf(this.game, mapId);
    const { x, y } = isBack ? last.walker.at : this.besideGate(mapId, crowd);
    const walker = { uid, at: { x, y }, gate, looks: looksOf(client), client };
    this.places.set(client, { mapId, room, walker });
    crowd.enter(walker);
  }

  leave(client: Client): void {
    const place = this.places.get(client);
    if (!place) return;
    this.places.delete(client);
    this.left.set(client, place);
    const crowd = this.crowdOf(place.mapId, place.room);
    crowd.leave(place.walker);
    if (crowd.walkers.size === 0) this.crowds.delete(`${place.mapId} ${place.room}`);
  }

  move(client: Client, x: number, y: number): void {
    const place = this.places.get(client);
    if (!place) return;
    const { mapId, room, walker } = place;
    if (walker.gate?.x === x && walker.gate.y === y) return;
    walker.gate = undefined;
    this.crowdOf(mapId, room).move(walker, { x, y });
  }

  /** Has the others see what a player wears by now. */
  update(client: Client): void {
    const place = this.places.get(client);
    // the server's own people change overnight
    if (!place || client instanceof Person) return;
    const looks = looksOf(client);
    if (JSON.stringify(looks) !== JSON.stringify(place.walker.looks)) {
      this.crowdOf(place.mapId, place.room).change(place.walker, looks);
    }
  }

  /** Those who play no longer are nowhere. */
  forgetGone(): void {
    const playing = new Set(this.game.playing());
    for (const client of [...this.places.keys(), ...this.left.keys()]) {
      if (playing.has(client)) continue;
      this.leave(client);
      this.left.delete(client);
    }
  }

  /** Where nobody stands yet, so that those who come together aren't one lump; the gate itself when all is taken. */
  private besideGate(mapId: number, { walkers }: Crowd): IPos {
    const gate = gateOf(this.game, mapId);
    const { finder } = groundOf(this.game.st, mapId);
    const others = [...walkers.values()];
    const isFree = ({ x, y }: IPos): boolean =>
      finder.isCanReachByIndex(x, y) && others.every(({ at }) => Math.hypot(at.x - x, at.y - y) >= elbowRoom);
    return besides.map(([dx, dy]) => ({ x: gate.x + dx, y: gate.y + dy })).find(isFree) ?? gate;
  }

  private crowdOf(mapId: number, room = 0): Crowd {
    const id = `${mapId} ${room}`;
    const crowd = this.crowds.get(id) ?? new Crowd();
    this.crowds.set(id, crowd);
    return crowd;
  }
}

export const mapsOf = once((game: Game) => new Maps(game));

function looksOf(client: Client): Payload<vorlane_pt.Pt_SenRoleMsg> {
  const { game, player } = client;
  const [leader] = player.heroes;
  if (!leader) throw new Refusal(ErrorCode.BAD_REQUEST);
  const wornAt = (slot: number): number =>
    wornOf(player).find(({ hid, pos }) => hid === leader.id && pos === slot)?.base_id ?? 0;
  const isPerson = client instanceof Person;
  const ride_id = isPerson ? mountsDue(leader.grade) : mountsOf(player).driven;
  const speed = strengthOf(game, player, leader).attributes.get(moveSpeed) ?? 0;
  return {
    hero_id: leader.hero_id,
    nickname: player.nickname,
    hero_lv: leader.grade,
    title_id: currentTitles(player).shown,
    gene_lv: isPerson ? genesDue(leader.grade).length : carried(player, leader.id),
    move_speed: ride_id ? faster * speed : speed,
    wing: isPerson ? armourDue(leader.grade, player.role_id) : wornAt(mecha),
    pet: wornAt(pet),
    ride_id,
  };
}

/** The armour in which one of the server's people goes about: that of his tier, in a quality of his own. */
function armourDue(level: number, id: number): number {
  return level < opensAt('mecha') ? 0 : gearItem(tierOf(level), 2 + (id % 4), mecha);
}

const gateOf = ({ st }: Game, mapId: number) => groundOf(st, mapId).points[BORN_P_ID]?.[0] ?? { x: 0, y: 0 };
