import { expect, test } from 'vitest';
import { checkNamed } from './checkNamed';

test('clips and bones that a model lacks are listed with whoever names them', () => {
  const tables: Record<string, Record<string, Record<string, unknown>>> = {
    cfg_mode: {
      1: { url: 'guard.lh', sound: 'attack,201;roar,202' },
      2: { url: 'cart.lh' },
      3: { url: 'wings.lh', bindNodeType: 1, bindeNodeName: 'shoulder' },
    },
    cfg_hero: { 1: { model_id: 1 } },
    cfg_general: { 25: { remark: 'down' } },
    cfg_ride: { 1: { ride: ['rideidle', 'attack'], ride_mode_id: 2 } },
    cfg_stateV2: { 5: { effect_id: ['tail', 'fx_burn'] } },
    cfg_geneinjection: {
      10001: { hero_id: 1, unlock_ac: 'attack,flex', special_ef: [['1', 'wrist', 'fx_gene']] },
    },
  };
  const found: string[] = [];
  checkNamed(
    {
      rowsOf: (table) => tables[table] ?? {},
      modelOf: () => ({ clips: new Set(['attack']), nodes: new Set(['back']) }),
      lengthOf: () => 0,
    },
    {
      missing: (kind, name, where) => found.push(`${where}: ${kind} ${name}`),
      error: (where, what) => found.push(`${where}: ${what}`),
    },
  );
  expect(found).toEqual([
    'cfg_general 25: clip down of guard',
    'cfg_ride 1: clip rideidle of guard',
    'cfg_ride 1: point Point Ass of cart',
    'cfg_mode 1: clip roar of guard',
    'cfg_mode 3: point shoulder of guard',
    'cfg_stateV2 5: point tail of guard',
    'cfg_geneinjection 10001: clip flex of guard',
    'cfg_geneinjection 10001: point wrist of guard',
  ]);
});
