import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { canPay } from '../Common/prices/purse';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { type Suit, type SuitPiece, suits } from './suits';
import { EquipBuildMainView } from './view/EquipBuildMainView';
import { type ShownPiece, SuitDesDialog } from './view/SuitDesDialog';

const mainButton = 402;
const kinds: readonly Suit[] = ['general', 'elite'];

/** Suits, on which each hero works piece by piece. */
export class EquipBuildModule implements AppModule {
  static readonly _name = 'equipbuild_m';
  /** Which pieces each hero has. */
  readonly suits = new Held(10210001, { id: 0 });

  start(): void {}

  afterStart(): void {
    onceOpen(UIViewOpenID.EQUIP_SUIT, this.onFuncOpen, this);
  }

  showEquipBuildMainView(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Forge, EquipBuildMainView._name);
  }

  /** A hero's pieces, also those that are still to be made; none before the server has told them. */
  piecesOf(hid: number, suit: Suit): SuitPiece[] {
    const hero = this.suits.value?.list.find(({ hero_id }) => hero_id === hid);
    return (hero?.[suits[suit].held] ?? []).flatMap((id) => suits[suit].piece(m.st, id) ?? []);
  }

  /** Whether a hero has the general piece that the next level of an elite one asks for. */
  isReachUpGradeCondition(hid: number, { asks }: SuitPiece): boolean {
    return !asks || this.piecesOf(hid, 'general').some(({ id }) => asks.includes(id));
  }

  /** Whether a piece can be raised now. */
  isReady(hid: number, piece: SuitPiece): boolean {
    return canPay(piece.price) && this.isReachUpGradeCondition(hid, piece);
  }

  /** Whether a hero can raise some piece of a suit now. */
  isAnyReady(hid: number, suit: Suit): boolean {
    return this.piecesOf(hid, suit).some((piece) => this.isReady(hid, piece));
  }

  /** The same for both suits. */
  getRoleDotByUid(hid: number): boolean {
    return kinds.some((suit) => this.isAnyReady(hid, suit));
  }

  /** Whether there is the first material for some piece: an elite one may still wait for the general one. */
  ShowMainCitySuitDot(): boolean {
    const heroes = this.suits.value?.list ?? [];
    return heroes.some(({ hero_id }) =>
      kinds.some((suit) =>
        this.piecesOf(hero_id, suit).some(({ price }) => price?.[0] !== undefined && canPay([price[0]])),
      ),
    );
  }

  /** Tells about a piece; nothing while it isn't known what the hero has. */
  showPiece(place: ShownPiece): void {
    if (this.piecesOf(place.hid, place.suit).length > 0) void openWith(SuitDesDialog, place);
  }

  /** Raises the piece that stands on a row. */
  upgrade(hero_id: number, suit: Suit, parts: number): Promise<Answer<unknown>> {
    return this.change(ask(suits[suit].upgrade, { hero_id, parts }));
  }

  /** Takes the piece apart that stands on a row. */
  split(hero_id: number, suit: Suit, parts: number): Promise<Answer<unknown>> {
    return this.change(ask(suits[suit].split, { hero_id, parts }));
  }

  /** The server tells how the pieces stand only when it is asked; after a refusal it knows better, too. */
  private async change(asked: Promise<Answer<unknown>>): Promise<Answer<unknown>> {
    const answer = await asked;
    void this.suits.load();
    return answer;
  }

  private onFuncOpen(): void {
    const icon = 'uiRes/common-tabs-icon/icon_sys_taozhuang.png';
    const isShowDot = (): boolean => this.ShowMainCitySuitDot();
    addTab(TabViewType.Forge, EquipBuildMainView, '套装', icon, { isShowDot });
    watchDot(mainButton, this.suits.changed, m.bag_m.item_num_change);
    m.role_m.onRoleAdd.add(() => void this.suits.load());
    void this.suits.load();
  }
}

declare global {
  interface Registry {
    equipbuild_m: EquipBuildModule;
  }
}
