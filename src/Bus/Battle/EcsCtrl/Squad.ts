import type { vorlane_pt } from '#messages';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { MovementSystem } from '../ECS/Systems/MovementSystem';
import { FightDataUtil } from '../fightData/FightDataUtil';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import { type FighterResets, updateFighter } from '../fightData/updateFighter';
import type { FigureMaker } from './FigureMaker';
import type { WorldHolder } from './FigureWorld';

/** How a kind of fight takes the squad over. */
export interface TeamUpdate extends FighterResets {
  /** The dead stay dead. */
  readonly isUnReLife?: boolean;
  readonly canShowPet?: boolean;
}

/** The player's squad, which lives as long as the login. */
export class Squad {
  /** Those of the last update, the leader first. */
  selfTeamCfgs: readonly IFighterCfg[] = [];
  private readonly selfTeam: IEntity[] = [];
  /** Places in the squad by hero. */
  private readonly selfTeamMap = new Map<number, number>();
  private readonly updates = new Latest();

  constructor(
    private readonly figures: WorldHolder,
    private readonly maker: FigureMaker,
  ) {}

  /** The server's heroes with all that they fight with; nothing when it refuses. */
  async getFighterAttAndSkills(): Promise<vorlane_pt.Pt_WarHeroAtt[] | undefined> {
    const { ok, data } = await ask(10040008, { id: 1 });
    return ok ? data.war_heros : undefined;
  }

  async getSelfTeamCfg(): Promise<IFighterCfg[]> {
    return FightDataUtil.warHeroAtt2FighterCfg((await this.getFighterAttAndSkills()) ?? []);
  }

  /**
   * Brings the squad up to date. Given configurations are those of a report: whoever is missing there lies dead. With
   * them all is done when the call returns; else a later update overtakes this one.
   */
  async updateSelfTeam(update: TeamUpdate, given?: readonly IFighterCfg[], bornPos?: IPos): Promise<void> {
    const matters = this.updates.begin();
    const cfgs = given ?? (await this.getSelfTeamCfg());
    // without an answer the squad stays as it was
    if (!matters() || (cfgs.length === 0 && !given)) return;
    this.selfTeamCfgs = cfgs;
    for (const cfg of cfgs) this.updateMember(cfg, update, bornPos);
    if (given) this.layDown(new Set(given.map(({ heroId }) => heroId)));
  }

  getSelfTeam(): IEntity[] {
    return this.selfTeam;
  }

  /** Of the squad, by hero. */
  getMember(heroId: number): IEntity | undefined {
    return this.selfTeam[this.selfTeamMap.get(heroId) ?? -1];
  }

  getFightLeader(): IEntity | undefined {
    return this.selfTeam[0];
  }

  showSelfTeam(): void {
    const { world } = this.figures;
    if (world) RoleStateComp.enableShowEntity(world, this.selfTeam);
  }

  hideSelfTeam(): void {
    const { world } = this.figures;
    if (world) RoleStateComp.unableShowEntity(world, this.selfTeam);
  }

  resetSelfTeamState(): void {
    for (const fighter of this.selfTeam) RoleStateComp.setEntityStateType(fighter, ROLE_STATE.NONE);
  }

  private updateMember(cfg: IFighterCfg, update: TeamUpdate, bornPos: IPos = { x: 0, y: 0 }): void {
    const known = this.getMember(cfg.heroId);
    const fighter = known ?? this.recruit(cfg, bornPos);
    if (!fighter) return;
    if (known && !update.isUnReLife) RoleStateComp.setFighterLife(known, ROLE_STATE.NONE);
    // whoever has just joined may come hurt too
    updateFighter(fighter, cfg, update);
    RoleInfoComp.updateShowInfo(fighter, cfg);
    if (cfg.isLeader) RoleInfoComp.updatePet(fighter, cfg.petId ?? 0, update.canShowPet ?? false);
  }

  private recruit(cfg: IFighterCfg, at: IPos): IEntity | undefined {
    const { world } = this.figures;
    const fighter = this.maker.hero(1, cfg);
    if (!world || !fighter) return undefined;
    RoleStateComp.enableShowEntity(world, [fighter]);
    MovementSystem.resetEntityMotionAndTrans(fighter, at);
    this.selfTeamMap.set(cfg.heroId, this.selfTeam.push(fighter) - 1);
    return fighter;
  }

  /** Those who are not in a report take no part in it. */
  private layDown(listed: ReadonlySet<number>): void {
    for (const [heroId, place] of this.selfTeamMap) {
      const fighter = this.selfTeam[place];
      if (!fighter || listed.has(heroId)) continue;
      RoleStateComp.setFighterDeadAndShowDead(fighter, true);
      RoleInfoComp.setFighterUIShowType(fighter, FighterUIType.UN_SHOW);
    }
  }
}
