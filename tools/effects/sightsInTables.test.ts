import { expect, test } from 'vitest';
import { cast, looks, onCaster, onTargets, shot } from '../../content/tables/kit/cast';
import { checkSights } from './sightsInTables';

test('clips and points that a model lacks, and effects longer than their time, are listed', () => {
  // The model has neither the clip slam nor the point tail, so these two are reported. The clip
  // attack and the points mid and gun exist and stay silent.
  const skillEf = looks(
    cast('slam', onCaster('fx_swing', 'mid', 0, 300), onTargets('fx_hit', 0, 300, 'tail')),
    cast('attack', shot('fx_round', 'gun', 0, 20, ['fx_hit', 600])),
  );
  const tables: Record<string, Record<string, Record<string, unknown>>> = {
    cfg_mode: { 1: { url: 'guard.lh' } },
    cfg_hero: { 1: { model_id: 1, skill_initi: [101] } },
    cfg_skillV2: { 101: { skillEf, flash_effect: ['fx_hit', 'fx_hit', 'mid'] } },
    cfg_uecontrol: { 3001: { type: 3, interval: 400, src: 'gain' } },
  };
  // fx_hit needs 500 ms: too long for the 300 of the first cast, but within the 600 of the shot
  // and the 2000 of a flash. fx_swing fills its 300 ms exactly and passes.
  const lengths: Record<string, number> = { fx_swing: 300, fx_hit: 500, 'ue/gain': 900 };
  const found: string[] = [];
  checkSights(
    {
      rowsOf: (table) => tables[table] ?? {},
      modelOf: () => ({ clips: new Set(['attack']), nodes: new Set(['mid', 'gun', 'effecthit']) }),
      lengthOf: (effect) => lengths[effect],
    },
    {
      missing: (kind, name, where) => found.push(`${where}: ${kind} ${name}`),
      error: (where, what) => found.push(`${where}: ${what}`),
    },
  );
  expect(found).toEqual([
    'cfg_skillV2 101: clip slam of guard',
    'cfg_skillV2 101: point tail of guard',
    'cfg_skillV2 101: fx_hit takes 500 ms and has 300',
    'cfg_uecontrol 3001: ue/gain takes 900 ms and has 400',
  ]);
});
