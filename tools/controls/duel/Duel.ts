import type { Vector3 } from '#d3';
import { FighterComp, FighterType } from '#src/Bus/Battle/ECS/Comps/FighterComp';
import { plainData } from '#src/Bus/Battle/ECS/Comps/FighterData';
import { getRoleHudComp, HUD_TYPE } from '#src/Bus/Battle/ECS/Comps/RoleHUDComp';
import { RoleInfoComp } from '#src/Bus/Battle/ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '#src/Bus/Battle/ECS/Comps/RoleStateComp';
import { ROLE_TYPE } from '#src/Bus/Battle/ECS/Comps/ShownInfo';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { EntityCreator } from '#src/Bus/Battle/ECS/EntityCreator';
import { MoveAI } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/MoveAI';
import { beginRound } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/rounds/begin';
import { SkillProcceser } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/SkillProcceser';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import type { SpecialEfConfig } from '#src/Bus/Battle/rules/SpecialEfConfig';
import { AnimType } from '#src/Bus/D3/modelNames';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { IT_hero, IT_skillV2 } from '#tables';

const { Fighter, Transform } = EAFCompType;

/** Class of the one who helps; those above the last hero's are enemies. */
const friend = 3;
const lastHero = 5;
/** Where enemies stand, to the right. */
const sides = [0, -1.5, 1.7];
/** Nobody falls. */
const health = 10_000_000;
const furthest = 6;
/** Rounds of 100 ms from one cast to the next. */
const pause = 25;

/** Somebody who shows what he can do, time after time, a friend beside him, and enemies who bear it. */
export class Duel {
  /** The one who casts comes first. */
  private fighters: IEntity[] = [];
  private skill: IT_skillV2 | undefined;
  private rounds = 0;
  private readonly budget: SpecialEfConfig = {
    canShow: false,
    max_sef_time: -1,
    now_sef_time: -1,
    sef_cd: 0,
    sef_now_cd: 0,
  };

  constructor(
    private readonly world: ECSWorld,
    private readonly middle: Vector3,
    private readonly away: Vector3,
  ) {}

  get caster(): IEntity | undefined {
    return this.fighters[0];
  }

  show(hero: IT_hero, skill: IT_skillV2): void {
    for (const fighter of this.fighters) this.world.destroyEntity(fighter);
    const gap = Math.min(Math.max(skill.skill_distance, 1), furthest);
    const enemies = [...m.st.table.cfg_hero.rows.values()].filter(({ id }) => id > lastHero).slice(0, 3);
    const others = enemies.map(({ id }, i) => this.enter(id, 2, sides[i] ?? 0, gap / 2 + (i ? 0.4 : 0)));
    const own = [this.enter(hero.id, 1, 0, -gap / 2, skill.id), this.enter(friend, 1, -1.8, -gap / 2 - 0.5)];
    this.fighters = [...own, ...others].flatMap((one) => one ?? []);
    this.skill = skill;
    this.rounds = 0;
  }

  /** A round of a hundred ms. */
  round(): void {
    const { fighters, world } = this;
    const [caster] = fighters;
    const fighter = caster?.[Fighter];
    if (!caster?.node || !fighter) return;
    const { living } = beginRound(fighters);
    if (++this.rounds % pause === 5) this.cast(caster, fighter);
    for (const { skillId, tarIds } of SkillProcceser.getCanHitSkillInfos(caster)) {
      const skill = fighter.skillState.initSkillItemMap.get(skillId);
      if (skill) SkillProcceser.onHitCalculate(caster, skill, tarIds, world, living);
    }
  }

  private cast(caster: IEntity, fighter: FighterComp): void {
    const { fighters, world, skill } = this;
    const helps = skill?.hurt1_aims === 1;
    const targets = fighters.filter((one) => (one[Fighter]?.campType === 1) === helps);
    const [main] = targets;
    if (!skill || !main) return;
    const item = fighter.skillState.initSkillItemMap.get(skill.id);
    if (item?.flash_to) MoveAI.flashTo(caster, main, fighters, item);
    const state = fighter.skillState;
    state.nowSkillId = skill.id;
    state.targetEId = main.id;
    state.targetIds = targets.slice(0, skill.target_param?.[0] ?? 1).map(({ id }) => id);
    SkillProcceser.releaseSkill(state, fighter, caster, fighters, world, false, this.budget);
  }

  private enter(
    classId: number,
    campType: number,
    right: number,
    far: number,
    ...skills: readonly number[]
  ): IEntity | undefined {
    const { world, middle, away } = this;
    const row = m.st.GetHeroData(classId);
    if (!row) return undefined;
    const fighter = new FighterComp({
      fighterType: FighterType.Monster,
      campType,
      deadCD: -1,
      baseData: plainData({
        hp: health,
        now_hp: health,
        attack: 900,
        hit: 20_000,
        power: 100,
        now_power: 100,
      }),
      classType: row.type,
      skillState: FightDataUtil.getSkillState(
        skills.map((cfg_skill_id) => ({ cfg_skill_id, lvl: 1, extra_hurt: 0 })),
        [],
      ),
    });
    const at = {
      x: middle.x + away.x * far - away.z * right,
      y: middle.z + away.z * far + away.x * right,
    };
    const info = { nickName: row.name, lvl: 1, heroId: row.id, clasId: row.id };
    const bars = RoleInfoComp.getFighterUIInfo(fighter);
    const entity = world.addEntityToWorld([
      ...EntityCreator.getBaseRoleComps(classId, at, AnimType.idle, ROLE_TYPE.HERO, info, bars),
      ...EntityCreator.getMovementComps(1, row.radius, at, 0),
      getRoleHudComp(HUD_TYPE.FIGHTER),
      fighter,
    ]);
    const turn = entity?.[Transform];
    if (!entity || !turn) return undefined;
    turn.rotation = (Math.atan2(away.x, away.z) * 180) / Math.PI + (campType === 1 ? 0 : 180);
    RoleStateComp.enableShowEntity(world, [entity]);
    return entity;
  }
}
