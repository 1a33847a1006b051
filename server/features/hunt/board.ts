import type { Payload, vorlane_pt } from '#messages';
import { choicesFor, prizesOn, topPrizes } from '#src/Bus/Active/treasures/prizes';
import { huntTicket } from '../../../content/tables/kit/goods';
import { type Run, takePart } from '../../common/campaigns';
import { pickSome } from '../../common/chance';
import { give, owned, pay } from '../../common/purse';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers } from '../../game/Feature';
import { part } from '../../game/part';
import { hunt } from './campaign';

type Prize = readonly [item: number, count: number];
type Location = Payload<vorlane_pt.Pt_location>;
type Located = Payload<vorlane_pt.Pt_award_location>;

/** A layer of the board from the moment on when its top prizes are chosen. */
interface Layer {
  /** What lies behind each hatch. */
  readonly hidden: Prize[];
  /** Behind which hatches the top prizes lie, the grand prize first. */
  readonly top: readonly number[];
  /** Hatches that stand open, in the order in which they were opened. */
  readonly open: number[];
}

declare module '../../game/part' {
  interface PlayerParts {
    /** The prize board of a run, by layer. */
    huntBoard: { run: number; layers: Record<string, Layer> };
  }
}

const partOf = part('huntBoard', { run: 0, layers: {} });

export const boardHandlers = {
  /** Whoever asks again gets what he has chosen the first time. */
  10500002: ({ top_prize }, client) => {
    const layers = layersOf(client, takePart(client, hunt));
    const { layer = 0, location_list = [] } = top_prize ?? {};
    layers[layer] ??= newLayer(client, layers, layer, location_list);
    return { top_prize: { layer, location_list: chosenIn(layers[layer]) } };
  },

  10500003: ({ layer, place, type_id }, client) => {
    const board = startedLayer(client, layer);
    const hatch = board.top[place];
    const others = board.top.filter((other) => other !== hatch).map((other) => board.hidden[other]?.[0]);
    if (hatch === undefined || board.open.includes(hatch) || others.includes(type_id)) {
      throw new Refusal(ErrorCode.BAD_REQUEST);
    }
    board.hidden[hatch] = choice(client, layer, place, type_id);
    return { layer, place, type_id };
  },

  /** Whoever asks again is told again what lay there; only the first time takes a ticket. */
  10500004: ({ layer, place }, client) => {
    const { hidden, open } = startedLayer(client, layer);
    const prize = hidden[place];
    if (!prize) throw new Refusal(ErrorCode.BAD_REQUEST);
    if (!open.includes(place)) {
      if (owned(client.player, huntTicket) < 1) throw new Refusal(ErrorCode.NO_HUNT_TICKET);
      pay(client, [[huntTicket, 1]]);
      give(client, { items: [prize] });
      open.push(place);
    }
    const [type_id, number] = prize;
    return { layer, place, type_id, number };
  },
} satisfies Handlers;

/** What a player has chosen and found on the prize board in a run. */
export function boardOf(client: Client, run: Run): { top_prize: Located[]; extract: Located[] } {
  const layers = Object.entries(layersOf(client, run));
  const located = (of: (layer: Layer) => Location[]) =>
    layers.map(([layer, board]) => ({ layer: Number(layer), location_list: of(board) }));
  return { top_prize: located(chosenIn), extract: located(foundIn) };
}

/** Each run begins with a board that nobody has touched. */
function layersOf({ player }: Client, { since }: Run): Record<string, Layer> {
  const board = partOf(player);
  if (board.run !== since) Object.assign(board, { run: since, layers: {} });
  return board.layers;
}

function startedLayer(client: Client, layer: number): Layer {
  const board = layersOf(client, takePart(client, hunt))[layer];
  if (!board) throw new Refusal(ErrorCode.BAD_REQUEST);
  return board;
}

/** Hides the chosen prizes among the others. The second layer waits for the grand prize of the first. */
function newLayer(client: Client, layers: Record<string, Layer>, layer: number, chosen: Location[]): Layer {
  const before = layers[layer - 1];
  if (layer > 1 && !before?.open.includes(before.top[0] ?? -1)) throw new Refusal(ErrorCode.NOT_DUE);
  const items = Array.from(
    { length: topPrizes },
    (_, slot) => chosen.find(({ place }) => place === slot)?.type_id,
  );
  if (new Set(items).size < topPrizes) throw new Refusal(ErrorCode.BAD_REQUEST);
  const prizes: Prize[] = [
    ...items.map((item, slot) => choice(client, layer, slot, item)),
    ...prizesOf(client, layer).others.map(({ reward }) => reward),
  ];
  const hatches = pickSome([...prizes.keys()], prizes.length);
  const hidden = [...prizes];
  for (const [i, prize] of prizes.entries()) hidden[hatches[i] ?? i] = prize;
  return { hidden, top: hatches.slice(0, topPrizes), open: [] };
}

/** The prize that a player chooses for a slot. */
function choice(client: Client, layer: number, slot: number, item: number | null | undefined): Prize {
  const row = choicesFor(slot, prizesOf(client, layer)).find(({ reward: [id] }) => id === item);
  if (!row) throw new Refusal(ErrorCode.BAD_REQUEST);
  return row.reward;
}

const prizesOf = ({ game }: Client, layer: number) =>
  prizesOn(layer, game.st.table.cfg_treasurefever.rows.values());

const chosenIn = ({ hidden, top }: Layer): Location[] =>
  top.map((hatch, place) => location(place, hidden[hatch]));

const foundIn = ({ hidden, open }: Layer): Location[] => open.map((place) => location(place, hidden[place]));

const location = (place: number, [type_id, number]: Prize = [0, 0]): Location => ({ place, type_id, number });
