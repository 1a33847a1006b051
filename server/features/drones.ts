import type { Payload, vorlane_pt } from '#messages';
import { DroneState, SlotFlag } from '#src/Bus/Assassin/AssassinDefines';
import { droneLadder, luckOf, mostBoxes, stepOf } from '#src/Bus/Assassin/droneSteps';
import type { Pairs } from '#src/Its/Goods';
import type { IT_uav } from '#tables';
import { Deed, happened } from '../common/deeds';
import { dronesOf, openSlots } from '../common/drones';
import { pay } from '../common/purse';
import { rowOf } from '../common/rowOf';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

/** Drones: each that is awake strengthens the whole squad, and those in slots fight other players. */
export default {
  opens: { 392501: [10390002, 10390004, 10390009] },
  handlers: {
    10390001: (_, client) => ({ weapon_list: listDrones(client) }),
    10390008: (_, client) => ({ info_list: listSlots(client) }),

    10390002: ({ id }, client) => {
      const { player, game } = client;
      const { steps } = dronesOf(player);
      const { activate } = rowOf(client, 'cfg_uav', id);
      const kit = stepOf(game.st, id, 0, 0);
      if (steps[id] !== undefined || !kit) throw new Refusal(ErrorCode.BAD_REQUEST);
      pay(client, activate.slice(0, 1));
      steps[id] = kit.id + 1;
      happened(client, Deed.raiseDrone);
      return {};
    },

    10390004: ({ id, info_list, xid }, client) => {
      const { steps } = dronesOf(client.player);
      const drone = rowOf(client, 'cfg_uav', id);
      const step = steps[id];
      if (step === undefined) throw new Refusal(ErrorCode.BAD_REQUEST);
      const { now, next } = droneLadder.at(client.game.st, step);
      if (!now || !next) throw new Refusal(ErrorCode.HIGHEST);
      const isRankUp = next.lv !== now.lv;
      // whoever taps twice means the same step
      if (xid !== next.id || isRankUp !== (info_list.at(-1) === 0)) throw new Refusal(ErrorCode.BAD_REQUEST);
      if (isRankUp) pay(client, drone.activate.slice(0, 1));
      const isDone = isRankUp || tryBoxes(client, drone, info_list, now.limit);
      const { lv: rank, rank: lv } = isDone ? next : now;
      if (isDone) {
        steps[id] = next.id;
        happened(client, Deed.raiseDrone);
      }
      // answered, not thrown: the boxes are gone
      return {
        ...(!isDone && { res: { result: ErrorCode.STEP_FAILED } }),
        lv,
        class: rank,
        skill_lv: rank,
      };
    },

    10390009: ({ type, weapon_id, flag }, client) => {
      const { steps, slots } = dronesOf(client.player);
      const place = type - 1;
      const held = slots[place] ?? 0;
      const isHere = held === weapon_id;
      const isOpen = openSlots(client.player, client.game.st)[place];
      const mayMove = flag === SlotFlag.remove ? isHere : !isHere && isFlag(flag);
      if (!isOpen || !mayMove || steps[weapon_id] === undefined) throw new Refusal(ErrorCode.BAD_REQUEST);
      const before = slots.indexOf(weapon_id);
      while (slots.length <= place) slots.push(0);
      slots[place] = isHere ? 0 : weapon_id;
      // it comes from another slot, which takes what was here
      if (!isHere && before >= 0) slots[before] = held;
      return { info_list: listSlots(client), new_info: listDrones(client) };
    },
  },

  players: {
    rich: { drones: { steps: { 1: 104, 2: 201 }, slots: [1, 2] } },
    end: { drones: { steps: { 1: 131, 2: 222, 3: 311 }, slots: [1, 3, 2] } },
  },

  strength: {
    about: 'drones',
    attributes: (player, _, st) =>
      Object.values(dronesOf(player).steps).flatMap((step): Pairs => droneLadder.at(st, step).gives),
  },
} satisfies Feature;

const isFlag = (flag: number): boolean => flag === SlotFlag.replace || flag === SlotFlag.equip;

/** Uses boxes up; true when the step has come off. */
function tryBoxes(client: Client, { ores }: IT_uav, boxes: readonly number[], limit: number): boolean {
  if (boxes.length === 0) throw new Refusal(ErrorCode.NO_BOX);
  const isFit = boxes.every((box) => ores.some(([id]) => id === box));
  if (!isFit || boxes.length > mostBoxes) throw new Refusal(ErrorCode.BAD_REQUEST);
  pay(
    client,
    boxes.map((box) => [box, 1]),
  );
  const chance = boxes.reduce((sum, box) => sum + luckOf(ores, box, limit), 0);
  return Math.random() * 100 < chance;
}

/** Each open slot with its number, 0 for those that are shut. */
const listSlots = ({ player, game }: Client): number[] =>
  openSlots(player, game.st).map((isOpen, i) => (isOpen ? i + 1 : 0));

function listDrones({ player, game }: Client): Payload<vorlane_pt.Pt_concealed_weapon>[] {
  const { steps, slots } = dronesOf(player);
  return [...game.st.table.cfg_uav.rows.values()].map(({ id, skill }) => {
    const { lv = 0, rank = 0 } = game.st.table.cfg_uavstrength.rows.get(String(steps[id])) ?? {};
    const type = slots.indexOf(id) + 1;
    const activaty_state = type ? DroneState.inSlot : lv ? DroneState.awake : DroneState.asleep;
    return { weapon_id: id, class: lv, lv: rank, skill_id: skill, skill_lv: lv, activaty_state, type };
  });
}
