import type { Pairs } from '#src/Its/Goods';
import { canPay } from '../Common/prices/purse';
import { BossState, BountyState, guildFunctions, guildPlaces, Office } from './GuildConst';
import type { GuildModel } from './GuildModel';
import { subjectRow } from './subjectRow';

/** What waits in each place of the yard. A record that nobody has asked for yet is asked for by its dot. */
export const guildDots = {
  boxes: (model: GuildModel): boolean =>
    isOpen('boxes') && [(model.boxes.known()?.put_num ?? 0) > 0, hasStep(model)].includes(true),

  hall: (model: GuildModel): boolean => {
    const [hall] = (isOpen('hall') && model.hall.known()?.hall_list) || [];
    return hall !== undefined && (canRaiseHall(model) || hall.currency_times === 0);
  },

  research: (model: GuildModel): boolean => {
    const heroes = (isOpen('research') && model.research.known()?.hero_skill_list) || [];
    return heroes.some(({ hero_id }) => canLearn(model, hero_id)) || canRaiseResearch(model);
  },

  shop: (model: GuildModel): boolean =>
    isOpen('shop') && model.shop.known() !== undefined && canRaiseShop(model),

  bounties: (model: GuildModel): boolean => {
    const bounties = (m.YMain.get_is_open(guildPlaces.bounties) && model.bounties.known()?.task_list) || [];
    return bounties.some(({ task_state }) => task_state === BountyState.done || canTake(model, task_state));
  },

  bosses: (model: GuildModel): boolean =>
    model.bosses.known()?.list.some(({ type }) => type === BossState.open) ?? false,

  applications: (model: GuildModel): boolean => (model.applications.known()?.apply_list.length ?? 0) > 0,
};

const isOpen = (name: keyof typeof guildFunctions): boolean => m.YMain.isOpen(guildFunctions[name]) ?? false;

const isBuilder = ({ office }: GuildModel): boolean => office <= Office.deputy;

export function canRaiseHall(model: GuildModel): boolean {
  const [{ lv = 0 } = {}] = model.hall.value?.hall_list ?? [];
  const cost = m.st.getGuildLvInfo(lv)?.sect_money_cost ?? 0;
  return m.st.getGuildLvInfo(lv + 1) !== undefined && isBuilder(model) && model.funds >= cost;
}

/** Bounties that a member may have taken at once. */
export const mostBounties = ({ bounties }: GuildModel): number =>
  m.st.getGuildReward(bounties.value?.hall_lv ?? 1)?.reward_num ?? 0;

/** Whether one that is offered may be taken: not once the player has as many as he can have. */
export function canTake(model: GuildModel, state: BountyState): boolean {
  const list = model.bounties.value?.task_list ?? [];
  const taken = list.filter(({ task_state }) => task_state !== BountyState.offered).length;
  return state === BountyState.offered && taken < mostBounties(model);
}

export function canRaiseResearch(model: GuildModel): boolean {
  const { build_lv = 0 } = model.research.value ?? {};
  const now = m.st.getGuildTechnology(build_lv + 1);
  return (
    now !== undefined &&
    m.st.getGuildTechnology(build_lv + 2) !== undefined &&
    isBuilder(model) &&
    model.level >= now.need_sect_lv &&
    model.funds >= now.sect_money_cost
  );
}

export function canRaiseShop(model: GuildModel): boolean {
  const { shop_lv = 0 } = model.shop.value ?? {};
  const now = m.st.getGuildShop(shop_lv);
  return (
    now !== undefined &&
    m.st.getGuildShop(shop_lv + 1) !== undefined &&
    isBuilder(model) &&
    model.level === now.sect_lvl_need &&
    model.funds >= now.sect_money_cost
  );
}

/** What the next level of a subject costs; nothing at the highest. */
export function subjectPrice(subject: number, level: number): Pairs | undefined {
  const row = subjectRow(m.st, subject, level);
  return row && subjectRow(m.st, subject, level + 1) && [...row.contribution_cost, ...row.gold_cost];
}

/** Whether a hero can learn something. */
export function canLearn({ research }: GuildModel, hid: number): boolean {
  const subjects = research.value?.hero_skill_list.find(({ hero_id }) => hero_id === hid)?.skill_list;
  return subjects?.some(({ skill_id, skill_lv }) => canPay(subjectPrice(skill_id, skill_lv))) ?? false;
}

/** Whether a step of the box points waits to be claimed. */
export function hasStep({ points }: GuildModel): boolean {
  const { treasure_integral = 0, integral_state = [] } = points.known() ?? {};
  const reached = [...m.st.getGuildBox().values()].filter((step) => step.integral_need <= treasure_integral);
  return reached.length > integral_state.length;
}
