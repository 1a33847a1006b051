import type { Feature } from '#src/features';
import { BBCodeComp } from './BBCodeComp';
import { CurrenCyListRunTime } from './CurrenCyListRunTime';
import { GetEquipPopWinComp } from './GetEquipPopWinComp';
import { PopUpWindowComp } from './PopUpWindowComp';

export default {
  scripts: {
    'Bus/Common/PopUpWindowComp': PopUpWindowComp,
    'Bus/Common/GetEquipPopWinComp': GetEquipPopWinComp,
    'Bus/Common/BBCodeComp': BBCodeComp,
    'Bus/Common/CurrenCyListRunTime': CurrenCyListRunTime,
  },
} satisfies Feature;
