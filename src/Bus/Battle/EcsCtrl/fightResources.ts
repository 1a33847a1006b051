/*
 * Works out which model and skill files fighters need, and loads them ahead of a fight. Living
 * entities, report configurations, classes and monster data are each reduced to model paths and
 * skill ids, which listOf turns into files without duplicates. loadFightResources takes such a
 * result, waits for the files, and only then makes pools and effects from them.
 */
import { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { EAFCompType } from '../ECS/Const/CompType';
import { LECSNode } from '../ECS/LECSNode';
import { FightDataUtil } from '../fightData/FightDataUtil';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import type { IMonsterData } from '../fightData/monsters';
import { getSkillEffectCfgs } from '../fightData/skillItems';

/** 3D files that fighters need, each once. */
export interface FightResources {
  /**
   * Holds the drones' bodies besides those of the fighters. These files get pools of nodes, while
   * those in skill_ress get ready-made effects.
   */
  readonly model_ress: readonly string[];
  readonly skill_ress: readonly string[];
}

export function getFighterEntityResData(entities: readonly IEntity[]): FightResources {
  return listOf(
    entities.map((entity) => entity[EAFCompType.ModelShowComp]?.modelRes),
    entities.flatMap((entity) => {
      // An entity without a fighter or a skill state adds no skills, but its model still counts.
      const { skillStateItems = [], skillStateItems_passive = [] } =
        entity[EAFCompType.Fighter]?.skillState ?? {};
      return [...skillStateItems, ...skillStateItems_passive].map(({ id }) => id);
    }),
  );
}

/** Of a side that a report tells about: monsters, or heroes of another player. */
export function getFighterResData(cfgs: readonly IFighterCfg[], isMonster: boolean): FightResources {
  // The same clasId is looked up among monsters or heroes depending on isMonster, so a wrong flag
  // asks the wrong table.
  return listOf(
    cfgs.map(({ clasId }) => (isMonster ? m.st.getMonsterModelRes(clasId) : m.st.GetHeroModelRes(clasId))),
    cfgs.flatMap(({ skill_items, p_skill_items }) =>
      [...skill_items, ...p_skill_items].map(({ cfg_skill_id }) => cfg_skill_id),
    ),
  );
}

/** Files of heroes with the skills of their classes. */
export function getClassFiles(classes: readonly number[]): string[] {
  const skills = classes.flatMap((id) => {
    // A class without a row adds no skills; its model is asked for all the same.
    const { skill_initi = [], skill_passive = [] } = m.st.GetHeroData(id) ?? {};
    return [...skill_initi, ...skill_passive];
  });
  const { model_ress, skill_ress } = listOf(
    classes.map((id) => m.st.GetHeroModelRes(id)),
    skills,
  );
  // Duplicates are gone within each of the two lists, not between them.
  return [...model_ress, ...skill_ress];
}

export function getMonsterResData(monsters: readonly IMonsterData[]): FightResources {
  return listOf(
    monsters.map(({ mid, modelId }) => {
      const path = m.st.getModelRes(modelId);
      // A missing model is only logged: listOf drops the empty path, and the monster's skills are
      // still gathered.
      if (!path) ELog.e(`${mid}没有模型资源`);
      return path;
    }),
    monsters.flatMap(({ baseData }) => [...baseData.skillIds, ...baseData.skill_passive]),
  );
}

/** What several lists hold, each file once. */
export const joinResources = (...lists: readonly FightResources[]): FightResources => ({
  model_ress: [...new Set(lists.flatMap(({ model_ress }) => model_ress))],
  skill_ress: [...new Set(lists.flatMap(({ skill_ress }) => skill_ress))],
});

/** Loads all that fighters need, and makes `copies` of each effect, so that nothing halts the fight later. */
export async function loadFightResources(
  { model_ress, skill_ress }: FightResources,
  copies: number,
  loadingUI?: ViewClass,
): Promise<void> {
  const files = m.resMgr.filterResUrls([...model_ress, ...skill_ress]);
  // The pools and effects below are built from loaded files, so they must wait for this callback.
  await gPromise<void>((done) => m.yd3Mgr.loadD3(files, done, loadingUI));
  // A model that is still absent after loading is passed over and gets no pool.
  for (const path of model_ress) if (m.resMgr.getRes(path)) m.yd3Mgr.createSp3DPool(path, LECSNode);
  m.yd3Mgr.preCreateD3Sprite(skill_ress, copies, Effect3DSprite);
}

/** Has the effects of fighters ready whose models are there. */
export const preloadSkillResV2 = (entities: readonly IEntity[]): Promise<void> =>
  loadFightResources({ ...getFighterEntityResData(entities), model_ress: [] }, 1);

/**
 * Empty and undefined paths vanish, as flatMap flattens [] to nothing: 'a', undefined, 'a' without
 * drones gives just 'a'. Drone bodies join the models here, so whoever empties model_ress leaves
 * them out too.
 */
const listOf = (models: readonly (string | undefined)[], skills: readonly number[]): FightResources => ({
  model_ress: [...new Set([...models, ...fliersOf(skills)].flatMap((path) => path || []))],
  skill_ress: [...new Set(skills.flatMap((id) => FightDataUtil.getSkillRessById(id)))],
});

/** Bodies of the drones that show skills. */
const fliersOf = (skills: readonly number[]): (string | undefined)[] =>
  skills.flatMap((id) => {
    const row = m.st.getSkillItem(id);
    // A skill without a row shows no drones. An effect without a flier yields undefined, which
    // listOf removes.
    const ways = row ? getSkillEffectCfgs(row) : [];
    return ways.map(({ flier }) => (flier ? m.st.getModelRes(flier) : undefined));
  });
