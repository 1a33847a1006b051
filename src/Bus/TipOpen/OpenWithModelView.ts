import { OpenWithModelViewLayout } from '#layouts/Scenes/TipOpen/OpenWithModelView';
import { Language } from '#src/Const/Language';
import { UE } from '#src/Const/UE';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import type { IT_functionopen } from '#tables';
import { UID3ModelShowComp } from '../Common/UID3ModelShowComp';
import { OpenNotice } from './OpenNotice';

/** Seconds until it closes by itself. */
const patience = 10;

/** A card with the model of what the function is about. */
export class OpenWithModelView extends OpenNotice<OpenWithModelViewLayout> {
  static readonly _name = 'OpenWithModelView';
  static readonly layout = OpenWithModelViewLayout;
  /** The stage of the models. */
  static readonly ress = ['d3Res/d3Scenes/character_gene.ls'];
  private model: string | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.btn_get.on('click', this.close, this);
  }

  override afterShow(): void {
    super.afterShow();
    const { label_get, label_time, item } = this.ui;
    label_get.text = m.st.getLanguage(Language.COM_CONFIRM);
    DateUtil.countdown(this, patience, (left) => {
      label_time.text = `(${left}s)`;
      if (left === 0) this.close();
    });
    this.preview?.show();
    if (this.model) this.preview?.showModel(this.model);
    else ELog.w('导入Url为空', this.model);
    m.ueMgr.show(UE.UE_ANI_FORGE, item);
  }

  protected override fill({ name, open_des = '', open_model }: IT_functionopen): void {
    this.ui.open_name.text = name;
    this.ui.open_des.text = open_des;
    this.model = open_model;
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.item.getScript(UID3ModelShowComp);
  }
}
