import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { MotionCtrlComp } from '../ECS/Comps/MotionCtrlComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import type { CurrentMap } from './CurrentMap';
import type { FigureMaker } from './FigureMaker';
import type { FigureWorld } from './FigureWorld';
import type { Squad } from './Squad';
import { unloadedModels } from './unloadedModels';

/** What rises around a hero who has reached a new level. */
const levelUp = { efName: 'fx_sj', nodeName: 'origin', isBNode: 0, xyz: [0, 0.1, 0], dur: 1700 };

/** The figure that the player walks about with. */
export class Leader {
  figure: IEntity | undefined;

  constructor(
    private readonly figures: FigureWorld,
    private readonly maker: FigureMaker,
    private readonly map: CurrentMap,
    private readonly squad: Squad,
  ) {}

  async showLeader(): Promise<void> {
    const models = await this.prepare();
    await gPromise<void>((done) => m.yd3Mgr.loadD3(models, done));
    const { figure } = this;
    const { world } = this.figures;
    if (!figure || !world) return;
    MotionCtrlComp.setMapId(figure, this.map.id ?? 0);
    RoleStateComp.enableShowEntity(world, [figure]);
  }

  hideLeader(): void {
    const { world } = this.figures;
    if (!this.figure || !world) {
      ELog.e('主角没有初始化');
      return;
    }
    RoleStateComp.unableShowEntity(world, [this.figure]);
  }

  getLeaderPos(): IPos | undefined {
    const trans = this.figure?.[EAFCompType.Transform];
    return trans && { x: trans.x, y: trans.y };
  }

  /** All who show a hero of the player: the one in the squad, and who walks about. */
  figuresOf(hid: number): IEntity[] {
    const figures = [this.squad.getMember(hid), this.figure].filter((figure) => figure !== undefined);
    return figures.filter((figure) => RoleInfoComp.getHeroId(figure) === hid);
  }

  onLeaderUpGrade(hid: number): void {
    if (m.role_m.getRoleByIndex(0)?.h_id !== hid) return;
    const node = this.figure?.node ?? this.squad.getFightLeader()?.node;
    node?.playModelEf(levelUp);
  }

  /** Makes the leader, once, and answers what is to be loaded for him; without an answer of the server there is none. */
  async prepare(): Promise<string[]> {
    const cfgs = this.figure ? [] : await this.squad.getSelfTeamCfg();
    const [first] = cfgs;
    const { world } = this.figures;
    if (first && world && !this.figure) {
      this.squad.selfTeamCfgs = cfgs;
      // whoever walks about bears the player's name
      this.figure = this.maker.buildPlayerEntity({ ...first, heroName: m.YMain.nickName }, { x: 0, y: 0 });
      const model = this.figure?.[EAFCompType.ModelShowComp];
      if (model) model.isCamFollow = true;
      if (this.figure) RoleStateComp.unableShowEntity(world, [this.figure]);
    }
    return this.figure ? unloadedModels([this.figure]) : [];
  }
}
