/*
 * Connects the fight rules to the running client: tables, random numbers, map checks, sounds and
 * the player's own heroes are looked up through the global m and the singletons when a rule asks.
 * Modules that may not be loaded are reached through loaded, and their absence gives an empty text
 * or undefined instead of an error.
 */
import { AnimType } from '#src/Bus/D3/modelNames';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { fightRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { loaded } from '../Common/loaded';
import { EAFCompType } from './ECS/Const/CompType';
import { type FightHost, unseen } from './FightHost';

/** The clip whose sound ends when another one begins; all others end their own. */
const soundsBefore: Readonly<Record<string, string>> = {
  [AnimType.run]: AnimType.riderun,
  [AnimType.idle]: AnimType.run,
  [AnimType.freeidle]: AnimType.run,
};

/** Places of equipment that show on the body. */
const petSlot = 1;
const mechaSlot = 7;

/** What the rules have around them in the client. */
export const gameHost: FightHost = {
  // A getter, so that m is touched at the time of use and not when this module loads.
  get st() {
    return m.st;
  },
  random: fightRandom,
  show: { ...unseen, clip },
  canMove: ({ x, y }, mapId) => MapUtitl.ins.checkCanMove(x, y, mapId),
  ground(at, mapId) {
    // Without a current 3D scene the height is unknown, hence undefined and not 0.
    const scene = m.ecsCtrl.getCurScene()?.getD3Scene();
    return scene ? MapUtitl.ins.getHeight(mapId, scene, at) : undefined;
  },
  hero(hid) {
    const hero = m.role_m.getRoleById(hid);
    if (!hero) return undefined;
    return {
      name: hero.h_name,
      lvl: hero.grade,
      power: hero.h_power ?? 0,
      geneUnlockId: String(loaded('gene_m')?.getRoleGeneUnlockID?.(hid) ?? ''),
      wingId: m.role_m.getEquipingIdByPos(hid, mechaSlot) ?? 0,
      petId: m.role_m.getEquipingIdByPos(hid, petSlot) ?? 0,
    };
  },
  get title() {
    return m.st.getTitlePath(loaded('epithet')?.wear?.displayid) ?? '';
  },
  glow: (classId, talentLv) => loaded('gene_m')?.getRoleGeneUnlockIDByTalentLv?.(classId, talentLv),
};

function clip(figure: IEntity, name: string): void {
  const model = figure[EAFCompType.ModelShowComp];
  // For run this passes riderun as the sound to end, and true as the last argument; a clip outside
  // the table passes undefined and false.
  if (model) AudioManager.ins.playSkillSound(model, name, soundsBefore[name], name === AnimType.run);
}
