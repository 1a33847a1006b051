import { RoleUnlockTipLayout } from '#layouts/Scenes/login/RoleUnlockTip';
import type { vorlane_pt } from '#messages';
import { ColorGroup } from '#src/Const/Colors';
import { LayerType } from '#src/Const/LayerType';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import { beSeen } from '../../Common/touch/outlastTap';

const places = 5;
const frames = {
  next: 'uiRes/login/img_unlock_outline_01.png',
  later: 'uiRes/login/img_unlock_outline_02.png',
};
const defaultPicture = 'N_Tanke_01.png';

/** Picture of the number of each place of the squad. */
const RoleUnLockIndexNum: Readonly<Record<number, string>> = {
  1: 'uiRes/login/fclip_unlock_02.png',
  2: 'uiRes/login/fclip_unlock_03.png',
  3: 'uiRes/login/fclip_unlock_04.png',
  4: 'uiRes/login/fclip_unlock_05.png',
  5: 'uiRes/login/fclip_unlock_06.png',
};

const green = (text: string | number): string => RichTxt.HtmlDivFont(text, ColorGroup.COLOR_GREEN, false, 24);

/** How many stages are left until the next hero joins; then it leads to him. */
export class RoleUnlockTip extends UIPanel<RoleUnlockTipLayout> {
  static readonly _name = 'RoleUnlockTip';
  static readonly layout = RoleUnlockTipLayout;
  override layerType = LayerType.TopUILayer;
  private isReachNeedNum = false;

  override afterInit(): void {
    const { btn_close, btn_go, html_contition } = this.ui;
    btn_close.on('click', this.close, this);
    btn_go.on('click', this.onClickGo, this);
    RichTxt.setStyle(html_contition, { fontSize: 24, color: ColorGroup.COLOR_WHITE, wordWrap: true });
  }

  override afterShow(): void {
    super.afterShow();
    beSeen();
    popIn(this.ui.main_box);
    void this.load();
  }

  override onClickMask(): void {
    this.close();
  }

  private async load(): Promise<void> {
    const unlock = await m.role_m.requestRoleUnlock();
    if (unlock) this.initData(unlock);
  }

  private initData({ number, role_info }: vorlane_pt.Sc_10430001): void {
    const next = role_info.length + 1;
    const need = m.st.getRoleUnlockItem(next)?.lvl_num;
    if (need === undefined) {
      this.close();
      return;
    }
    this.isReachNeedNum = m.role_m.canCreateNextRole;
    const { list_job, html_contition, img_lockNum, pro_cur, pro_vaule, btn_go, img_dot } = this.ui;
    list_job.fill(
      Array.from({ length: places }, (_, i) => placeOf(i, role_info[i]?.roel_id, role_info.length)),
    );
    html_contition.markup = `战役累计占领${green(`${need}块`)}领地，解锁${green(`第${next}个角色`)}`;
    img_lockNum.skin = RoleUnLockIndexNum[next] ?? '';
    pro_vaule.text = `${number}/${need}`;
    pro_cur.value = this.isReachNeedNum ? 1 : number / need;
    img_dot.visible = this.isReachNeedNum;
    btn_go.label = this.isReachNeedNum ? '创建角色' : '前往挑战';
  }

  private onClickGo(): void {
    if (this.isReachNeedNum) {
      void m.role_m.createNextRole();
      return;
    }
    m.battle_m.goMatchDetailsUI();
    this.close();
  }

  private close(): void {
    m.uiMgr.hideUI(RoleUnlockTip);
  }
}

function placeOf(index: number, classId: number | undefined, heroes: number) {
  const model = classId && m.st.GetHeroData(classId)?.model_id;
  const picture = model && (m.st.GetHeroResData(model)?.body_icon ?? defaultPicture);
  return {
    bg_0: index % 2 === 0,
    bg_1: index % 2 === 1,
    lock: classId ? '' : index === heroes ? frames.next : frames.later,
    icon: picture ? `uiRes/login/${picture}` : '',
  };
}
