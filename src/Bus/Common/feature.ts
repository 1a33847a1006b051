import type { Feature } from '#src/features';
import { BattleRightListRunTime } from './BattleRightListRunTime';
import { BBCodeComp } from './BBCodeComp';
import { ButtonScaleDown } from './ButtonScaleDown';
import { CheckBoxComp } from './CheckBoxComp';
import { ComboListRuntime } from './ComboListRunTime';
import { CtrlListComp } from './CtrlListComp';
import { CurrenCyListRunTime } from './CurrenCyListRunTime';
import { EComboxComp } from './EComboxComp';
import { EProgressBarRuntime } from './EProgressBarRuntime';
import { GetEquipPopWinComp } from './GetEquipPopWinComp';
import { NumInputComp } from './NumInputComp';
import { PopUpWindowComp } from './PopUpWindowComp';
import { ReverseListRunTime } from './ReverseListRuntime';
import { SwitchBtnComp } from './SwitchBtnComp';
import { TriggleBoxComp } from './TriggleBoxComp';
import { UID3ModelShowComp } from './UID3ModelShowComp';
import { VictoryPopWinComp } from './VictoryPopWinComp';

export default {
  scripts: {
    'Bus/Common/PopUpWindowComp': PopUpWindowComp,
    'Bus/Common/UID3ModelShowComp': UID3ModelShowComp,
    'Bus/Common/ButtonScaleDown': ButtonScaleDown,
    'Bus/Common/EComboxComp': EComboxComp,
    'Bus/Common/GetEquipPopWinComp': GetEquipPopWinComp,
    'Bus/Common/EProgressBarRuntime': EProgressBarRuntime,
    'Bus/Common/ComboListRunTime': ComboListRuntime,
    'Bus/Common/BattleRightListRunTime': BattleRightListRunTime,
    'Bus/Common/CurrenCyListRunTime': CurrenCyListRunTime,
    'Bus/Common/BBCodeComp': BBCodeComp,
    'Bus/Common/ReverseListRuntime': ReverseListRunTime,
    'Bus/Common/CheckBoxComp': CheckBoxComp,
    'Bus/Common/TriggleBoxComp': TriggleBoxComp,
    'Bus/Common/SwitchBtnComp': SwitchBtnComp,
    'Bus/Common/CtrlListComp': CtrlListComp,
    'Bus/Common/NumInputComp': NumInputComp,
    'Bus/Common/VictoryPopWinComp': VictoryPopWinComp,
  },
} satisfies Feature;
