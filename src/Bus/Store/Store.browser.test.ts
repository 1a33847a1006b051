import { beforeEach, expect, it, vi } from 'vitest';
import { loader } from '#engine';
import { ResConfig } from '../../Config/ResConfig';
import { CalMapTrans } from '../../Its/CalMapTrans';
import { TorvApp } from '../../Torv/TorvCore/TorvApp';
import { LResMgr } from '../../Torv/TorvEngine/ResMgr/LResMgr';
import { withLookups } from './Lookups';
import { Store } from './Store';

const path = ResConfig.table.item_json;

beforeEach(() => {
  vi.spyOn(ELog, 'i').mockImplementation(() => {});
  m.resMgr = new LResMgr(new TorvApp());
  loader.drop(path);
});

it('takes all tables over from the data file and releases it', async () => {
  await loader.load([path]);
  const st = new Store();
  expect([st.shaderDefine, Object.keys(st.table)]).toEqual([undefined, []]);
  st.parse();
  expect(Object.keys(st.table).sort()).toEqual(Object.keys(CalMapTrans).sort());
  expect(st.shaderDefine).toEqual({});
  expect(loader.get(path)).toBeNull();
  expect(withLookups(st).getProfessionName(1)).not.toBe('');
});

it('fails when the data file has not been loaded', () => {
  expect(() => new Store().parse()).toThrow(path);
});
