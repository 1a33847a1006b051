/*
 * Lists the parties for the kind of instance picked on a paged strip, and lets the player apply to
 * one, create his own or fetch the list anew. The picked kind is the shared state: teams filters
 * by it, createTeam sends it, and picking another only redraws what is already known. refresh,
 * count and showPause run a countdown that blocks the refresh button between two fetches.
 */
import { realClock, set } from '#engine';
import type { TeamViewLayout } from '#layouts/Scenes/team/TeamView';
import { Colors } from '#src/Const/Colors';
import { format } from '#src/Torv/TorvCore/utils/format';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { CtrlListComp } from '../../Common/CtrlListComp';
import { type CopyTypeItem, copyTypes } from '../records';
import { TeamConst } from '../TeamDefines';

/** Seconds between two looks at the parties, where the tables say nothing. */
const usualPause = 30;
/** Kinds of instances on a page of the strip. */
const pageSize = 3;

/** The parties that a player can ask to join, by what they are for. */
export class OpenTeams {
  private readonly copies = copyTypes();
  /**
   * Undefined when the tables have no kind for parties; then the create button does nothing and
   * the marker on the strip is hidden.
   */
  private copy: CopyTypeItem | undefined = this.copies[0];
  /** Seconds until the player may look again. */
  private left = 0;
  private isResting = false;

  constructor(private readonly ui: TeamViewLayout) {
    const { teamList, refreshBtn, createTeamBtn, ctrlList_list } = ui;
    refreshBtn.on('click', this.refresh, this);
    createTeamBtn.on('click', () => this.copy && void m.team_m.createTeam(this.copy.id), this);
    teamList.pointerHandler = ({ kind, target }, index) => {
      const team = this.teams[index];
      // A party that has been applied to already is passed over, so a second click sends nothing.
      if (kind !== 'click' || target.name !== 'applyBtn' || !team || team.isApplyed) return;
      void m.team_m.applyEnterTeam(team.id).then((isOk) => {
        if (isOk) m.common_tips.showBlackBgTips('申请成功,请耐心等待', target, 20);
      });
    };
    ctrlList_list.renderHandler = (page, index) => {
      page.fill(this.copies.slice(index * pageSize, (index + 1) * pageSize).map(({ name }) => ({ name })));
      page.pointerHandler = ({ kind }, place) => {
        // Turns page and place back into an index of copies: place 2 on page 1 is 1 * 3 + 2 = 5,
        // matching the slice that filled the page.
        const copy = this.copies[index * pageSize + place];
        if (kind === 'click' && copy) this.select(copy);
      };
    };
    this.showPause();
  }

  draw(): void {
    const { ui, teams } = this;
    // Seven kinds need 3 pages; with none at all there is still one, empty page.
    const pages = Math.max(1, Math.ceil(this.copies.length / pageSize));
    ui.ctrlList.getScript(CtrlListComp)?.setListData(Array.from({ length: pages }, () => ({})));
    // The place within a page, which moves the marker by thirds of the strip's cell: index 4 gives
    // 4 % 3 = 1, one third of a cell to the right.
    const place = this.copy ? this.copies.indexOf(this.copy) % pageSize : 0;
    const { ctrlList, ctrlList_list: strip } = ui;
    set(ui.select, {
      visible: this.copy !== undefined,
      x: ctrlList.x - 10 + (place * strip.cellWidth) / pageSize,
      y: ctrlList.y,
    });
    ui.noTeams.visible = teams.length === 0;
    const { canApplyBtnStr, applyedBtnStr, applyBtnEnableSkin, applyBtnUnableSkin } = TeamConst;
    ui.teamList.fill(
      teams.map(({ captainNick, captainPower, memberNum, max, isApplyed }, i) => ({
        bg: i % 2 === 0,
        capName: captainNick,
        capPower: `战力 ${numTranfer(captainPower)}`,
        memberNum: `${memberNum}/${max}`,
        applyBtn: {
          skin: isApplyed ? applyBtnUnableSkin : applyBtnEnableSkin,
          btnL: isApplyed
            ? { text: applyedBtnStr, color: Colors.WHITE }
            : { text: canApplyBtnStr, color: Colors.ON_AMBER },
        },
      })),
    );
  }

  private get teams() {
    return m.team_m.party.teams.filter(({ copyType }) => copyType === this.copy?.id);
  }

  private select(copy: CopyTypeItem): void {
    this.copy = copy;
    this.draw();
  }

  private refresh(): void {
    // Also keeps a second countdown from starting while one runs.
    if (this.isResting) return;
    void m.team_m.refreshTeamList();
    this.isResting = true;
    this.left = m.st.generalCfg(TeamConst.teamListRefreshTimeId) ?? usualPause;
    realClock.loop(1000, this, this.count);
    this.showPause();
  }

  private count(): void {
    // The tick that finds zero ends the pause, not the one that reaches it. From 2 the label goes
    // to 1, then 0, and the third tick frees the button and stops the loop.
    if (this.left > 0) this.left--;
    else {
      this.isResting = false;
      realClock.clear(this, this.count);
    }
    this.showPause();
  }

  /**
   * The constructor calls this too, so the label is formatted without a number before the first
   * refresh.
   */
  private showPause(): void {
    const { refreshBtn, refreshBtnL } = this.ui;
    refreshBtn.grey = this.isResting;
    refreshBtnL.text = format(TeamConst.refreshBtnStr, this.isResting ? `(${this.left})` : '');
  }
}
