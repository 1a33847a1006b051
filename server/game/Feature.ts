import type { Payload, Replies, Requests } from '#messages';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Pairs } from '#src/Its/Goods';
import type { Advice } from '../../content/tables/kit/stronger';
import type { Campaign } from '../common/campaigns';
import type { Client } from './Client';
import type { Game } from './Game';
import type { HeroRecord, PlayerRecord } from './PlayerRecord';
import type { PlayerData } from './Players';
import type { PlayerName } from './playerNames';

export type PushId = keyof Replies;

type WithFreeHeader<Reply> = Reply extends { res: infer Header }
  ? Omit<Reply, 'res'> & { res?: Header }
  : Reply;

/** What is pushed or answered; without a header it reports success. */
export type Message<Id> = Id extends PushId ? WithFreeHeader<Payload<Replies[Id]>> : undefined;

/** Answers a request, or refuses it by throwing a `Refusal`; nothing of what it changed then stays. */
export type Handler<Id extends keyof Requests> = (request: Requests[Id], client: Client) => Message<Id>;

export type Handlers = { readonly [Id in keyof Requests]?: Handler<Id> };

/** Skills with their levels, and what else their hits do. */
export type Skills = readonly (readonly [skill: number, level: number, damage?: number])[];

/** What a feature adds to a hero; the sum, its fight power and the messages about both follow by themselves. */
export interface Strength {
  /** What it is to those who lack strength. */
  readonly about?: Advice['about'];
  attributes(player: PlayerRecord, hero: HeroRecord, st: Lookups): Pairs;
  skills?(player: PlayerRecord, hero: HeroRecord, st: Lookups): Skills;
}

/**
 * One feature of the game server: the default export of a file in `features/`. All that it does runs within
 * `game.change`, so it simply writes to the records, pushes, and throws a `Refusal`. It keeps its own data in a `part`
 * of the player's record or in records of its own `kind`, and moves goods by what lies in `common/`.
 */
export interface Feature {
  /** Answers to players who are logged in. */
  readonly handlers?: Handlers;
  /** Answers to anybody, logged in or not. */
  readonly openHandlers?: Handlers;
  /** What is refused until a function of `cfg_functionopen` opens to the player, by its id: all that its pages change. */
  readonly opens?: { readonly [func_id: number]: readonly (keyof Requests)[] };
  /** Pushes what the client must hold before its login is answered. */
  welcome?(client: Client): void;
  /** Pushes the rest, once the client has started. */
  arrived?(client: Client): void;
  /** Lets a player onto a map where others walk about: refuses him, or takes what it costs. */
  entersMap?(client: Client, mapId: number): void;
  /** A player stands in the city or in the field again: he has left whatever fight or story he was at. */
  comesHome?(client: Client): void;
  /** The number of a player's group on a map that each group has for itself. */
  roomOf?(client: Client, mapId: number): number | undefined;
  /** Tells a player what follows from a change of his record, whatever changed it; once for the whole change. */
  afterChange?(client: Client): void;
  /** What happens by itself, whoever is connected. */
  everySecond?(game: Game): void;
  readonly strength?: Strength | readonly Strength[];
  /** What it offers for some days only. */
  readonly campaigns?: readonly Campaign[];
  /** What it gives the players to begin with, by their names. */
  readonly players?: { readonly [Name in PlayerName]?: PlayerData };
}
