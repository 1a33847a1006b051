import type { Feature } from '#src/features';
import { BBCodeComp } from './BBCodeComp';
import { ComboListRuntime } from './ComboListRunTime';
import { CurrenCyListRunTime } from './CurrenCyListRunTime';
import { EProgressBarRuntime } from './EProgressBarRuntime';
import { GetEquipPopWinComp } from './GetEquipPopWinComp';
import { PopUpWindowComp } from './PopUpWindowComp';
import { ReverseListRunTime } from './ReverseListRuntime';

export default {
  scripts: {
    'Bus/Common/PopUpWindowComp': PopUpWindowComp,
    'Bus/Common/GetEquipPopWinComp': GetEquipPopWinComp,
    'Bus/Common/BBCodeComp': BBCodeComp,
    'Bus/Common/CurrenCyListRunTime': CurrenCyListRunTime,
    'Bus/Common/ComboListRunTime': ComboListRuntime,
    'Bus/Common/ReverseListRuntime': ReverseListRunTime,
    'Bus/Common/EProgressBarRuntime': EProgressBarRuntime,
  },
} satisfies Feature;
