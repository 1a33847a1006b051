import { beforeEach, expect, it, vi } from 'vitest';
import { loader } from '#engine';
import { ResConfig } from '../../Config/ResConfig';
import { Store } from './Store';

beforeEach(() => {
  loader.drop(ResConfig.table.item_json);
});

it('takes all 136 tables over from the data file and releases it', async () => {
  await loader.load([ResConfig.table.item_json]);
  const st = new Store();
  expect([st.shaderDefine, Object.keys(st.table)]).toEqual([undefined, []]);
  st.parse();
  expect(Object.keys(st.table)).toHaveLength(136);
  expect(st.shaderDefine).toEqual({});
  expect(loader.get(ResConfig.table.item_json)).toBeNull();
  expect(st.getProfessionName(1)).not.toBe('');
});

it('fails when the data file has not been loaded', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => new Store().parse()).toThrow(ResConfig.table.item_json);
});
