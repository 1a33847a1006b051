import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { IPos, MapPoint } from '#src/Torv/TorvEngine/Map/MapFile';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { setRotation } from '../ECS/facing';
import { atOnce } from '../ECS/Systems/AutoFightSys/rounds/atOnce';
import { beginRound } from '../ECS/Systems/AutoFightSys/rounds/begin';
import { type Acts, dealSkillHit } from '../ECS/Systems/AutoFightSys/rounds/decide';
import { SkillProcceser } from '../ECS/Systems/AutoFightSys/SkillProcceser';
import { host } from '../rules/FightHost';
import { sharesOf } from '../running/healthShares';
import { BossBattle, type BossFightSetup, type BossRound, canFight } from './BossBattle';
import { OtherPlayers } from './OtherPlayers';
import { oneOf } from './oneOf';
import type { EnteringPlayer, PushedPlayer } from './players';
import { followHealth } from './pushedHealth';

export interface SharedBossFightSetup extends BossFightSetup {
  /** The server has the squad's health; else the fallen are up again at once. */
  readonly svrUpdateHp?: boolean;
}

/** The squad and other players against a boss. What others do comes from the server; here it only shows. */
export class MutiPlayerBossBattle extends BossBattle<SharedBossFightSetup> {
  private readonly others = new OtherPlayers();
  private svrUpdateHp = false;

  override startFight(setup: SharedBossFightSetup): Promise<boolean> {
    const isSetUp = super.startFight(setup);
    this.others.expectNobody();
    return isSetUp;
  }

  /** Players come; before the fight is set up they wait for it. */
  onPlayerEnter(players: readonly EnteringPlayer[]): void {
    this.others.enter(players);
  }

  onPlayerExit(playId: number): void {
    this.others.leave(playId);
  }

  /** What the server tells of the squad, and of all others by their ids. */
  onPlayerUpdate(own: PushedPlayer | null | undefined, others: ReadonlyMap<number, PushedPlayer>): void {
    if (!this.isReady) return;
    this.onSelfTeamUpdate(own);
    this.others.update(others);
  }

  protected override async prepare(
    setup: SharedBossFightSetup,
    isWanted: () => boolean,
  ): Promise<(() => void) | undefined> {
    const begin = await super.prepare(setup, isWanted);
    if (!begin) return undefined;
    return () => {
      this.svrUpdateHp = setup.svrUpdateHp ?? false;
      begin();
      this.others.open(this.d3Scene?.getOtherBornPoint() ?? []);
    };
  }

  protected override initSelfTeam(_showType: FighterUIType, bossPos: IPos, standPoints: MapPoint[]): void {
    const showType = this.svrUpdateHp ? FighterUIType.UN_UPDATE_HP : FighterUIType.NORMAL;
    super.initSelfTeam(showType, bossPos, standPoints);
  }

  protected fightLoop(round: BossRound): void {
    const { squad, boss, world } = round;
    const others = this.others.entities;
    beginRound(squad, undefined, [boss]);
    if (!this.svrUpdateHp) this.raiseFallen(squad);
    beginRound(others, undefined, [boss]);
    const heroes = squad.filter(canFight);
    const players = others.filter(canFight);
    const fighters = [...heroes, ...players];
    beginRound([boss], undefined, fighters);
    this.strike(round, heroes, players);
    const around = [...fighters, boss];
    const sides = [...squad, boss];
    const acts = atOnce(sides, world);
    for (const fighter of fighters) {
      if (heroes.includes(fighter)) this.act(fighter, round, sides, around, acts);
      else this.act(fighter, round, [boss, fighter], around, shows(world));
      dealSkillHit(squad, acts);
      if (!this.svrUpdateHp) this.raiseFallen(squad);
    }
  }

  protected override clearScene(): void {
    super.clearScene();
    this.others.clear();
  }

  private onSelfTeamUpdate(own: PushedPlayer | null | undefined): void {
    for (const pushed of own?.hero_info_list ?? []) {
      const hero = this.selfEntityMap.get(pushed.id);
      if (hero) followHealth(hero, pushed);
    }
  }

  /** The boss turns to somebody and casts what is ready. Nobody is hurt: that is for the server to tell. */
  private strike({ boss, world }: BossRound, heroes: readonly IEntity[], players: readonly IEntity[]): void {
    const { [EAFCompType.Fighter]: fighter, [EAFCompType.Transform]: trans } = boss;
    if (!fighter || !trans || !canFight(boss) || fighter.skillState.now_gcd > 0) return;
    const target = oneOf(players.length > 0 && host.random.seededRandomInt(0, 1) ? players : heroes);
    const its = target?.[EAFCompType.Transform];
    if (!target || !its) return;
    setRotation(trans, its);
    if (!SkillProcceser.searchBestInitiSkill(fighter)) return;
    const { skillState } = fighter;
    Object.assign(skillState, { targetEId: target.id, targetIds: [target.id] });
    SkillProcceser.releaseSkill(skillState, fighter, boss, [target], world, false);
  }

  /** Tells how those do who fight, and has the fallen among them up again. */
  private raiseFallen(squad: readonly IEntity[]): void {
    const fallen = squad.filter((hero) => hero[EAFCompType.Fighter]?.isDead);
    this.onHpUpdate?.(sharesOf([...squad.filter(canFight), ...fallen]));
    for (const hero of fallen) RoleStateComp.setFighterLife(hero, ROLE_STATE.FIGHT);
  }
}

/** Has other players only show what they cast. */
const shows = (world: ECSWorld): Acts => ({
  passives() {},
  walk() {},
  hit() {},
  cast(player) {
    const fighter = player[EAFCompType.Fighter];
    const skill = fighter?.skillState.initSkillItemMap.get(fighter.skillState.nowSkillId);
    if (!fighter || !skill) return;
    const targets = fighter.skillState.targetIds.flatMap((id) => world.getEntityById(id) ?? []);
    host.show.cast(player, skill, targets);
    SkillProcceser.endCast(skill, player);
  },
});
