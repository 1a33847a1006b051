import { set } from '#engine';
import { LearnDlgLayout } from '#layouts/Scenes/Nature/learnDlg';
import { Colors } from '#src/Const/Colors';
import { gemFrame, talentLevels } from '#src/Const/talents';
import { inPanel } from '../../Common/growth/inPanel';
import { showGains } from '../../Common/growth/showGains';
import { PopupView } from '../../Common/pages/PopupView';
import { TalentAct } from '../NatureModel';
import { GemDialog } from './GemDialog';
import { talentRecord } from './TalentTree';

/** What the chosen talent gives now, at the next level and at the highest one; here it is learned. */
export class LearnDialog extends PopupView<LearnDlgLayout> {
  static readonly _name = 'learnDlg';
  static readonly layout = LearnDlgLayout;
  protected override readonly follows = [m.nature_m.model.talents.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btnLearn, btnXQ } = this.ui;
    const learn = () => m.nature_m.model.learnNature(TalentAct.learn);
    btnLearn.on('click', () => void this.climb(btnLearn, learn), this);
    btnXQ.on('click', this.showGems, this);
  }

  protected override draw(): void {
    const { selectId, selectData, selectHero, heroTalents } = m.nature_m.model;
    const talent = m.st.getAllNatures().get(String(selectId));
    if (!talent) return;
    const { ui } = this;
    const level = selectData?.talent_lv ?? 0;
    const isFull = level >= talentLevels;
    this.popup?.updateTitle(talent.talent_name);
    ui.talent.data = talentRecord({ talent, level });
    ui._desc.text = talent.talent_detail;
    const need = isFull ? { text: '已满级', color: Colors.GRAY } : needOf(selectId, level + 1);
    set(ui.locktxt, need);
    const [gives, gains] = [attributesAt(selectId, level), attributesAt(selectId, level + 1)];
    showGains(ui.prop1, gives, isFull ? undefined : gains);
    ui.in_panel.text = inPanel(selectHero, gives, isFull ? undefined : gains);
    showGains(ui.prop2, attributesAt(selectId, talentLevels));
    const points = heroTalents?.talent_point ?? 0;
    ui.points.text = `可用天赋点： ${points}`;
    set(ui.btnLearn, { visible: !isFull, grey: points === 0 || need.color === Colors.RED });
    ui.btnXQ.visible = talent.frame === gemFrame && level > 0;
    ui.stone.visible = talent.frame === gemFrame;
    const gem = selectData?.gemstone_id ?? 0;
    ui.gem_name.text = gem ? m.st.GetItemName(gem) : '未镶嵌晶片';
    showGains(ui.gem_gains, m.st.getTalentStones().get(String(gem))?.attributes ?? []);
  }

  private showGems(): void {
    this.onHide();
    void m.uiMgr.showUI(GemDialog);
  }
}

/** What has to be learned before a level, in red while it isn't. */
function needOf(talent: number, level: number): { text: string; color: string } {
  const [id, needed = 0] = gradeOf(talent, level)?.front_talent ?? [];
  const before = m.nature_m.model.nodes.find((node) => node.id === id);
  if (!before) return { text: '当前可升级状态', color: Colors.GRAY };
  const text = `${before.talent.talent_name}到达${needed}级开启`;
  return { text, color: before.level < needed ? Colors.RED : Colors.GRAY };
}

const gradeOf = (talent: number, level: number) => m.st.getTalentLvs().get(String(talent * 100 + level));
const attributesAt = (talent: number, level: number) => gradeOf(talent, level)?.attributes ?? [];
