import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { INPCInfo } from '../ECS/Comps/ShownInfo';
import { TransformComp } from '../ECS/Comps/TransformComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { setRotation } from '../ECS/facing';
import { type Clicked, onClickNPC } from '../ECS/Huds/clicks';
import type { FigureWorld } from './FigureWorld';
import type { Leader } from './Leader';
import type { LeaderWalk } from './LeaderWalk';
import { pointKinds } from './MapPeople';

/** Whoever is tapped on a map is visited, and speaks. */
export class Visits {
  /** The leader has come to somebody: the id of his point. */
  readonly onVisit = new Signal<number>('onVisit');

  constructor(
    private readonly figures: FigureWorld,
    private readonly leader: Leader,
    private readonly walk: LeaderWalk,
  ) {}

  start(): void {
    onClickNPC.add(this.visit, this);
  }

  stop(): void {
    onClickNPC.remove(this.visit, this);
  }

  /** Has the leader go to whoever was tapped, and hear him out. Bosses are for those who fight them. */
  private visit([id, info]: Clicked): void {
    const figure = this.figures.world?.getEntityById(id);
    const at = figure?.[EAFCompType.Transform];
    if (!figure || !at || !('isNPC' in info)) return;
    if (m.st.getMoster(info.npcId)?.monstertype !== pointKinds.people) return;
    this.walk.gotoTarPos(at, () => {
      this.meet(figure, info);
      this.onVisit.dispatch(info.npcId);
    });
  }

  /** Both look at each other until the line is said. */
  private meet(npc: IEntity, { showDialog }: INPCInfo): void {
    const { figure } = this.leader;
    const at = npc[EAFCompType.Transform];
    const from = figure?.[EAFCompType.Transform];
    if (!figure || !at || !from) return;
    setRotation(from, at);
    const { rotation } = at;
    setRotation(at, from);
    showDialog?.(() => TransformComp.setTransRot(npc, rotation));
  }
}
