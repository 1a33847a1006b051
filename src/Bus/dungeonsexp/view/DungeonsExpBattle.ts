import type { Point } from '#engine';
import { DungeonsExpBattleLayout } from '#layouts/Scenes/DungeonsExp/DungeonsExpBattle';
import { BOTTOM_Y } from '#src/Const/chatChannels';
import { ECopy } from '#src/Const/ECopy';
import { ON_ENEMY_DEAD } from '#src/Const/fightEvents';
import { Language } from '#src/Const/Language';
import { UE } from '#src/Const/UE';
import { format } from '#src/Torv/TorvCore/utils/format';
import { parseBBCode } from '#src/Torv/TorvEngine/EngineUI/richText/bbCode';
import { FloorFightView, swell } from '../../Common/fights/FloorFightView';
import { inspireText } from '../../Common/fights/inspireText';
import { flyStars, starFiles } from '../../Common/fights/stars';
import { flashRating, formatExp, inspireRow, setImgRating } from '../DungeonsExpConst';

/** Stars for each of the fallen, and how many of these have some. */
const [stars, seen] = [3, 8];
/** Leaves room for a number over the text. */
const gap = '&nbsp;'.repeat(10);

/** Over a night at the wall: the rating, what is missing to the next one, and what has fallen. */
export class DungeonsExpBattle extends FloorFightView<DungeonsExpBattleLayout> {
  static readonly _name = 'DungeonsExpBattle';
  static readonly layout = DungeonsExpBattleLayout;
  static readonly ress = starFiles;
  protected override readonly readyTime = 3;
  private rating = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_exit, btn_inspire, btn_chat } = this.ui;
    const leave = () => m.dungeons_exp_m.leave();
    btn_exit.on('click', () => this.askToLeave('现在离开？已经击杀的照样算经验。', leave), this);
    btn_inspire.on('click', () => void this.showInspire(), this);
    btn_chat.on('click', () => void m.main_m.openChatView(BOTTOM_Y), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.rating = 0;
    m.gEventMgr.on(ON_ENEMY_DEAD, this.onEnemyDead, this);
    this.showInspires();
    this.draw();
  }

  override afterHide(): void {
    super.afterHide();
    this.stop();
  }

  /** The night is over: nothing counts any more. */
  stop(): void {
    this.stopClock();
    m.gEventMgr.off(ON_ENEMY_DEAD, this.onEnemyDead, this);
  }

  showInspires(): void {
    const { diamond_inspire, gold_inspire } = m.dungeons_exp_m;
    const text = inspireText(inspireRow, diamond_inspire + gold_inspire);
    this.ui.inspire.visible = text !== '';
    this.setBtnTxt(this.ui.inspire, text);
  }

  private draw(): void {
    const { ui } = this;
    const { night } = m.dungeons_exp_m;
    if (!night) return;
    const { rating, next, kills } = night;
    const allExp = rating > 0 ? Language.DUN_EXP_ALLEXP : Language.DUN_EXP_GETEXP;
    ui._allExp.text = format(m.st.getLanguage(allExp), formatExp(night.total_exp));
    ui._kill.text = format(m.st.getLanguage(Language.DUN_EXP_KILLNUM), kills);
    ui._cycle.text = format(m.st.getLanguage(Language.DUN_EXP_WAVE), 1);
    setImgRating(ui._val, rating);
    if (rating > this.rating) flashRating(ui._val, ui._bgEff);
    this.rating = rating;
    ui._expNum.visible = next !== undefined;
    ui.next_bar.value = next ? kills / (kills + next.missing) : 1;
    ui._des.markup = parseBBCode(
      next
        ? format(m.st.getLanguage(Language.DUN_EXP_TOPRECORD), next.missing, gap)
        : m.st.getLanguage(Language.DUN_EXP_OVERKILL),
    );
    if (next) ui._expNum.text = formatExp(next.experience);
  }

  private onEnemyDead({ mIds = [], mPos = [] }: GlobalEvents[typeof ON_ENEMY_DEAD]): void {
    const { night } = m.dungeons_exp_m;
    for (const id of mIds) {
      const monster = m.st.getMoster(id);
      if (monster) night?.addExp(monster.monsterexp ?? 0, m.equip_m.killMonsterExpPer);
    }
    void this.collect(mPos.slice(0, seen));
    this.draw();
  }

  private async collect(from: readonly Point[]): Promise<void> {
    const { expEndPoint, _allExp } = this.ui;
    if (!(await flyStars(from, expEndPoint.toStage(0, 0), stars)) || !this.isShow()) return;
    m.ueMgr.show(UE.UE_BOMB_GREEN, expEndPoint);
    void swell(_allExp, 300);
  }

  private async showInspire(): Promise<void> {
    const { diamond_inspire, gold_inspire, night } = m.dungeons_exp_m;
    await m.bossCommon_m.showInspire(diamond_inspire, ECopy.DungeonsExp, gold_inspire, night?.several);
  }
}
