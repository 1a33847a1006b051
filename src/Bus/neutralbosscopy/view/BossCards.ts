/*
 * Draws the bosses of one row as cards and handles taps on them. Each show looks the entries up in
 * the neutral boss model, keeps their copies in card order and fills the list with new records;
 * drawing and tapping find their boss through that order. Drops are drawn apart from the records,
 * and only when a card gets another boss. A tap on the challenge button is refused, passed to the
 * given callback or turned into an offer to buy, depending on the boss and the entries left.
 */
import type { Node } from '#engine';
import type { NeutralCopySelectViewLayout } from '#layouts/Scenes/NeutralCopy/NeutralCopySelectView';
import { Colors } from '#src/Const/Colors';
import { Tools } from '#src/core/utils/Tools';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { saysOf } from '../../BossCommon/UI/saysOf';
import { showDrops } from '../../BossCommon/UI/showDrops';
import { busy } from '../../Common/touch/busy';
import { type BossEntry, isDead } from '../NeutralConst';
import { NeutralAwardDialog } from './NeutralAwardDialog';

type CardList = NeutralCopySelectViewLayout['list_defails'];
type Card = Parameters<NonNullable<CardList['renderHandler']>>[0];

const [taken, free] = ['uiRes/neutralBossCopy/seat_taken.png', 'uiRes/neutralBossCopy/seat_free.png'];
const [amber, steel] = ['uiRes/common2/ty_btn_yellow_small.png', 'uiRes/common2/ty_btn_blue_small.png'];

/** The bosses of the open row: each second brings them new values, and leaves what they drop as it is. */
export class BossCards {
  /**
   * Copies by card index, as last filled; draw and the pointer handler both rely on it matching
   * the list.
   */
  private copies: readonly number[] = [];
  /** Place of the first one that stands. */
  private first = -1;
  /** Whose drops a card shows. */
  private readonly drops = new WeakMap<Node, number>();

  constructor(
    private readonly list: CardList,
    private readonly challenge: (button: Node, copy: number) => unknown,
  ) {
    list.renderHandler = (cell, index) => this.draw(cell, index);
    list.pointerHandler = ({ kind, target }, index) => {
      const copy = this.copies[index];
      if (kind === 'click' && copy !== undefined) this.tap(target, copy);
    };
  }

  show(copies: readonly number[]): void {
    // A copy that the server's list doesn't contain is dropped, so indexes count only the bosses
    // that are really shown.
    const entries = copies.flatMap((copy) => m.neutral_m.getBossListItemData(copy) ?? []);
    // Set before the fill, because draw reads both the copies and the first place.
    this.copies = entries.map(({ id }) => id);
    // of several buttons only one says where to go
    this.first = entries.findIndex((entry) => !isDead(entry));
    this.list.fill(entries.map((entry, i) => recordOf(entry, i === this.first)));
  }

  private tap(target: Node, copy: number): void {
    // Looked up anew at the tap, so the decision rests on the model's present values and not on
    // those of the last fill.
    const entry = m.neutral_m.getBossListItemData(copy);
    if (!entry) return;
    if (target.name === 'btn_challenge') void this.go(target, entry);
    else if (target.name === 'box_award') void openWith(NeutralAwardDialog, copy);
    else if (target.name === 'check_focus') void busy(target, () => m.neutral_m.requestFocusOnBoss(entry));
  }

  private async go(button: Node, entry: BossEntry): Promise<void> {
    const hasEntry = (m.neutral_m.list.value?.surplus_num ?? 0) > 0;
    // Death is checked first, so that nobody is offered an entry for a boss that has fallen. After
    // that, a player who goes on in the same life passes even with 0 entries.
    if (isDead(entry)) refuse('Boss已经死亡');
    else if (hasEntry || goesOn(entry)) await this.challenge(button, entry.id);
    else await m.neutral_m.popupBuyDialog();
  }

  private draw(cell: Card, index: number): void {
    const copy = this.copies[index];
    const button = cell.getChildByName('btn_challenge');
    // Comes before the early return, since the first standing boss can change while the card keeps
    // its boss.
    button.labelStyle.color = index === this.first ? Colors.ON_AMBER : Colors.WHITE;
    // The card's node is the key, so a cell that is used for another boss gets new drops, while
    // the same boss costs no redraw.
    if (copy === undefined || this.drops.get(cell) === copy) return;
    this.drops.set(cell, copy);
    const { gene_show = [], item_show = [] } = m.st.getNeutralCopyItem(copy) ?? {};
    const genes = cell.getChildByName('list_gene');
    // One node serves as both the box and the list of genes.
    const layout = { gene_box: genes, geneDrop: genes, itemDrop: cell.getChildByName('list_award') };
    // Genes carry their star and level with an amount of 1; of an item only the id is taken, also
    // with an amount of 1.
    showDrops(layout, {
      genes: gene_show.map(([gene, star, level]) => [gene, star, level, 1]),
      items: item_show.map(([item]) => [item, 1]),
    });
  }
}

/** The player has been there in its present life: coming back costs nothing. */
const goesOn = ({ is_joined, boss_now_hp, boss_init_hp }: BossEntry): boolean =>
  is_joined && boss_now_hp < boss_init_hp;

/** `isFirst`: of all that stand in the row. */
function recordOf(entry: BossEntry, isFirst: boolean) {
  const { id, boss_id, boss_now_hp, boss_init_hp, team_num, cool_time } = entry;
  const monster = m.st.getMoster(boss_id);
  const isAway = isDead(entry);
  // Without a whole life the division 0 / 0 gives NaN, which becomes 0. A boss with 1 of 3 left
  // has a bar of 0.3333 and the text 33%.
  const share = boss_now_hp / boss_init_hp || 0;
  // The pair holds heroes first and level second, while isLimit takes them the other way round.
  const [heroes = 0, level = 0] = m.st.getNeutralCopyItem(id)?.lvl_limit ?? [];
  // Any answer other than true counts as not met, which disables the button and hides the tick for
  // following.
  const isMet = m.YMain.isLimit(level, heroes) === true;
  const { several } = m.neutral_m.entries;
  // Seats fill from the left: with a team of 3 the places 1 to 3 are taken and 4 to 6 free.
  const seat = (place: number): string => (place <= team_num ? taken : free);
  // Going on comes first, since it takes no entry and so no multiple. Otherwise 3 entries at once
  // read 3倍挑战, and a single one just 挑战.
  const word = goesOn(entry) ? '继续挑战' : several > 1 ? `${several}倍挑战` : '挑战';
  return {
    figure: { skin: m.st.getMonsterBodyPic(boss_id) ?? '', grey: isAway },
    img_head: { skin: m.st.getMonsterHeadIcon(boss_id) ?? '', grey: isAway },
    txt_name: monster?.monstername ?? '',
    txt_level: `等级：${monster?.lv ?? 0}级`,
    txt_says: saysOf(boss_id),
    tag_dead: isAway,
    txt_time: { visible: isAway, text: Tools.formatSecondsToTime(cool_time) },
    pro_blood: { visible: !isAway, value: Math.round(share * 1e4) / 1e4 },
    txt_bood: { visible: !isAway, text: `${Math.round(share * 100)}%` },
    seats: {
      seat1: seat(1),
      seat2: seat(2),
      seat3: seat(3),
      seat4: seat(4),
      seat5: seat(5),
      seat6: seat(6),
    },
    txt_player_num: `${team_num}人`,
    check_focus: { visible: isMet, icon: m.neutral_m.isFollowed(entry) },
    btn_challenge: {
      label: isAway ? '挑战' : word,
      skin: isFirst ? amber : steel,
      disabled: !isMet,
      grey: isAway,
    },
  };
}
