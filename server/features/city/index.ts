import type { Payload, vorlane_pt } from '#messages';
import { moveSpeed } from '../../../content/tables/kit/attributes';
import { groundOf } from '../../common/maps';
import { strengthOf } from '../../common/strength';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { Crowd, type Walker } from './Crowd';
import { gateOf, Visitors } from './visitors';

/** The outpost, which others look in at. */
const outpost = 401001;
/** Milliseconds between two steps of those who do. */
const stepLength = 100;

interface Place {
  readonly mapId: number;
  readonly walker: Walker;
}

/** Who is where; nobody is anywhere when the server starts. */
class Maps {
  private readonly crowds = new Map<number, Crowd>();
  private readonly places = new Map<Client, Place>();
  /** Where those were who have just left; a refused entry leads back there. */
  private readonly left = new Map<Client, Place>();
  private steps: NodeJS.Timeout | undefined;

  constructor(private readonly game: Game) {}

  enter(client: Client, mapId: number): void {
    const last = this.places.get(client) ?? this.left.get(client);
    this.leave(client);
    this.left.delete(client);
    const at = last?.mapId === mapId ? last.walker.at : gateOf(groundOf(this.game.st, mapId));
    const { role_id: uid } = client.player;
    const walker = { uid, at: { x: at.x, y: at.y }, looks: looksOf(client), client };
    this.places.set(client, { mapId, walker });
    this.crowdOf(mapId).enter(walker);
    if (mapId === outpost) this.receiveVisitors();
  }

  leave(client: Client): void {
    const place = this.places.get(client);
    if (!place) return;
    this.places.delete(client);
    this.left.set(client, place);
    this.crowdOf(place.mapId).leave(place.walker.uid);
  }

  move(client: Client, x: number, y: number): void {
    const place = this.places.get(client);
    if (place) this.crowdOf(place.mapId).move(place.walker, { x, y });
  }

  /** Whoever was refused is where he was; called once the refusal has been sent. */
  comeBack(client: Client): void {
    const place = this.left.get(client);
    if (place) this.enter(client, place.mapId);
  }

  /** Has the others see what a player wears by now. */
  update(client: Client): void {
    const place = this.places.get(client);
    if (!place) return;
    const looks = looksOf(client);
    if (JSON.stringify(looks) !== JSON.stringify(place.walker.looks)) {
      this.crowdOf(place.mapId).change(place.walker, looks);
    }
  }

  /** Those who have lost their connection are nowhere. */
  forgetGone(): void {
    for (const client of [...this.places.keys(), ...this.left.keys()]) {
      if (this.game.clients.has(client)) continue;
      this.leave(client);
      this.left.delete(client);
    }
  }

  private crowdOf(mapId: number): Crowd {
    let crowd = this.crowds.get(mapId);
    if (!crowd) {
      crowd = new Crowd();
      this.crowds.set(mapId, crowd);
    }
    return crowd;
  }

  /** Somebody is always about, as long as a player is there. */
  private receiveVisitors(): void {
    if (this.steps) return;
    const crowd = this.crowdOf(outpost);
    const visitors = new Visitors(crowd, groundOf(this.game.st, outpost));
    this.steps = setInterval(() => {
      if (crowd.isSeen) {
        this.game.change(() => visitors.step(stepLength / 1000));
        return;
      }
      clearInterval(this.steps);
      this.steps = undefined;
      this.crowds.delete(outpost);
    }, stepLength);
    this.steps.unref();
  }
}

const games = new WeakMap<Game, Maps>();

function mapsOf(game: Game): Maps {
  const maps = games.get(game) ?? new Maps(game);
  games.set(game, maps);
  return maps;
}

function looksOf({ game, player }: Client): Payload<vorlane_pt.Pt_SenRoleMsg> {
  const [leader] = player.heroes;
  if (!leader) throw new Refusal(ErrorCode.BAD_REQUEST);
  return {
    hero_id: leader.hero_id,
    nickname: player.nickname,
    hero_lv: leader.grade,
    title_id: 0,
    gene_lv: 0,
    move_speed: strengthOf(game, player, leader).attributes.get(moveSpeed) ?? 0,
    wing: 0,
    pet: 0,
    ride_id: 0,
  };
}

/** Maps on which players walk about and see each other. */
export default {
  handlers: {
    10130001: ({ map_id }, client) => {
      const maps = mapsOf(client.game);
      if (!client.game.st.table.cfg_map.rows.has(String(map_id))) {
        setImmediate(() => client.game.change(() => maps.comeBack(client)));
        throw new Refusal(ErrorCode.BAD_REQUEST);
      }
      maps.enter(client, map_id);
      return {};
    },

    10130004: ({ x, y }, client) => {
      if (Number.isSafeInteger(x) && Number.isSafeInteger(y)) mapsOf(client.game).move(client, x, y);
      return {};
    },

    10130005: (_, client) => {
      mapsOf(client.game).leave(client);
      return undefined;
    },

    10130007: () => undefined,
  },

  afterChange: (client) => mapsOf(client.game).update(client),

  everySecond: (game) => mapsOf(game).forgetGone(),
} satisfies Feature;
