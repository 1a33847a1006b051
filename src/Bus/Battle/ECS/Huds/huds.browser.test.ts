/*
 * Opens huds over made-up entities in the browser and checks what a player would read there. The
 * tests build an entity with `someone`, open a view on it with `over`, queue hits with `hurt` and
 * then pass time by `updateView` or `frames`. Results are read as visible texts, visibility, alpha
 * or the health shown. `root` is made anew before each test, so that texts found below it belong
 * to the hud being tested.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, Label, type Node, set, stage } from '#engine';
import { BossCommonModule } from '#src/Bus/BossCommon/BossCommonModule';
import { BossHpUIView } from '#src/Bus/BossCommon/BossHpUIView';
import { GameConfig } from '#src/GameConfig';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { fighter } from '../../../../../test/fights';
import { smallStore } from '../../../../../test/smallStore';
import { frames } from '../../../../../test/stage';
import { openViews } from '../../../../../test/views';
import common from '../../../Common/feature';
import { FighterComp, FighterUIType } from '../Comps/FighterComp';
import { type HurtInfo, RoleInfoComp } from '../Comps/RoleInfoComp';
import { ROLE_TYPE, type RoleInfo } from '../Comps/ShownInfo';
import { EAFCompType } from '../Const/CompType';
import type { BaseHud } from './BaseHud';
import { BossFightHud } from './BossFightHud';
import { BossInfoHud } from './BossInfoHud';
import { giveWay } from './giveWay';
import { RoleHUDUIView } from './RoleHUDUIView';

let root: Node;

// The boss module is built from `m.uiMgr.app`, so the views have to be opened first. The one
// monster row, 5, gives bosses their name, their level and 4 segments.
beforeEach(async () => {
  await openViews();
  for (const level of ['i', 'w'] as const) vi.spyOn(ELog, level).mockImplementation(() => {});
  GameConfig.init([common]);
  Object.assign(m, {
    bossCommon_m: new BossCommonModule(m.uiMgr.app),
    main_m: { buttonEdges: { left: 0, right: 750 } },
    st: smallStore({ cfg_monster: { 5: { monstername: '协管员', lv: 11, show_blood: 4 } } }),
  });
  root = stage.addChild(new Box());
});

/**
 * Starts at 500 of 1000 health unless told otherwise. Everybody gets the entity id 7, so entities
 * can't be told apart by id here.
 */
function someone(info: RoleInfo, showType?: FighterUIType, now_hp = 500): IEntity {
  const comp = fighter(2, { hp: 1000, now_hp, power: 10 });
  const bars = RoleInfoComp.getFighterUIInfo(comp, showType);
  return {
    id: 7,
    type: [],
    [EAFCompType.Fighter]: comp,
    [EAFCompType.RoleInfoComp]: new RoleInfoComp(ROLE_TYPE.MONSTER, info, bars),
  };
}

async function over<V extends BaseHud>(type: ViewClass<V>, entity: IEntity): Promise<V> {
  const view = await m.uiMgr.createUIAsync<ViewClass<V>>(type, false);
  if (!view) throw new Error('no view');
  view.initHud(root, entity);
  return view;
}

/**
 * A delay of -1 is past due for a single hit as well as for a group in `showHurts`, so the hit
 * shows at its first call. Each part is handed over on its own, which keeps their order.
 */
const hurt = (entity: IEntity, ...parts: number[]): void => {
  const infos = parts.map((part): HurtInfo => ({ hurt: part, delayTime: -1 }));
  for (const info of infos) RoleInfoComp.setHurtInfos(entity, 0, [info]);
};

/** All that can be read below a node. */
const textsIn = (node: Node): string[] =>
  node.children
    .filter(({ visible }) => visible)
    .flatMap((child) => (child instanceof Label && child.text ? [child.text] : textsIn(child)));

test('a monster shows for 1.8 s after each hit, and again when it was hidden', async () => {
  const man = someone({ heroId: 1, clasId: 1 }, FighterUIType.ON_HURT_SHOW);
  const hud = await over(RoleHUDUIView, man);
  const seen = (seconds: number): boolean => {
    hud.updateView(man, seconds);
    return hud.ui.visible;
  };
  expect(seen(1)).toBe(false);
  hurt(man, -10);
  expect([seen(0.1), seen(1)]).toEqual([true, true]);
  hurt(man, -10);
  // The second hit starts the time anew: 0.1 + 1.7 s is just within 1.8 s, and 0.2 s more is
  // beyond it. Counted from the first hit, 2.9 s would have gone by at the second look.
  expect([seen(0.1), seen(1.7), seen(0.2)]).toEqual([true, true, false]);
  RoleInfoComp.setFighterUIShowType(man, FighterUIType.UN_SHOW_ALL);
  hurt(man, -100);
  expect(seen(0.1)).toBe(false);
  RoleInfoComp.setFighterUIShowType(man, FighterUIType.NORMAL);
  // 500 less the two hits of 10 is 480. The hit of 100 that came under `UN_SHOW_ALL` is not taken
  // off the shown health, even by the update just before.
  expect([seen(0.1), RoleInfoComp.getNowUIHp(man)]).toEqual([true, 480]);
});

test('of names that lie over each other the nearer one stays, and both are back when there is room', async () => {
  const huds = await Promise.all(
    ['甲甲', '乙乙'].map((nickName) => over(RoleHUDUIView, someone({ heroId: 1, clasId: 1, nickName }))),
  );
  const [far, near] = huds.map(({ ui }) => ui);
  if (!far || !near) throw new Error('nobody');
  const seen = (away: number): number[] => {
    // The greater y counts as nearer, so `near` takes its place first although it comes second in
    // the list. With 0 away the names overlap by far more than a fifth, with 200 away they are
    // clear of each other.
    set(far, { x: 300, y: 398 - away });
    set(near, { x: 310, y: 400 });
    giveWay(huds);
    // 500 ms in all, well over the 150 ms of a fade, so that alpha has reached 0 or 1 when it is
    // read.
    frames(10, 50);
    return [far.fName.alpha, near.fName.alpha];
  };
  expect([seen(0), seen(200)]).toEqual([
    [0, 1],
    [1, 1],
  ]);

  // comrades have no bars: they hide nobody but a boss
  for (const { ui } of huds) ui.fightStatBox.visible = false;
  // `giveWay` leaves hidden titles alone, so one has to be visible for its alpha to tell anything.
  near.title.visible = true;
  // `giveWay` reads the getter at each call, so a changed answer works from the next one on.
  const isBarShown = vi.spyOn(m.bossCommon_m, 'isBarShown', 'get');
  const among = (isBossThere: boolean): number[] => {
    isBarShown.mockReturnValue(isBossThere);
    return [...seen(0), near.title.alpha];
  };
  // Without a boss, those who have no bars are free and keep name and title, even where they
  // overlap. With one, the names compete for room and the title pales whether there is room or
  // not. The third round proves that this is undone once the boss is gone.
  expect([among(false), among(true), among(false)]).toEqual([
    [1, 1, 1],
    [0, 1, 0],
    [1, 1, 1],
  ]);
});

test('numbers say whom they concern, and leave nothing behind', async () => {
  const man = someone({ heroId: 1, clasId: 1 });
  const hud = await over(RoleHUDUIView, man);
  hurt(man, -80.4, Number.NaN, 250);
  hud.updateView(man, 0.016);
  hud.floatSkillName('裂地', 100);
  frames(12, 16);
  // The sign picks the numbers out from names and the skill's name. -80.4 is rounded for display,
  // and the hit that is no number shows no text.
  expect(textsIn(root).filter((text) => /^[-+]/.test(text))).toEqual(['-80', '+250']);
  // The health keeps the fraction: 500 - 80.4 + 250 = 669.6. NaN counts as 0 in `showHurts`; added
  // as it is, it would spoil each later sum.
  expect(RoleInfoComp.getNowUIHp(man)).toBeCloseTo(669.6);
  m.uiMgr.freeUI(hud);
  frames(10, 100);
  expect(textsIn(root)).toEqual([]);
  // A view opened afterwards reads just its own name, with no number or skill name left from the
  // one before.
  expect(textsIn((await over(RoleHUDUIView, someone({ heroId: 2, clasId: 1, nickName: '乙' }))).ui)).toEqual([
    '乙',
  ]);
});

test('the bar of all bosses follows the one that fights, and counts its segments', async () => {
  const told: string[] = [];
  // The signals are static and outlive a test, so listeners from elsewhere are dropped before
  // these are added.
  for (const signal of [FighterComp.onFighterShowDead, FighterComp.onFighterShowLife]) {
    signal.removeAll();
    signal.add(() => told.push(signal.name));
  }
  const boss = someone({ heroId: 5, clasId: 1 });
  const hud = await over(BossFightHud, boss);
  const textsOfBar = (): string[] => textsIn(m.uiMgr.getUI(BossHpUIView)?.ui ?? root);
  // The shared bar opens some time after the hud, so the update is repeated until its texts are
  // there. 1000 health in 4 segments makes 250 each, and 500 is therefore x2.
  await vi.waitFor(() => {
    hud.updateView(boss, 0.016);
    expect(textsOfBar()).toEqual(['11级·协管员', 'x2']);
  });
  hurt(boss, -600, 50);
  hud.updateView(boss, 0.016);
  // -600 is held at 0 and 50 is added to that, not to -100. The health before the last hit was 0,
  // so a return to life is told and the fall within the same update is not. 50 lies in the last
  // segment, which has no count.
  expect([told, textsOfBar()]).toEqual([['onFighterShowLife'], ['11级·协管员']]);
  // The second boss is not shown, so freeing his hud must leave the bar to the first.
  const other = await over(BossFightHud, someone({ heroId: 5, clasId: 1 }, FighterUIType.UN_SHOW));
  m.uiMgr.freeUI(other);
  expect(m.uiMgr.isShowing(BossHpUIView)).toBe(true);
  m.uiMgr.freeUI(hud);
  expect(m.uiMgr.isShowing(BossHpUIView)).toBe(false);
});

test('the bar of a beaten boss goes before his body does', async () => {
  const boss = someone({ heroId: 5, clasId: 1 });
  const hud = await over(BossFightHud, boss);
  await vi.waitFor(() => expect(m.uiMgr.isShowing(BossHpUIView)).toBe(true));
  hurt(boss, -10_000);
  hud.updateView(boss, 0.016);
  // Health is at 0, yet the bar stays for the moment. It closes within the next 1500 ms although
  // the hud has not been freed.
  expect(m.uiMgr.isShowing(BossHpUIView)).toBe(true);
  frames(15, 100);
  expect(m.uiMgr.isShowing(BossHpUIView)).toBe(false);
});

test('a boss on a map shows its life, or when it is back', async () => {
  const info = { nickName: '门卫', lvl: 30, dialog: [], npcId: 5, isNPC: true, dialog_interval: 0 } as const;
  const boss = { ...info, now_hp: 30, maxHp: 120, state: 1, countdownTime: 3725 };
  const entity = someone(boss);
  const hud = await over(BossInfoHud, entity);
  // 30 of 120 health fills a quarter of the bar.
  expect([hud.ui.hp_bar.scaleX, textsIn(hud.ui)]).toEqual([0.25, ['30 级', '门卫']]);
  // The hud has to see this very object, as the new state is passed on in no other way. 3725 s is
  // 1 h, 2 min and 5 s.
  boss.state = 2;
  hud.updateView(entity);
  expect([hud.ui.hpBox.visible, textsIn(hud.ui)]).toEqual([
    false,
    ['复活倒计时:', '01:02:05', '30 级', '门卫', '已击杀'],
  ]);
});
