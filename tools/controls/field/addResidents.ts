import { Vector3 } from '#d3';
import type { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { AnimType, Role3DSprite } from '#src/Bus/D3/Role3DSprite';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';

/** Kind of the points at which people stand. */
const resident = 4;

/** Puts the people of a map where they belong. */
export function addResidents(field: MultiPlayerShowScene): void {
  const { mapId = 0, d3Scene } = field;
  for (const { id, poss } of MapUtitl.ins.getPointsByType(mapId, resident)) {
    const url = m.st.getMonsterModelRes(id);
    if (!url || !d3Scene) continue;
    m.yd3Mgr.readyPool(url, Role3DSprite, () => {
      for (const point of poss) {
        const role = m.gPoolMgr.get<Role3DSprite>(url);
        if (!role) continue;
        field.addToScene(role.sp);
        role.setPos(point.x, MapUtitl.ins.getHeight(mapId, d3Scene, point) ?? 0, point.y);
        role.LRotationEuler = new Vector3(0, Number(point.euler ?? 0), 0);
        role.playAnim(AnimType.freeidle, null, 1, false, Math.random());
      }
    });
  }
}
