import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { fightRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import type { FightHost } from '../rules/FightHost';
import { fightShow } from './fightShow';

/** Places of equipment that show on the body. */
const petSlot = 1;
const mechaSlot = 7;

/** What the rules have around them in the client. */
export const gameHost: FightHost = {
  get st() {
    return m.st;
  },
  random: fightRandom,
  show: fightShow,
  canMove: ({ x, y }, mapId) => MapUtitl.ins.checkCanMove(x, y, mapId),
  ground(at, mapId) {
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
      geneUnlockId: String(m.gene_m.getRoleGeneUnlockID(hid) ?? ''),
      wingId: m.role_m.getEquipingIdByPos(hid, mechaSlot) ?? 0,
      petId: m.role_m.getEquipingIdByPos(hid, petSlot) ?? 0,
    };
  },
  get title() {
    return m.st.getTitlePath(m.epithet.wear.displayid) ?? '';
  },
  glow: (classId, talentLv) => m.gene_m.getRoleGeneUnlockIDByTalentLv(classId, talentLv),
};
