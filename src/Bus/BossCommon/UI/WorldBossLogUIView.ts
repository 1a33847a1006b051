import { WorldBossLogViewLayout } from '#layouts/Scenes/BossCommon/WorldBossLogView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** So many owners are told. */
const most = 5;

interface Owner {
  readonly nickname: string;
  /** In seconds since 1970. */
  readonly get_time: number;
}

/** Who has owned a boss lately, and when; the latest first. */
export class WorldBossLogUIView extends UIPanel<WorldBossLogViewLayout> {
  static readonly _name = 'WorldBossLogUIView';
  static readonly layout = WorldBossLogViewLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (const node of [this.ui.btnClose, this.ui.black]) node.on('click', this.onHide, this);
  }

  override onUpdateUI(owners: readonly Owner[]): void {
    const latest = [...owners].sort((one, other) => other.get_time - one.get_time).slice(0, most);
    this.ui.nobody.visible = latest.length === 0;
    this.ui.ownerLog.fill(
      latest.map(({ nickname, get_time }, index) => ({
        bg: index % 2 === 0,
        name: nickname,
        time: new Date(get_time * 1000).toLocaleTimeString('zh', { hour12: false }),
      })),
    );
  }
}
