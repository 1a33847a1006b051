import { OutpostLayout } from '#layouts/Scenes/Main/Outpost';
import { LayerType } from '#src/Const/LayerType';
import { StringGroup } from '#src/Const/StringGroup';
import { observer, render } from '#src/Torv/TorvCore/utils/TorvOb';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { ConversionType } from '#src/Torv/TorvEngine/EngineUI/ConversionType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { TopCoinType } from '../const/coins';
import { UIModelShowScene } from '../D3/UIModelShowScene';

/** Map of the outpost, whose music plays here. */
const mapId = 401001;

/** Degrees; his shield should not hide the hero. */
const heroTurn = 30;

/** Where the player stands after the login: who he is, how strong, and what he owns. */
@observer()
export class OutpostView extends UIPanel<OutpostLayout> {
  static readonly _name = 'OutpostView';
  static readonly layout = OutpostLayout;
  override layerType = LayerType.PageLayer;

  override onInit(): void {
    UIModelShowScene.ins.setTexture(this.ui.img_hero);
    UIModelShowScene.ins.initTouchRotate(this.ui.box_turn);
  }

  override onShow(): void {
    super.onShow();
    m.YMain.coinItemChange.add(this.showCoins, this);
    m.YMain.fightPowerChange.add(this.showPower, this);
    this.showCoins();
    this.showPower();
    this.ui.txt_server.text = m.YMain.curServer?.ser_name ?? '';
    AudioManager.ins.updateBGM(mapId);
    void this.showHero();
  }

  override onHide(): void {
    super.onHide();
    m.YMain.coinItemChange.remove(this.showCoins, this);
    m.YMain.fightPowerChange.remove(this.showPower, this);
    UIModelShowScene.ins.hide();
  }

  @render
  showName(): void {
    this.ui.txt_name.text = m.YMain.nickName;
  }

  /** The first of the squad, whom a finger turns. */
  private async showHero(): Promise<void> {
    const [hero] = m.YMain.heroes ?? [];
    const model = m.st.GetHeroModelRes(hero?.hero_id);
    if (!hero || !model) return;
    this.ui.txt_class.text = `${m.st.getProfessionName(hero.hero_id)} · ${hero.grade}${StringGroup.LEVEL}`;
    const preview = UIModelShowScene.ins;
    await preview.init();
    if (!this.isShow()) return;
    preview.show();
    preview.rotateEuler(heroTurn);
    await preview.showModels([model]);
  }

  private showPower(): void {
    this.ui.txt_power.text = `战力 ${(m.YMain.fightPower ?? 0).toLocaleString('en')}`;
  }

  private showCoins(): void {
    const coins = m.YMain.getCurrencyItemByTypes([TopCoinType.diamond, TopCoinType.gold_coin]);
    this.ui.list_coins.fill(
      coins.map((coin) => ({
        icon: coin?.icon,
        num: ConversionType.numTranfer(coin?.num ?? 0),
      })),
    );
  }
}
