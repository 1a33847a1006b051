import type { vorlane_pt } from '#messages';
import { creationStory } from '#src/Const/stories';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { LoadingUIViewV2 } from '../preloading/LoadingUIViewV2';
import { HeroRequests } from './HeroRequests';
import { ChangeNameUIView } from './UI/ChangeNameUIView';
import { CreateRoleUIView } from './UI/CreateRoleUIView';
import { RoleDetailsUIView } from './UI/RoleDetailsUIView';
import { RoleUnlockTip } from './UI/RoleUnlockTip';

/** The player's heroes, their screens, and the way to the next one. */
export class RoleModule extends HeroRequests implements AppModule {
  static readonly _name = 'role_m';
  /** How many heroes the stages won so far allow, as far as the server has told. */
  squadRoom = 0;
  /** Tells when that has changed. */
  readonly nextRoleChange = new Signal('nextRoleChange');
  private ifCreate = false;
  /** Which hero the player could create when that was last looked at, from 2; 0 for none. */
  private offered: number | undefined;

  start(): void {}

  initModule(): void {
    m.uiMgr.registUI(CreateRoleUIView);
    hear(10020003, ({ exper_pool }) => m.YMain.set_expPool(exper_pool));
    hear(10020005, ({ hero_info }) => {
      if (hero_info) this.setRoleRank(hero_info.hid, hero_info.grade);
    });
  }

  /** Whether the squad has room for another hero. */
  get canCreateNextRole(): boolean {
    return this.createRoleTime <= this.squadRoom;
  }

  /** Which hero would be the next, from 1. */
  get createRoleTime(): number {
    return (this.getRolesNum() ?? 0) + 1;
  }

  /** Adds a hero of a class to the squad. */
  async createRole(hero_id: number): Promise<boolean> {
    const answer = await ask(10020009, { hero_id }, ({ hero_msg }) => hero_msg && this.addRole(hero_msg));
    explain(answer);
    return answer.ok;
  }

  /** How far the player is from his next hero; nothing when the server doesn't say. */
  async requestRoleUnlock(): Promise<vorlane_pt.Sc_10430001 | undefined> {
    const answer = await this.askUnlock();
    explain(answer);
    return answer.ok ? answer.data : undefined;
  }

  /** Leads to the next hero. Until the stages for him are won, the player can look at the classes. */
  async createNextRole(): Promise<void> {
    await this.requestRoleUnlock();
    this.goCreateRole();
  }

  goCreateRole(): void {
    this.showCreateRole(this.canCreateNextRole);
  }

  /** The player creates himself and his first hero in a story; false when it can't play. */
  async createFirstRole(): Promise<boolean> {
    m.yd3Mgr.precompileShader();
    const isPlayed = await m.story_m.startup(creationStory);
    m.preLoad.hideLoading();
    await m.story_m.finish();
    return isPlayed;
  }

  /** Shows the classes; with `ifCreate` the player takes one of them into his squad. */
  showCreateRole(ifCreate = true): void {
    this.ifCreate = ifCreate;
    // the tip that leads here covers the main screen until then, and may still be on its way itself
    void m.uiMgr.showUI(CreateRoleUIView, LoadingUIViewV2).then(() => m.uiMgr.hideUI(RoleUnlockTip));
  }

  getIfCreate(): boolean {
    return this.ifCreate;
  }

  /** Tells of the next hero, once the stages for him have been won since this was last called. */
  async offerNextRole(): Promise<void> {
    if (!m.st.getRoleUnlockItem(this.createRoleTime)) return;
    const { ok } = await this.askUnlock();
    if (!ok) return;
    const { offered } = this;
    this.offered = this.canCreateNextRole ? this.createRoleTime : 0;
    if (this.offered && offered !== undefined && offered !== this.offered) this.openRoleUnlockTip();
  }

  openRoleUnlockTip(): void {
    void m.uiMgr.showUI(RoleUnlockTip);
    // its button leads there
    void m.uiMgr.loadUIAsync(CreateRoleUIView, true);
  }

  /** Renames the shown hero. */
  showChangeName(): void {
    void m.uiMgr.showUI(ChangeNameUIView);
  }

  /** All attributes of the shown hero. */
  setRoleIdShowdetails(): void {
    void m.uiMgr.showUI(RoleDetailsUIView);
  }

  private async askUnlock(): Promise<Answer<vorlane_pt.Sc_10430001>> {
    const answer = await ask(10430001, {});
    if (!answer.ok) return answer;
    const { number } = answer.data;
    const places = [...m.st.table.cfg_roleunlock.rows.values()];
    const room = places.filter(({ lvl_num }) => lvl_num <= number).length;
    if (room !== this.squadRoom) {
      this.squadRoom = room;
      this.nextRoleChange.dispatch();
    }
    return answer;
  }
}

declare global {
  interface Registry {
    role_m: RoleModule;
  }
}
