/*
 * Draws the ready check from m.team_m.party and sends the player's yes or no through dealyReady.
 * It keeps no answer itself: the buttons switch when draw finds the player marked as sure in
 * party.ready.
 */
import type { TeamViewLayout } from '#layouts/Scenes/team/TeamView';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { EngineUtil } from '#src/Torv/TorvEngine/utils/EngineUtil';
import { TeamConst } from '../TeamDefines';

/** Asks the player whether he is ready, and shows who is. */
export class ReadyCheck {
  constructor(private readonly ui: TeamViewLayout) {
    // The outer call fixes the answer and returns the click handler; both refusing buttons send
    // the same no.
    const answer = (isReady: boolean) => () => void m.team_m.dealyReady(isReady);
    ui.agree.on('click', answer(true), this);
    for (const button of [ui.refuse, ui.refuseMiddle]) button.on('click', answer(false), this);
  }

  draw(): void {
    const { ui } = this;
    const { copy, ready, lessTime } = m.team_m.party;
    // Spreading copies the map's values, so reversing them leaves party.ready in its own order.
    const all = [...ready.values()].reverse();
    ui.copyNameL.text = copy?.name;
    EngineUtil.resetListWidth(all.length, ui.sureList, TeamConst.maxMembers);
    ui.sureList.fill(
      all.map(({ icon, nickName, power, isCaptain, isSure }) => ({
        icon: icon ?? TeamConst.defaultHeadIcon,
        sureFlag: isSure,
        sureText: isSure,
        capFlag: isCaptain,
        name: nickName,
        power: numTranfer(power) ?? '',
      })),
    );
    // Tests for undefined, so that a countdown at 0 still shows as 0.
    ui.cdNum.text = lessTime === undefined ? '' : String(lessTime);
    const hasAgreed = all.some(({ plyId, isSure }) => isSure && plyId === m.YMain.plyId);
    // three buttons and their words: whoever has agreed can only take it back, in the middle
    for (const [i, node] of ui.btnBox.children.entries()) node.visible = (i % 3 === 2) === hasAgreed;
  }
}
