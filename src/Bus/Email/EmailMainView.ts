import { EmialMainViewLayout } from '#layouts/Scenes/Email/EmialMainView';
import type { vorlane_pt } from '#messages';
import { ResConfig } from '#src/Config/ResConfig';
import { General } from '#src/Const/General';
import { LayerType } from '#src/Const/LayerType';
import { Tools } from '#src/core/utils/Tools';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { LiveView } from '../Common/pages/LiveView';
import { Afterglow } from '../Common/touch/Afterglow';
import { paidTap } from '../Common/touch/busy';
import { drawLetter } from './drawLetter';
import { EmailAction, EmailStatus, GiftsStatus } from './EmailConst';
import { titleOf } from './mailTexts';

type Mail = vorlane_pt.Pt_mail_basic_info;

const heads = {
  [EmailStatus.Read]: 'uiRes/Email/img_mail_a.png',
  [EmailStatus.UnRead]: 'uiRes/Email/img_icon_53.png',
};

/** Days for which the page promises to keep a letter with something in it; it stays longer. */
const keptDays = 7;

/** The letters, and the one that lies open. */
export class EmailMainView extends LiveView<EmialMainViewLayout> {
  static readonly _name = 'EmailMainView';
  static readonly layout = EmialMainViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.email, ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.email.model.mails.changed];
  /** Id of the chosen letter, which opens as soon as it is here; 0 before there is one. */
  private chosen = 0;
  /** What the box had told before the page opened: the first letter may be another one by now. */
  private before: object | undefined;
  /** The one that lies open. */
  private letter: vorlane_pt.Sc_10260002 | undefined;
  private readonly reading = new Latest();
  /** Of a letter that can be thrown away now, where its goods were taken. */
  private readonly emptied = new Afterglow(paidTap);

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_mail, btn_take, btn_delete, btn_takeAll, btn_deleteAll } = this.ui;
    const { model } = m.email;
    list_mail.pointerHandler = ({ kind }, index) => {
      const mail = model.list[index];
      if (kind === 'click' && mail) void this.selectMailItem(mail.id);
    };
    btn_take.on('click', () => this.act((id) => this.take(id)), this);
    btn_delete.on('click', this.throwAway, this);
    btn_takeAll.on(
      'click',
      () => void this.press(btn_takeAll, () => model.requestActionAllEmail(EmailAction.AcquireAll)),
      this,
    );
    btn_deleteAll.on('click', this.clickDelete, this);
  }

  override afterShow(): void {
    this.chosen = 0;
    this.before = m.email.model.mails.value;
    this.letter = undefined;
    super.afterShow();
    m.email.onNewEmailRemind();
  }

  protected override load() {
    return m.email.model.mails.load();
  }

  protected override draw(): void {
    const { ui } = this;
    const { mails, list } = m.email.model;
    const [first] = list;
    const isChosen = list.some(({ id }) => id === this.chosen);
    if (first && mails.value !== this.before && !isChosen) void this.selectMailItem(first.id);
    ui.box_none.visible = mails.value !== undefined && !first;
    ui.box_letter.visible = ui.list_mail.visible = first !== undefined;
    ui.box_foot.grey = !first;
    ui.btn_takeAll.disabled = ui.btn_deleteAll.disabled = !first;
    ui.txt_count.text = `邮件数量:${mails.value?.total_count ?? 0}/${m.st.generalCfg(General.letters) ?? 0}`;
    ui.txt_keep.text = `未领取的邮件会为您保留${keptDays}天，请注意查收`;
    ui.list_mail.fill(list.map((mail) => this.recordOf(mail)));
    const { letter, open } = this;
    ui.box_open.visible = open !== undefined;
    if (letter && open) drawLetter(ui, letter, open.type);
  }

  /** Asks for a letter. The one before lies open until it comes, and stays when it doesn't. */
  private async selectMailItem(id: number): Promise<void> {
    this.chosen = id;
    this.redraw();
    const matters = this.reading.begin();
    const answer = await m.email.model.requestReadMailMessage(id);
    if (!matters()) return;
    if (answer.ok) this.letter = answer.data;
    else {
      this.chosen = this.open?.id ?? id;
      this.refused(answer);
    }
    this.redraw();
  }

  /** Does something with the open letter, unless another one is on its way: whoever has chosen that means it. */
  private act(task: (mail_id: number) => Promise<Answer<unknown>>, rest?: number): void {
    const { letter } = this;
    if (letter?.mail_id === this.chosen) void this.press(this.ui.box_act, () => task(letter.mail_id), rest);
  }

  private async take(mail_id: number): Promise<Answer<unknown>> {
    const answer = await m.email.model.requestGetEmailExtraGoods(mail_id);
    if (answer.ok) this.emptied.begin();
    return answer;
  }

  private throwAway(): void {
    if (!this.emptied.swallows()) this.act((id) => m.email.model.requestDeleteSingleEmail(id), paidTap);
  }

  private recordOf(mail: Mail) {
    const isChosen = mail.id === this.chosen;
    const isNew = mail.status === EmailStatus.UnRead;
    return {
      icon: heads[isNew && !isChosen ? EmailStatus.UnRead : EmailStatus.Read],
      dot: isNew,
      fresh: isNew && !isChosen,
      title: titleOf(mail),
      time: Tools.formatTimeStampToDate(mail.send_time),
      gifts: mail.type === GiftsStatus.Exist,
      taken: mail.type === GiftsStatus.Owner,
      selectImg: isChosen,
    };
  }

  /** How the box tells of the open letter, as long as it holds it. */
  private get open(): Mail | undefined {
    return m.email.model.list.find(({ id }) => id === this.letter?.mail_id);
  }

  private clickDelete(): void {
    const { btn_deleteAll } = this.ui;
    const { model } = m.email;
    void m.common_tips.showTipsDialog({
      title: '提 示',
      content: '未读邮件和未领取邮件皆不会被删除，您要一键删除其余邮件吗？',
      sureBtn: {
        btnName: '确定',
        cb: () => void this.press(btn_deleteAll, () => model.requestActionAllEmail(EmailAction.DeleteAll)),
      },
      cancelBtn: {},
    });
  }
}
