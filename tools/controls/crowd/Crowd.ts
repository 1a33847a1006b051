import type { Vector3 } from '#d3';
import { FighterComp, FighterType, FighterUIType } from '#src/Bus/Battle/ECS/Comps/FighterComp';
import { plainData } from '#src/Bus/Battle/ECS/Comps/FighterData';
import { getRoleHudComp, HUD_TYPE } from '#src/Bus/Battle/ECS/Comps/RoleHUDComp';
import { type HurtInfo, RoleInfoComp } from '#src/Bus/Battle/ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '#src/Bus/Battle/ECS/Comps/RoleStateComp';
import { ROLE_TYPE } from '#src/Bus/Battle/ECS/Comps/ShownInfo';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { EntityCreator } from '#src/Bus/Battle/ECS/EntityCreator';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { AnimType } from '#src/Bus/D3/modelNames';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { IT_monster } from '#tables';

type Step = readonly [right: number, away: number];

const heroes: readonly Step[] = [
  [-1.6, -2.6],
  [0.2, -1.9],
  [1.9, -2.7],
  [-0.7, -4.3],
  [1.2, -4.4],
];
const monsters = Array.from({ length: 20 }, (_, i): Step => {
  const row = Math.floor(i / 5);
  return [((i % 5) - 2) * 1.5 + (row % 2) * 0.6 - 0.3, row * 1.5 - 0.2];
});
const bossPlace: Step = [0, 7];
const eliteIndex = 7;
const health = 4000;
/** Hits in a round of 100 ms. */
const hits = 2;
const signs = ['Z', 'B', 'X', 'G', 'C', 'S'];

const pick = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)];

/** Fighters who stand and strike, without any rules. */
export class Crowd {
  private readonly squad: readonly IEntity[];
  private readonly enemies: IEntity[];

  constructor(
    private readonly world: ECSWorld,
    private readonly middle: Vector3,
    private readonly away: Vector3,
  ) {
    const classes = [...m.st.GetAllHeroData().values()].filter(({ id }) => id <= 5);
    this.squad = heroes.flatMap((at, i) => {
      const { id = 1, name = '' } = classes[i % classes.length] ?? {};
      return this.enter(id, at, { nickName: name, lvl: 30, heroId: id, clasId: id }, 1, 1) ?? [];
    });
    this.enemies = monsters.flatMap((at, i) => this.enterMonster(at, i === eliteIndex ? 2 : 1) ?? []);
  }

  /** A round of a hundred ms. */
  fight(): void {
    for (let i = 0; i < hits; i++) {
      const enemy = pick(this.enemies);
      if (enemy) this.strike(enemy, Math.random() < 0.25);
    }
    const hero = pick(this.squad);
    if (hero && Math.random() < 0.4) {
      this.hurt(hero, [
        { hurt: Math.random() < 0.3 ? 420 : -Math.round(80 + Math.random() * 400), delayTime: 0 },
      ]);
    }
  }

  /** Everybody is hit at once. */
  volley(): void {
    for (const enemy of this.enemies) this.strike(enemy, Math.random() < 0.4);
    for (const hero of this.squad) {
      this.hurt(hero, [{ hurt: -350, delayTime: 0 }]);
      hero[EAFCompType.RoleHUDComp]?.uiCtrl?.floatSkillName('全力一击');
    }
  }

  /** One boss, with the bar that all bosses share. */
  callBoss(): void {
    const boss = this.enterMonster(bossPlace, 3);
    if (boss) this.enemies.push(boss);
  }

  private strike(enemy: IEntity, isSpecial: boolean): void {
    const sign = isSpecial ? pick(signs) : undefined;
    const hurt = sign === 'S' ? 0 : -Math.round((200 + Math.random() * 500) * (sign ? 2.2 : 1));
    const parts = Math.random() < 0.1 ? 3 : 1;
    this.hurt(
      enemy,
      Array.from({ length: parts }, (_, i) => ({
        hurt: Math.round(hurt / parts),
        delayTime: i ? 200 : 0,
        ...(sign && i === 0 && { hurtEffectType: sign }),
      })),
    );
  }

  private hurt(one: IEntity, parts: readonly HurtInfo[]): void {
    const { [EAFCompType.Fighter]: fighter } = one;
    if (!fighter) return;
    const { baseData } = fighter;
    baseData.now_hp += parts.reduce((sum, { hurt }) => sum + hurt, 0);
    if (baseData.now_hp > 0) {
      RoleInfoComp.setHurtInfos(one, 0, parts);
    } else {
      baseData.now_hp = baseData.hp;
      RoleInfoComp.setUIHp(one, baseData.hp, baseData.hp);
    }
    baseData.now_power = (baseData.now_power + 12) % (baseData.power + 12);
    RoleInfoComp.updateMp(one, baseData.now_power);
  }

  private enterMonster(at: Step, kind: number): IEntity | undefined {
    const rows = [...(m.st.table.cfg_monster?.rows.values() ?? [])] as IT_monster[];
    const known = rows.filter((row) => row.monstertype === kind && m.st.getModelItemByMonsterId(row.id));
    const row = known[Math.floor(Math.random() * Math.min(40, known.length))];
    if (!row) return undefined;
    const { id, profession = 0, monstername, lv = 1 } = row;
    return this.enter(
      profession,
      at,
      { nickName: monstername, lvl: lv, heroId: id, clasId: profession },
      2,
      kind,
    );
  }

  private enter(
    classId: number,
    [right, far]: Step,
    info: { nickName: string; lvl: number; heroId: number; clasId: number },
    camp: number,
    kind: number,
  ): IEntity | undefined {
    const { world, middle, away } = this;
    const hp = kind === 3 ? health * 20 : health;
    const fighter = new FighterComp({
      fighterType: FighterType.Monster,
      campType: camp,
      deadCD: -1,
      baseData: plainData({ hp, now_hp: hp, power: 100, now_power: Math.random() * 100 }),
      classType: 1,
      skillState: FightDataUtil.getSkillState([], []),
    });
    const showType = camp === 2 && kind < 3 ? FighterUIType.ON_HURT_SHOW : FighterUIType.NORMAL;
    const bars = RoleInfoComp.getFighterUIInfo(fighter, showType);
    const at = {
      x: middle.x + away.x * far - away.z * right,
      y: middle.z + away.z * far + away.x * right,
    };
    const type = camp === 1 ? ROLE_TYPE.HERO : ROLE_TYPE.MONSTER;
    const hud = [HUD_TYPE.SM_MONSTER, HUD_TYPE.NB_MONSTER, HUD_TYPE.BossFightHud][kind - 1] ?? HUD_TYPE.NONE;
    const entity = world.addEntityToWorld([
      ...EntityCreator.getBaseRoleComps(classId, at, AnimType.idle, type, info, bars),
      getRoleHudComp(hud),
      fighter,
    ]);
    if (!entity) return undefined;
    const turn = entity[EAFCompType.Transform];
    if (turn) turn.rotation = (Math.atan2(away.x, away.z) * 180) / Math.PI + (camp === 1 ? 0 : 180);
    RoleStateComp.enableShowEntity(world, [entity]);
    return entity;
  }
}
