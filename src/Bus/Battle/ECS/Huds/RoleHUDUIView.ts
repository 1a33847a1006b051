import type { Node, Point } from '#engine';
import { RoleHUDViewLayout } from '#layouts/Scenes/HudViews/RoleHUDView';
import { ResConfig } from '#src/Config/ResConfig';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { playerOf, type RoleInfoComp } from '../Comps/RoleInfoComp';
import { type IPlayerInfo, ROLE_TYPE } from '../Comps/ShownInfo';
import { EAFCompType } from '../Const/CompType';
import { BaseRoleHud } from './BaseRoleHud';
import { onClickNPC, onClickPlayer } from './clicks';
import { comeBack } from './giveWay';
import { SpeechBubble } from './SpeechBubble';

/** How much lower the name is without bars under it. */
const withoutBars = 22;
/** Monsters come in crowds: theirs is smaller, and only life shows. */
const monsterScale = 0.8;
/** The highlight sticks out of the name by this. */
const focusMargin = 27;

/** Over the head of nearly everybody: name, badge, title and guild; bars in fights; what people say. */
export class RoleHUDUIView extends BaseRoleHud<RoleHUDViewLayout> {
  static readonly _name = 'RoleHUDUIView';
  static readonly layout = RoleHUDViewLayout;
  private speech?: SpeechBubble;

  override afterInit(): void {
    super.afterInit();
    this.speech = new SpeechBubble(this.ui);
  }

  /** Something that was said still shows. */
  get isTalking(): boolean {
    return this.speech?.isTalking ?? false;
  }

  override initHud(root: Node, entity: IEntity): void {
    const info = entity[EAFCompType.RoleInfoComp]?.info;
    if (info && 'isNPC' in info) {
      this.initDialogMsg(info.dialog, info.dialog_interval);
      info.showDialog = (done) => this.showDialogMsg(done);
    }
    super.initHud(root, entity);
  }

  override updatePos(place: Readonly<Point>): void {
    super.updatePos(place);
    const { title } = this.ui;
    if (title.visible) title.x = asideOf(place.x, title.width / 2);
  }

  initDialogMsg(lines?: readonly string[], seconds?: number): void {
    this.speech?.prepare(lines, seconds);
  }

  /** Says the next line, unless one still shows. */
  showDialogMsg(done?: () => void): void {
    this.speech?.sayNext(done);
  }

  override updateRoleInfoView(role: RoleInfoComp): void {
    const { info, roleType } = role;
    if (!role.needUpdate) return;
    role.needUpdate = false;
    super.updateRoleInfoView(role);
    const { fName, nameFocusImg, infoBox, apBox } = this.ui;
    const isMonster = roleType === ROLE_TYPE.MONSTER;
    apBox.visible = !isMonster;
    infoBox.scaleX = infoBox.scaleY = isMonster ? monsterScale : 1;
    nameFocusImg.width = focusMargin + fName.fontSize * fName.text.length;
    this.updateRankImgPos();
    this.updateRankShow(roleType, rankOf(info));
    this.updatePlayerInfoView(roleType === ROLE_TYPE.PLAYER && info && 'heroInfo' in info ? info : undefined);
  }

  /** Shows or hides name and badge. */
  displayTiltle(visible: boolean): void {
    this.ui.fName.visible = visible;
    this.ui.militaryRankImg.visible = visible;
  }

  override onClick(entity: IEntity): void {
    const info = entity[EAFCompType.RoleInfoComp]?.info;
    const uid = playerOf(entity)?.uid;
    if (info && 'isNPC' in info && info.npcId) {
      ELog.i(`点击了：${info.npcId},eId：${entity.id}`);
      onClickNPC.dispatch([entity.id, info]);
    } else if (info && uid) {
      ELog.i(`点击了：${uid},eId：${entity.id}`);
      onClickPlayer.dispatch([entity.id, info]);
    }
  }

  override showFighterStat(): void {
    super.showFighterStat();
    this.ui.nameBox.y = 0;
    this.updateRankImgPos();
  }

  override hideFighterStat(): void {
    super.hideFighterStat();
    comeBack(this.ui.fName, this.ui.militaryRankImg, this.ui.title);
    this.ui.nameBox.y = withoutBars;
    this.updateRankImgPos();
  }

  override onFree(): void {
    super.onFree();
    this.speech?.reset();
    const { fName, militaryRankImg, title } = this.ui;
    comeBack(fName, militaryRankImg, title);
    title.skin = '';
    this.displayTiltle(true);
  }

  /** The badge stands at the left edge of name and bars. */
  private updateRankImgPos(): void {
    const { fName, militaryRankImg, fightStatBox } = this.ui;
    const bars = fightStatBox.visible ? fightStatBox.width : 0;
    militaryRankImg.x = -Math.max(fName.width, bars) / 2;
  }

  private updateRankShow(roleType: ROLE_TYPE, rank: number): void {
    const { militaryRankImg } = this.ui;
    militaryRankImg.visible = rank > 0 && roleType !== ROLE_TYPE.MONSTER && roleType !== ROLE_TYPE.NONE;
    if (militaryRankImg.visible) militaryRankImg.skin = ResConfig.militRank[rank] ?? '';
  }

  private updatePlayerInfoView(player: IPlayerInfo | undefined): void {
    const { title, orgName } = this.ui;
    title.visible = Boolean(player?.title);
    if (player?.title) title.skin = player.title;
    orgName.visible = Boolean(player?.orgName);
    orgName.text = player?.orgName ?? '';
  }
}

/** How far a title moves to keep clear of the buttons; it stays over its wearer. */
function asideOf(x: number, half: number): number {
  const { left, right } = m.main_m.buttonEdges;
  const free = Math.min(Math.max(x, left + half), right - half);
  return Math.min(Math.max(free - x, -half), half);
}

/** Its own, or that of the level. */
const rankOf = (info: RoleInfoComp['info']): number =>
  (info && 'rank' in info && info.rank) || (m.st.GetRoleRankMilitRank(info?.lvl) ?? 0);
