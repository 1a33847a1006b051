/*
 * Supplies the neutral boss's requests, pushes and screens to RaceFight, which runs the course of
 * the fight. Entering creates a fresh Race and fills it from the answer; pushes then keep it up to
 * date, and the result dialog reads the same object at the end.
 */
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { RaceFight } from '../BossCommon/contest/RaceFight';
import { Race } from './Race';
import { NeutralAccountDialog } from './view/NeutralAccountDialog';
import { NeutralCopyBattleView } from './view/NeutralCopyBattleView';

/** The way to a neutral boss and back. */
export class NeutralFight extends RaceFight<Race> {
  /**
   * Copy 0 stands in until the first fight, so that readers find a race to ask.
   */
  override race = new Race(0);

  /** `isSeveral` uses several entries. */
  enter(copy: number, isSeveral: boolean): Promise<Answer<unknown> | undefined> {
    const race = new Race(copy);
    return this.begin(race, async () => {
      const answer = await ask(10180005, { fuben_id: copy, is_open_vip_challage: isSeveral });
      if (answer.ok) {
        race.ranking = answer.data.sort_info;
        // Zero or nothing counts as one entry, because prices of inspires are multiplied by this.
        race.several = answer.data.several || 1;
      }
      return answer;
    });
  }

  protected override hear(race: Race) {
    return [
      hear(10180008, (push) => race.follow(push)),
      hear(10180009, (push) => {
        // Must be stored before onFall, since the result dialog takes its goods from the race.
        race.spoils = push;
        this.onFall();
      }),
      hear(10180011, ({ role_info }) => this.welcome(role_info)),
      hear(10180012, ({ player_id }) => this.sayGoodbye(player_id)),
    ];
  }

  protected override quit({ copy }: Race) {
    return ask(10180006, { fuben_id: copy });
  }

  protected override async showScreen(): Promise<boolean> {
    // Loaded ahead without waiting, so the battle view isn't held up by it.
    void m.uiMgr.loadUIAsync(NeutralAccountDialog, true);
    return Boolean(await m.uiMgr.showUI(NeutralCopyBattleView));
  }

  protected override setUp({ copy }: Race): Promise<boolean> {
    return m.battle_m.startDpsBossFight(copy, (shares) => m.YMain.set_hp_perc(shares));
  }

  protected override closeDialogs(): void {
    m.uiMgr.getUI(NeutralCopyBattleView)?.hideExitBtn();
  }

  protected override async showResult(race: Race): Promise<boolean> {
    await openWith(NeutralAccountDialog, race);
    // Asks again after opening, so the caller learns whether the dialog is really on the screen.
    return m.uiMgr.isShowing(NeutralAccountDialog);
  }

  protected override hideScreens(): void {
    for (const view of [NeutralAccountDialog, NeutralCopyBattleView]) m.uiMgr.hideUI(view);
  }
}
