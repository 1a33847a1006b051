import { expect, it, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../test/smallStore';
import { RoleModule } from './RoleModule';

it('the next hero is offered once, when the stages for him have just been won', async () => {
  let number = 0;
  const request = (_id: number, _payload: object, reply: (answer: { data: object }) => void): void =>
    reply({ data: { res: { result: 1 }, number, role_info: role.getAllRoleJobId() } });
  const st = smallStore({ cfg_roleunlock: { 1: { lvl_num: 0 }, 2: { lvl_num: 2 }, 3: { lvl_num: 8 } } });
  Object.assign(m, { st, netMgr: { request }, equip_m: { getEquipUIData() {} } });
  const role = new RoleModule();
  const offer = vi.spyOn(role, 'openRoleUnlockTip').mockReturnValue();
  const hero = (id: number) => vorlane_pt.Pt_HeroMsg.create({ id, hero_id: id, index_id: id, grade: 1 });
  role.rolesMapInit([hero(1)]);

  const offers: number[] = [];
  for (const won of [1, 2, 3, 8, 8]) {
    number = won;
    if (won === 8 && role.getRolesNum() === 1) role.addRole(hero(2));
    await role.offerNextRole();
    offers.push(offer.mock.calls.length);
  }
  expect(offers).toEqual([0, 1, 1, 2, 2]);
});
