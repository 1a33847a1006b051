import type { Node } from '#engine';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import type { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { IT_item } from '#tables';
import type { MainViewState } from '../const/MainViewState';

/** What the shared pieces ask of features. */
interface Features {
  readonly achievement_m: { displayRedDot(): boolean };
  readonly battle_m: {
    /** The last stage of the chapter is won, and the next chapter not entered. */
    readonly chapterEnd: boolean;
    readonly hangUpExpSpeedChange: Signal<number>;
    /** The idle fight goes on, seen or unseen. */
    readonly isInField: boolean;
    GetBattleId(): Promise<unknown>;
    close_cameraAround(): unknown;
    getCurBattleId(): number;
    getCurBattleName(): string;
    getHangUpExpSpeed(): number | undefined;
    goMatchDetailsUI(): unknown;
    goNextChapter(): Promise<unknown>;
    hide(): unknown;
    onChallengeBtnClick(): unknown;
    showFieldAward(): Promise<void>;
    /** Leads to the idle field. */
    showMatchUI(): unknown;
    startBackFieldFight(): Promise<unknown>;
    stopAllFieldFight(): Promise<unknown>;
    /** Leaves the fight for a stage, back to the idle field. */
    stopBattleFight(): Promise<unknown>;
  };
  readonly arena_m: { send_Fight_With_Friend(role_id: number): unknown };
  readonly cashew_m: { displayRedDot(): boolean };
  readonly common_tab: { hideETabView(): unknown; refreshETabViewBtns(): void };
  readonly common_tips: {
    hideTipsDialog(): void;
    showHelp?(page: readonly [title: string, text: string]): unknown;
  };
  readonly dailyTask_m: { openStongerGuideTip(): unknown };
  readonly epithet: {
    readonly wear: { readonly displayid: number } | null | undefined;
    displayRedDot(): boolean;
  };
  readonly compose_m: { showComposeUIViewByBagBtn(item: IT_item): unknown };
  readonly gene_m: {
    getRoleGeneUnlockID(hid: number): number | string | null | undefined;
    getRoleGeneUnlockIDByTalentLv(classId: number, talentLv: number): string | undefined;
  };
  readonly levelAward_m: { displayRedDot(): boolean };
  readonly main_m: {
    readonly curViewState: MainViewState | undefined;
    onVipBtnClick(): unknown;
    openViewById(view: number, onBeforeOpen?: () => void): unknown;
    updateBtnById(button: number): void;
  };
  readonly gm_m: { GetState(): boolean };
  readonly map: { onSmallMapShowChange(holder: Node): unknown; show_chapter(): unknown };
  readonly pray_m: { sendPrayStorageOne(uid: number, item: number): unknown };
  readonly mecha: { showMechaMainView(hid: number): unknown };
  readonly shop: { showReChargeView(): unknown };
  readonly social_m: {
    readonly model: {
      reqAddFriend(role_id: number): Promise<Answer<unknown>>;
      reqChatWin(role_id: number): Promise<Answer<unknown>>;
      reqPullBlack(role_id: number): Promise<Answer<unknown>>;
    };
  };
  readonly story_m: { readonly playing: boolean };
  readonly vip: { readonly vipGrade: number | null | undefined };
}

/** The module of a feature, or nothing in a game without it. */
export function loaded<K extends keyof Features>(key: K): Partial<Features>[K] {
  const modules: Partial<Features> & Pick<Registry, 'st'> = m;
  return key in m ? modules[key] : undefined;
}
