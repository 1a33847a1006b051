import { General } from '#src/Const/General';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { MovementSystem } from '../ECS/Systems/MovementSystem';
import { preloadSkillResV2 } from '../EcsCtrl/fightResources';
import { type IFighterCfg, usualSpeed } from '../fightData/fighterCfgs';
import { newSkills } from '../fightData/skillItems';
import { host } from '../rules/FightHost';
import { STAND_HEIGHT } from './BossBattle';
import { oneOf } from './oneOf';
import type { EnteringPlayer, PushedPlayer } from './players';

const usualMost = 5;
/** Health of somebody of whom it isn't told. */
const usualHealth = 1000;

/** Those who fight the same boss: figures that act, and whom nothing here can hurt. */
export class OtherPlayers {
  private readonly otherPlayerMap = new Map<number, IEntity>();
  /** Who has come before the fight was set up. */
  private readonly waiting = new Map<number, EnteringPlayer>();
  /** Who leaves makes no room for another one. */
  private playerCount = 0;
  private bornPoints: readonly IPos[] | undefined;

  get entities(): IEntity[] {
    return [...this.otherPlayerMap.values()];
  }

  /** Another fight begins. */
  expectNobody(): void {
    this.waiting.clear();
  }

  /** The fight is set up: lets those in who wait for it. */
  open(bornPoints: readonly IPos[]): void {
    this.bornPoints = bornPoints;
    this.enter([...this.waiting.values()]);
    this.waiting.clear();
  }

  clear(): void {
    for (const id of [...this.otherPlayerMap.keys()]) this.leave(id);
    this.playerCount = 0;
    this.bornPoints = undefined;
  }

  enter(players: readonly EnteringPlayer[]): void {
    for (const player of players) {
      const { play_id } = player;
      if (play_id === m.YMain.plyId || this.otherPlayerMap.has(play_id)) continue;
      if (!this.bornPoints) this.waiting.set(play_id, this.waiting.get(play_id) ?? player);
      else if (!this.add(player, usualHealth)) ELog.w('玩家数量已达上限,不创建显示');
    }
  }

  leave(playId: number): void {
    this.waiting.delete(playId);
    const player = this.otherPlayerMap.get(playId);
    if (player) m.ecsCtrl.world?.destroyEntity(player);
    this.otherPlayerMap.delete(playId);
  }

  /** Brings all in line with what the server tells; whom it doesn't name has left. */
  update(players: ReadonlyMap<number, PushedPlayer>): void {
    for (const id of [...this.otherPlayerMap.keys()]) if (!players.has(id)) this.leave(id);
    for (const player of players.values()) {
      const entity = this.otherPlayerMap.get(player.play_id);
      if (entity) followLife(entity, player.role_now_hp > 0);
      else this.addPushed(player);
    }
  }

  private addPushed({
    play_id,
    nickname,
    title,
    role_init_hp,
    role_now_hp,
    hero_info_list,
  }: PushedPlayer): void {
    if (play_id === m.YMain.plyId) return;
    const hero = hero_info_list.find(({ index }) => index === 1);
    if (!hero) {
      ELog.e(`这个玩家没有英雄~~~~！！！！！play_id:${play_id}`);
      return;
    }
    const { hero_id, hero_grade } = hero;
    const entity = this.add({ play_id, nickname, title, hero_id, hero_grade }, role_init_hp);
    if (entity) followLife(entity, role_now_hp > 0);
  }

  private add(player: EnteringPlayer, health: number): IEntity | undefined {
    const { world } = m.ecsCtrl;
    const most = m.st.generalCfgItem(General.otherPlayers)?.value ?? usualMost;
    const cfg = this.playerCount < most ? toFighterCfg(player, health) : undefined;
    const entity = cfg && m.ecsCtrl.createHeroFighter(1, cfg, world, FighterUIType.UN_SHOW);
    if (!world || !entity) return undefined;
    this.playerCount++;
    this.otherPlayerMap.set(player.play_id, entity);
    void preloadSkillResV2([entity]);
    RoleStateComp.enableShowEntity(world, [entity]);
    MovementSystem.resetEntityMotionAndTrans(entity, oneOf(this.bornPoints ?? []), STAND_HEIGHT);
    RoleStateComp.setEntityStateType(entity, ROLE_STATE.FIGHT);
    return entity;
  }
}

function followLife(player: IEntity, isAlive: boolean): void {
  const isDead = player[EAFCompType.Fighter]?.isDead;
  if (isAlive && isDead) RoleStateComp.setFighterLife(player, ROLE_STATE.FIGHT);
  else if (!isAlive && !isDead) RoleStateComp.setFighterDeadAndShowDead(player);
}

function toFighterCfg(player: EnteringPlayer, hp: number): IFighterCfg {
  const { play_id, nickname, title, hero_id, hero_grade, gene_lv = 0 } = player;
  const { skill_initi = [], skill_passive = [] } = m.st.GetHeroData(hero_id) ?? {};
  return {
    isLeader: true,
    campType: 1,
    heroId: play_id,
    clasId: hero_id,
    heroName: nickname,
    lvl: hero_grade,
    title,
    orgName: '',
    attObj: { hp, move_speed: usualSpeed },
    move_speed: usualSpeed,
    fightPower: 0,
    skill_items: newSkills(skill_initi),
    p_skill_items: newSkills(skill_passive),
    geneUnlockId: host.glow(hero_id, gene_lv),
    petId: 0,
  };
}
