import {
  BORN_P_ID,
  BORN_P_ID2,
  CAMERA_LOOK_AT,
  M_BORN_P_ID,
  SELF_TEAM_LOOK_AT,
  SPRINT_P_PREID,
  STAND_P_ID1,
  STAND_P_ID2,
} from '#src/Bus/MapModule/pointIds';
import type { TableName, Written } from '#src/Its/tables';

/** The id of a point and how many cells a fight looks for under it. */
type Need = readonly [id: number, cells: number];
/** A map and what a fight looks for there. */
type Ground = readonly [map: number | undefined, needs: readonly Need[]];
export type RowsOf = <Name extends TableName>(table: Name) => Readonly<Record<string, Written<Name>>>;

/** The grounds of each row of a table, with the row's name. */
const mode =
  <Name extends TableName>(table: Name, groundsOf: (row: Written<Name>) => readonly Ground[]) =>
  (rowsOf: RowsOf) =>
    Object.entries<Written<Name>>(rowsOf(table)).flatMap(([id, row]) =>
      groundsOf(row).map(([map, needs]) => ({ row: `${table} ${id}`, map, needs })),
    );

const squad = 5;

/** Points with an id for each place, one after the other. */
const each = (places: number, ...needs: readonly Need[]): Need[] =>
  Array.from({ length: places }, (_, i) => needs.map(([id, cells]): Need => [id + i, cells])).flat();

/** Where waves stand, where the squad begins, and from where it runs in. */
const idle = (places: number) => each(places, [M_BORN_P_ID, 1], [BORN_P_ID, 1], [SPRINT_P_PREID, squad]);
/** What the camera looks at, then where both sides come in and where they stand. */
const report = (places = 1) =>
  each(places, [CAMERA_LOOK_AT, 1], [BORN_P_ID, 1], [BORN_P_ID2, 1], [STAND_P_ID1, 1], [STAND_P_ID2, 1]);
const boss = [
  ...each(1, [CAMERA_LOOK_AT, 1], [BORN_P_ID, 1], [M_BORN_P_ID, 1], [BORN_P_ID2, 1]),
  ...each(squad, [STAND_P_ID1, 1], [STAND_P_ID2, 1]),
];
const waves = (most: number) =>
  each(1, [CAMERA_LOOK_AT, 1], [SELF_TEAM_LOOK_AT, 1], [STAND_P_ID1, 1], [STAND_P_ID2, most]);

const bossMap = ({ map_boss_id }: { readonly map_boss_id: number }): Ground[] => [[map_boss_id, boss]];
const afkMap = ({ map_afk }: { readonly map_afk: number }): Ground[] => [[map_afk, report()]];

/** Where the rows of these tables fight. */
export const modes = [
  mode('cfg_instanceplot', ({ map_afk, afk_monster, map, map_edit, point_num }) => [
    [map_afk, idle(afk_monster.length)],
    [map, report(map_edit ? point_num : 1)],
  ]),
  mode('cfg_instance', ({ map_id }) => [[map_id, report()]]),
  mode('cfg_instanceMission', ({ map_id }) => [[map_id, report()]]),
  mode('cfg_instanceTower', afkMap),
  mode('cfg_instanceZombie', afkMap),
  mode('cfg_treasurecaves', ({ scene }) => [[scene, report()]]),
  mode('cfg_instanceBrushMonster', ({ map_afk, afk_monster }) => [
    [map_afk, waves(Math.max(...afk_monster.map(([, , count]) => count)))],
  ]),
  mode('cfg_instanceBossTrialspass', ({ map_boss_id, target_type }) => [
    [map_boss_id, target_type === 1 ? boss : report()],
  ]),
  mode('cfg_instanceBossWorld', bossMap),
  mode('cfg_instanceBossRadiation', bossMap),
  mode('cfg_instanceBossPerson', bossMap),
  mode('cfg_instanceBossDps', bossMap),
  mode('cfg_instanceBossSect', ({ map_id }) => [[map_id, boss]]),
];
