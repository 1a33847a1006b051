import { EmialMainViewLayout } from '#layouts/Scenes/Email/EmialMainView';
import type { vorlane_pt } from '#messages';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { Tools } from '#src/core/utils/Tools';
import type { Goods } from '#src/Its/Goods';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { LiveView } from '../Common/LiveView';
import { showRewards } from '../Common/showRewards';
import { EmailAction, EmailStatus, GiftsStatus } from './EmailConst';
import { contentOf, titleOf } from './mailTexts';

type Mail = vorlane_pt.Pt_mail_basic_info;

const heads = {
  [EmailStatus.Read]: 'uiRes/Email/img_mail_a.png',
  [EmailStatus.UnRead]: 'uiRes/Email/img_icon_53.png',
};

/** Row of `cfg_general` that tells how many letters the box holds. */
const boxRoom = 8;
/** Days for which a letter with something in it is kept. */
const keptDays = 7;

/** The letters, and the one that lies open. */
export class EmailMainView extends LiveView<EmialMainViewLayout> {
  static readonly _name = 'EmailMainView';
  static readonly layout = EmialMainViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.email, ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.email.model.mails.changed];
  /** The chosen letter; 0 before there is one. */
  private mCurReadMailId = 0;
  /** What it says, once it is here. */
  private letter: vorlane_pt.Sc_10260002 | undefined;
  private readonly reading = new Latest();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_mail, list_gifts, btn_take, btn_delete, btn_takeAll, btn_deleteAll } = this.ui;
    const { model } = m.email;
    list_mail.pointerHandler = ({ kind }, index) => {
      const mail = model.sorted[index];
      if (kind === 'click' && mail) void this.selectMailItem(mail.id);
    };
    list_gifts.renderHandler = (cell) => {
      cell.getChildByName('has').visible = this.chosen?.type === GiftsStatus.Owner;
    };
    const current = (): number => this.mCurReadMailId;
    btn_take.on(
      'click',
      () => void this.press(btn_take, () => model.requestGetEmailExtraGoods(current())),
      this,
    );
    btn_delete.on(
      'click',
      () => void this.press(btn_delete, () => model.requestDeleteSingleEmail(current())),
      this,
    );
    btn_takeAll.on(
      'click',
      () => void this.press(btn_takeAll, () => model.requestActionAllEmail(EmailAction.AcquireAll)),
      this,
    );
    btn_deleteAll.on('click', this.clickDelete, this);
  }

  override afterShow(): void {
    this.mCurReadMailId = 0;
    super.afterShow();
    m.email.onNewEmailRemind();
  }

  protected override load() {
    return m.email.model.mails.load();
  }

  protected override draw(): void {
    const { ui } = this;
    const { model } = m.email;
    const mails = model.sorted;
    const [first] = mails;
    if (first && !this.chosen) void this.selectMailItem(first.id);
    ui.box_none.visible = model.mails.value !== undefined && !first;
    ui.box_letter.visible = ui.list_mail.visible = first !== undefined;
    ui.box_foot.grey = !first;
    ui.btn_takeAll.disabled = ui.btn_deleteAll.disabled = !first;
    ui.txt_count.text = `邮件数量:${model.mails.value?.total_count ?? 0}/${m.st.generalCfg(boxRoom) ?? 0}`;
    ui.txt_keep.text = `未领取的邮件会为您保留${keptDays}天，请注意查收`;
    ui.list_mail.fill(mails.map((mail) => this.recordOf(mail)));
    this.drawLetter();
  }

  private get chosen(): Mail | undefined {
    return m.email.model.sorted.find(({ id }) => id === this.mCurReadMailId);
  }

  /** Opens a letter. */
  private async selectMailItem(id: number): Promise<void> {
    if (id === this.mCurReadMailId) return;
    this.mCurReadMailId = id;
    this.letter = undefined;
    this.redraw();
    const matters = this.reading.begin();
    const answer = await m.email.model.requestReadMailMessage(id);
    if (!matters()) return;
    if (answer.ok) this.letter = answer.data;
    else explain(answer);
    this.redraw();
  }

  private recordOf(mail: Mail) {
    const isChosen = mail.id === this.mCurReadMailId;
    const isNew = mail.status === EmailStatus.UnRead;
    return {
      icon: heads[isNew && !isChosen ? EmailStatus.UnRead : EmailStatus.Read],
      dot: isNew,
      title: titleOf(mail),
      time: Tools.formatTimeStampToDate(mail.send_time),
      gifts: mail.type === GiftsStatus.Exist,
      taken: mail.type === GiftsStatus.Owner,
      selectImg: isChosen,
    };
  }

  private drawLetter(): void {
    const { ui, chosen, letter } = this;
    const from = (letter && m.st.getEmailData(letter.config_id)?.fromname) ?? letter?.send_name;
    ui.txt_title.text = chosen ? titleOf(chosen) : '';
    ui.txt_from.text = from ? `发送人: ${from}` : '';
    ui.txt_content.markup = letter ? contentOf(letter) : '';
    ui.box_gifts.visible = letter !== undefined && chosen?.type !== GiftsStatus.Null;
    ui.btn_take.visible = chosen?.type === GiftsStatus.Exist;
    ui.btn_delete.visible = !ui.btn_take.visible;
    if (letter) showRewards(ui.list_gifts, giftsIn(letter));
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

const giftsIn = ({ asset, goods, stone_list, gene, exp }: vorlane_pt.Sc_10260002): Goods => ({
  items: [
    ...asset.map(({ asset_type, asset_num }) => [asset_type, asset_num] as const),
    ...[...goods, ...stone_list].map(({ base_id, num }) => [base_id, num] as const),
  ],
  genes: gene.map(({ base_id, star_rank, strg_rank }) => [base_id, star_rank, strg_rank, 1]),
  experience: exp,
});

declare global {
  interface Views {
    EmailMainView: EmailMainView;
  }
}
