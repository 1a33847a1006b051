import type { WorldBossBattleLayout } from '#layouts/Scenes/BossCopy/WorldBossBattle';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { PushedPlayer } from '../../Battle/BossFight/players';
import type { SideButton } from '../../Common/BattleRightListRunTime';
import { LiveView } from '../../Common/pages/LiveView';
import { busy } from '../../Common/touch/busy';
import type { BossStay } from './BossStay';
import { barWidth } from './barWidth';
import { chat } from './sideButtons';

/** Full widths of the life bars of owner and rivals. */
const [ownerBar, rivalBar] = [150, 122];

/** Signs beside a rival: one may attack him, or a duel with him goes on. */
const [free, inDuel] = ['uiRes/worldBoss/icon_snatch.png', 'uiRes/common2/icon_attribute_attack.png'];

const noHead = 'uiRes/headicon/head_icon.png';

/** Over the fight for a boss: whose it is, who else wants it, and the button that takes it. */
export abstract class BossField extends LiveView<WorldBossBattleLayout> {
  static readonly ress = [ResConfig.engineUIRes.atlas.headicon];
  override layerType = LayerType.PageLayer;
  protected abstract readonly stay: BossStay;
  /** Below the one that sells inspires. */
  protected readonly buttons: readonly SideButton[] = [chat];

  /** Opens what sells inspires. */
  protected abstract inspire(): unknown;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { goBack, robBtn, rivalList, rightList } = this.ui;
    goBack.on('click', () => void busy(goBack, () => this.stay.leaveFight()), this);
    robBtn.on('click', () => void busy(robBtn, () => this.attackOwner()), this);
    rivalList.pointerHandler = ({ kind, target }, index) => {
      const rival = this.rivals[index];
      if (kind !== 'click' || !rival) return;
      if (target.name === 'skin') tell('查看玩家信息');
      else if (!this.stay.contest.ifAttackerOrAttackee(rival.play_id)) {
        void this.stay.attack(rival.play_id, rival.nickname);
      }
    };
    const hearten = {
      icon: 'uiRes/headicon/icon_hearten.png',
      title: '鼓 舞',
      cb: () => void this.inspire(),
    };
    rightList.setBtnList([hearten, ...this.buttons]);
  }

  protected override draw(): void {
    const { ui } = this;
    const { contest } = this.stay;
    this.drawOwner(contest.owner);
    const rival = [contest.attacker, contest.attackee].flatMap(
      (id) =>
        (id !== null && (contest.getPly(id) ?? contest.getPly(id, contest.owner?.play_id === id))) || [],
    )[0];
    ui.duel_tip.visible = rival !== undefined;
    ui.duel_text.text = rival ? `正与${rival.nickname}交手` : '';
    ui.rivalList.fill(
      this.rivals.map(({ play_id, nickname, role_now_hp, role_init_hp }) => ({
        skin: this.headOf(play_id, false),
        name: nickname,
        cur_hp: { width: barWidth(role_now_hp, role_init_hp, rivalBar) },
        attack: contest.ifAttackerOrAttackee(play_id) ? inDuel : free,
      })),
    );
  }

  private get rivals(): PushedPlayer[] {
    const { plyId } = m.YMain;
    return [...this.stay.contest.rivals.values()].filter(({ play_id }) => play_id !== plyId);
  }

  private drawOwner(owner: PushedPlayer | null): void {
    const { ui } = this;
    const { contest } = this.stay;
    ui.owner_info.visible = owner !== null;
    if (!owner) return;
    ui.isSelf.visible = contest.isMine;
    ui.robBtn.visible = !contest.isMine;
    ui.headicon.skin = this.headOf(owner.play_id, true);
    ui.ownerName.text = owner.nickname;
    ui.ownerHp.width = barWidth(owner.role_now_hp, owner.role_init_hp, ownerBar);
    const [, attribute, value] = contest.getOwnerHPAdd() ?? [];
    const { name, val } = attribute ? returnAttrValItem(attribute, value ?? 0) : { name: '', val: '' };
    ui.owner_add.text = name && `${name}${val ?? ''}`;
  }

  private async attackOwner(): Promise<void> {
    const { owner } = this.stay.contest;
    if (owner) await this.stay.attack(owner.play_id, owner.nickname);
  }

  private headOf(player: number, isOwner: boolean): string {
    return m.st.GetHeroHeadRes(this.stay.contest.getFirstRole(player, isOwner)) ?? noHead;
  }
}
