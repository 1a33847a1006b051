import type { IT_skillV2 } from '#tables';
import type { ISkillAnimData, ISkillState, ISkillStatusItem } from '../ECS/Comps/SkillState';
import { SkillType } from '../ECS/Const/skill-type';
import { host } from '../rules/FightHost';

/** A skill as the server sends it, or as a class has it. */
export interface SkillEntry {
  readonly cfg_skill_id: number;
  readonly lvl: number;
  /** Damage that no defence lowers. */
  readonly extra_hurt: number;
}

/** Skills as a class or a monster has them by the tables. */
export const newSkills = (ids: readonly number[]): SkillEntry[] =>
  ids.map((cfg_skill_id) => ({ cfg_skill_id, lvl: 1, extra_hurt: 0 }));

const parsed = new WeakMap<IT_skillV2, readonly ISkillAnimData[]>();
const effectsRoot = 'd3Res/d3Effects/';

/** File of an effect, which is also the name of its pool. */
export const getRealEffectUrl = (name: string): string => `${effectsRoot}${name}.lh`;

/** The ways in which a cast shows; none for a row without any. */
export function getSkillEffectCfgs(row: IT_skillV2): readonly ISkillAnimData[] {
  let ways = parsed.get(row);
  if (!ways) {
    ways = parse(row.skillEf);
    parsed.set(row, ways);
  }
  return ways;
}

/** A skill of one fighter; nothing for an id without a row. */
export function getSkillItem(id: number, lvl: number, extra_hurt: number): ISkillStatusItem | undefined {
  const row = host.st.getSkillItem(id);
  if (!row) {
    ELog.e(`[获取技能数据]skillId:${id},技能配置不存在`);
    return undefined;
  }
  const skillEf = getSkillEffectCfgs(row);
  return {
    ...row,
    skillEf,
    lvl,
    extra_hurt,
    actIndex: 0,
    actLen: skillEf.length,
    now_cd: 0,
    cd: row.cd * 1000,
  };
}

/** What a fighter can do; skills without a row are left out. */
export function getSkillState(actives: readonly SkillEntry[], passives: readonly SkillEntry[]): ISkillState {
  const itemsOf = (entries: readonly SkillEntry[]) =>
    entries.flatMap(({ cfg_skill_id, lvl, extra_hurt }) => getSkillItem(cfg_skill_id, lvl, extra_hurt) ?? []);
  const byId = (items: readonly ISkillStatusItem[]) => new Map(items.map((item) => [item.id, item]));
  const skillStateItems = itemsOf(actives);
  const skillStateItems_passive = itemsOf(passives);
  return {
    skillStateItems,
    skillStateItems_passive,
    initSkillItemMap: byId(skillStateItems),
    passiveSkillItemMap: byId(skillStateItems_passive),
    normalSkillId: skillStateItems.findLast(({ skill_type }) => skill_type === SkillType.Normal)?.id,
    nowSkillId: 0,
    targetEId: 0,
    targetIds: [],
    lockTarId: 0,
    now_gcd: 0,
    delayHitSkillInfos: [],
  };
}

/** Files of all effects that a skill may show, some perhaps twice. */
export function getSkillRessById(id: number): string[] {
  const row = Number.isNaN(id) ? undefined : host.st.getSkillItem(id);
  if (!row) {
    ELog.e(Number.isNaN(id) ? 'skill_id is NaN ' : `技能不存在: ${id}`);
    return [];
  }
  const names = getSkillEffectCfgs(row).flatMap(({ preloadRess = '' }) => preloadRess.split(','));
  for (const buff of [row.state1_id, row.state2_id]) if (buff) names.push(buffEffect(buff));
  const [before = '', after = ''] = row.flash_effect ?? [];
  return [...names, before, after].filter(Boolean).map(getRealEffectUrl);
}

function buffEffect(id: number): string {
  const [, name] = host.st.getBuffItem(id)?.effect_id ?? [];
  if (!name) ELog.w(`[获取buff特效资源]buffId:${id} buff不存在或者buff特效配置为空`);
  return name ?? '';
}

function parse(text: string | undefined): readonly ISkillAnimData[] {
  try {
    const ways: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(ways) ? ways : [];
  } catch {
    return [];
  }
}
