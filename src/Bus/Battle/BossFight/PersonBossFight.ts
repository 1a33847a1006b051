import { AnimType } from '#src/Bus/D3/modelNames';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos, MapPoint } from '#src/Torv/TorvEngine/Map/MapFile';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { FighterComp, type FighterUIType } from '../ECS/Comps/FighterComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { MoveAI } from '../ECS/Systems/AutoFightSys/MoveAI';
import { atOnce } from '../ECS/Systems/AutoFightSys/rounds/atOnce';
import { beginRound } from '../ECS/Systems/AutoFightSys/rounds/begin';
import { type Acts, dealSkillHit } from '../ECS/Systems/AutoFightSys/rounds/decide';
import { MovementSystem } from '../ECS/Systems/MovementSystem';
import { sharesOf } from '../running/healthShares';
import { roundTime } from '../running/Rounds';
import { BossBattle, type BossRound, canFight } from './BossBattle';

/** ms by which the squad's skills cool down in a round of 100. */
const squadCoolDown = 110;
/** Map units from the middle of the picture to where the boss goes at most. */
const bossRange = 1;

/** The squad alone against a boss, for as long as the boss's clock runs. The fallen come back. */
export class SingleBossBattle extends BossBattle {
  /** Its life shows at the foot of the screen. */
  protected override readonly lift = 0;

  /** The last places of a map are taken first. */
  protected override initSelfTeam(showType: FighterUIType, bossPos: IPos, standPoints: MapPoint[]): void {
    super.initSelfTeam(showType, bossPos, standPoints.reverse());
  }

  protected override startFightLoop(): void {
    FighterComp.onFighterShowDead.add(this.onFall, this);
    AnimComp.onAnimComplete.add(this.onClipEnd, this);
    super.startFightLoop();
  }

  protected override stopFightLoop(): void {
    super.stopFightLoop();
    FighterComp.onFighterShowDead.remove(this.onFall, this);
    AnimComp.onAnimComplete.remove(this.onClipEnd, this);
    for (const { [EAFCompType.Fighter]: fighter } of this.selfEntityMap.values()) {
      if (fighter) fighter.isInDeadCD = false;
    }
  }

  protected fightLoop(round: BossRound): void {
    const { squad, boss, world } = round;
    beginRound(squad, squadCoolDown, [boss]);
    beginRound([boss], undefined, squad);
    for (const hero of squad) this.recover(hero, boss);
    const heroes = squad.filter(canFight);
    const fighters = [...heroes, boss];
    const acts = atOnce(fighters, world);
    for (const fighter of fighters) {
      if (fighter === boss) this.actAsBoss(round, fighters, acts);
      else this.act(fighter, round, fighters, fighters, acts);
      dealSkillHit(heroes, acts);
      this.onHpUpdate?.(sharesOf(heroes));
    }
  }

  /** What the boss casts is for show. It stays near the middle, and whoever strikes it comes there. */
  private actAsBoss(round: BossRound, fighters: readonly IEntity[], acts: Acts): void {
    const range = MoveAI.posRangeCircle;
    if (range) MoveAI.posRangeCircle = { ...range, radius: bossRange };
    this.act(round.boss, round, fighters, fighters, { ...acts, passives() {} });
    MoveAI.posRangeCircle = range;
  }

  /** Brings a fallen hero back when he has rested, and sends him to where he fell. */
  private recover(hero: IEntity, boss: IEntity): void {
    const fighter = hero[EAFCompType.Fighter];
    if (!fighter?.isInDeadCD) return;
    if (fighter.now_deadCD > 0) {
      fighter.now_deadCD -= roundTime;
      return;
    }
    fighter.isInDeadCD = false;
    RoleStateComp.setFighterLife(hero, ROLE_STATE.NONE);
    const [place, its] = [fighter.standPos, boss[EAFCompType.Transform]];
    if (place && its) this.send(hero, place, its);
  }

  private onFall(id: number): void {
    const hero = this.heroOf(id);
    const place = hero?.[EAFCompType.Transform];
    if (!place || !hero?.[EAFCompType.Fighter]?.isDead) return;
    RoleStateComp.setFighterShowDead(hero);
    FighterComp.setInDeadCd(hero);
    FighterComp.setStandPos(hero, { x: place.x, y: place.y });
  }

  private onClipEnd([id, clip]: readonly [number, string]): void {
    const hero = clip === AnimType.dead ? this.heroOf(id) : undefined;
    if (hero) MovementSystem.resetEntityMotionAndTrans(hero, this.heroBornPos);
  }

  private heroOf(id: number): IEntity | undefined {
    return [...this.selfEntityMap.values()].find((hero) => hero.id === id);
  }
}
