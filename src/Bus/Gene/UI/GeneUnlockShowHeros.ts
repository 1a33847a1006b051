import { backOut, type Node, realClock, set, tween } from '#engine';
import { GeneUnlockShowHeroLayout } from '#layouts/Scenes/Gene/GeneUnlockShowHero';
import { LayerType } from '#src/Const/LayerType';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { doubleTap } from '../../Common/touch/busy';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';
import type { AnimModelCtrl } from '../../D3/AnimModelCtrl';
import { AnimType } from '../../D3/modelNames';

const fadeTime = 1000;
const slideTime = 500;
/** Time in ms after which the show goes on without what it still waits for. */
const patience = 6000;

/** A hero steps out of the dark with his new glow; then title and button come in, whatever was missing. */
export class GeneUnlockShowHeros extends UIPanel<GeneUnlockShowHeroLayout> {
  static readonly _name = 'GeneUnlockShowUIView';
  static readonly layout = GeneUnlockShowHeroLayout;
  /** The stage of the models. */
  static readonly ress = ['d3Res/d3Scenes/character_gene.ls'];
  override layerType = LayerType.PopUpUILayer;
  private readonly latest = new Latest();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.btn_close.on('click', this.leave, this);
  }

  override onUpdateUI({ hid }: { readonly hid: number }): void {
    void this.present(hid);
  }

  override afterHide(): void {
    this.latest.end();
    super.afterHide();
  }

  /** Fades before the heads below its button can be touched. */
  private leave(): void {
    const { ui } = this;
    if (ui.alpha === 1)
      tween.to(ui, { alpha: 0 }, doubleTap, { clock: realClock, onEnd: () => this.onHide() });
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.box_show.getScript(UID3ModelShowComp);
  }

  private async present(hid: number): Promise<void> {
    const matters = this.latest.begin();
    const { black, mtitle, btn_close, img_model } = this.ui;
    this.ui.alpha = 1;
    // the light ends with the screen, however long that is
    const side = Math.max(img_model.height, this.ui.height);
    set(img_model, { width: side, height: side });
    const look = m.st.table.cfg_geneinjection.rows.get(m.gene_m.getRoleGeneUnlockID(hid) ?? '');
    const [first = AnimType.idle, second = AnimType.idle] = look?.unlock_ac?.split(',') ?? [];
    mtitle.visible = btn_close.visible = false;
    black.alpha = 0;
    const [models = []] = await Promise.all([
      this.loadModels(hid, look?.prefab),
      tween.to(black, { alpha: 1 }, fadeTime).ended,
    ]);
    if (!matters()) return;
    await soon((done) => this.preview?.showBgEffect(hid, done));
    if (!matters()) return;
    for (const model of models) {
      model.active = true;
      model.playAnim(first, () => model.playAnim(second));
    }
    const { camera } = look ?? {};
    if (camera) await soon((done) => this.preview?.playCameraAnimation(camera, done));
    if (!matters()) return;
    slideIn(mtitle, -mtitle.height);
    slideIn(btn_close, this.ui.height + btn_close.height);
  }

  /** They wait unseen for their entrance; whoever comes too late for it just stands there. */
  private async loadModels(
    hid: number,
    names?: readonly string[],
  ): Promise<readonly AnimModelCtrl[] | undefined> {
    const own = m.st.GetHeroModelRes(m.role_m.getRoleIdByHid(hid));
    const urls = names?.map((name) => m.yd3Mgr.getModelUrl(name)) ?? (own ? [own] : []);
    let isLate = false;
    this.preview?.show();
    const models = await soon<readonly AnimModelCtrl[]>((done) =>
      this.preview?.showModel(urls, [], (models) => {
        for (const model of models) model.active = isLate;
        this.preview?.showGeneEffect(hid, true);
        done(models);
      }),
    );
    isLate = true;
    return models;
  }
}

/** Completes with what `start` hands on, or with nothing when that takes too long. */
function soon<T = void>(start: (done: (value: T) => void) => void): Promise<T | undefined> {
  return gPromise<T | undefined>((done) => {
    realClock.once(patience, done, () => done(undefined));
    start(done);
  });
}

function slideIn(node: Node, from: number): void {
  const { y } = node;
  set(node, { y: from, visible: true });
  tween.to(node, { y }, slideTime, { ease: backOut });
}
