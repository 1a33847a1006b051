import type { Feature } from '#src/features';
import { RoleModule } from './RoleModule';

export default {
  modules: [RoleModule],
  beforeLogin: {
    'role_m.onReciveRoleAttrChange': () => m.role_m.onReciveRoleAttrChange(),
    'role_m.initModule': () => m.role_m.initModule(),
    'role_m.onRoleUpGrade': () => m.role_m.onRoleUpGrade.add(() => m.YMain.allFuncIsOpenInit()),
    'role_m.onRoleAdd': () => m.role_m.onRoleAdd.add(() => m.YMain.allFuncIsOpenInit()),
  },
} satisfies Feature;
