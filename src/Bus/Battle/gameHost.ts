import { AnimType } from '#src/Bus/D3/modelNames';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { EAFCompType } from './ECS/Const/CompType';
import type { FightHost } from './FightHost';

/** The clip whose sound ends when another one begins; all others end their own. */
const soundsBefore: Readonly<Record<string, string>> = {
  [AnimType.run]: AnimType.riderun,
  [AnimType.idle]: AnimType.run,
  [AnimType.freeidle]: AnimType.run,
};

/** What the rules have around them in the client. */
export const gameHost: FightHost = {
  get st() {
    return m.st;
  },
  canMove: ({ x, y }, mapId) => MapUtitl.ins.checkCanMove(x, y, mapId),
  show: { clip },
};

function clip(figure: IEntity, name: string): void {
  const model = figure[EAFCompType.ModelShowComp];
  if (model) AudioManager.ins.playSkillSound(model, name, soundsBefore[name], name === AnimType.run);
}
