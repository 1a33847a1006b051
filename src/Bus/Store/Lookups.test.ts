import { afterEach, describe, expect, it, vi } from 'vitest';
import { smallStore } from '../../../test/smallStore';

afterEach(() => vi.restoreAllMocks());

const muteErrors = () => vi.spyOn(ELog, 'e').mockImplementation(() => {});

describe('rows', () => {
  it('are found by number and by text, and are the same for every caller', () => {
    const st = smallStore({ cfg_item: { 12: { name: '绳索' } } });
    expect(st.GetItemData(12)).toBe(st.GetItemData('12'));
    expect([st.GetItemData(), st.GetItemName(13), st.GetItemSort(13)]).toEqual([undefined, '', undefined]);
  });

  it('are none before the data file has been read', () => {
    const st = smallStore({});
    st.open({});
    expect([st.GetItemData(1), st.getAllItem().size, st.getMaskWord()]).toEqual([undefined, 0, '']);
  });
});

describe('texts', () => {
  it('fall back to the id, and to the text for unknown errors', () => {
    const log = muteErrors();
    const st = smallStore({
      cfg_language: { 10101: { zh: '确定' } },
      cfg_error: { 21: { errorMsg: '钻石不足' }, 22: { errorMsg: '' } },
      cfg_general: { 5: { value: 0 } },
    });
    expect([st.getLanguage(10101), st.getLanguage(7), st.getLanguage(7)]).toEqual(['确定', '7', '7']);
    expect(log).toHaveBeenCalledTimes(1);
    expect([21, 22, 23].map(st.errorCodeTips, st)).toEqual(['钻石不足', '未知错误！', '未知错误！']);
    expect([st.generalCfg(5), st.generalCfg(6)]).toEqual([0, undefined]);
  });
});

describe('heroes', () => {
  const st = smallStore({
    cfg_hero: {
      1: { model_id: 10, occupation_icon: 'own.png' },
      999: { model_id: 11 },
      1000: { model_id: 12 },
    },
    cfg_mode: { 10: { url: 'a.lh', headicon: 'a.png', bodyTextureUrl: 'body.png' }, 11: { url: 'b.lh' } },
    cfg_monster: { 5: { profession: 1 }, 6: { profession: 999 }, 7: { profession: 1000 } },
  });

  it('below 1000 can be chosen by the player', () => {
    expect([...st.GetAllHeroData().keys()]).toEqual(['1', '999']);
    expect(st.GetAllHeroData()).toBe(st.GetAllHeroData());
  });

  it('lend monsters their looks; a broken chain gives none', () => {
    muteErrors();
    expect([5, 6, 7, 8].map((id) => st.getMonsterHeadIcon(id))).toEqual(['uiRes/headicon/a.png', '', '', '']);
    expect([5, 6, 7].map((id) => st.getMonsterBodyPic(id))).toEqual([
      'hero_pics/body.png',
      undefined,
      undefined,
    ]);
    expect([1, 999, 1000].map((id) => st.GetHeroModelRes(id))).toEqual([
      'd3Res/d3Models/a.lh',
      'd3Res/d3Models/b.lh',
      undefined,
    ]);
    expect(st.GetHeroHeadRes(999)).toBeUndefined();
  });

  it('prefer the icon of their class', () => {
    expect([st.getHeroClassIcon(), st.getHeroClassIcon('x.png'), st.getHeroClassIcon('x.png', 1)]).toEqual([
      'uiRes/common1/cj_icon_tanke.png',
      'uiRes/common1/x.png',
      'uiRes/common1/own.png',
    ]);
  });

  it.each([
    ['白狼', '夜行者白狼'],
    ['灰白狼', undefined],
  ])('get names of at most five characters: 夜行者 + %s', (name_last, name) => {
    const rows = { 1: { name_first: '夜行者' }, 2: { name_last }, 3: {} };
    const st = smallStore({ cfg_nameaccount: rows, cfg_namerole: { 1: {}, 2: {}, 3: {} } });
    vi.spyOn(ELog, 'i').mockImplementation(() => {});
    let draws = 0;
    // Each attempt draws row 2 for the last half, then row 1 for the first.
    vi.spyOn(Math, 'random').mockImplementation(() => (draws++ % 2 === 0 ? 0.6 : 0.9));
    expect([st.getRoleName(), st.getName()]).toEqual([name, name]);
  });
});

describe('drop groups', () => {
  const st = smallStore({
    cfg_item: { 1: { src: 'a.png', rare: 9 }, 2: { src: 'b.png', rare: 2 } },
    cfg_gene: { 5: { icon: 'g.png' }, 6: { icon: 'h.png', role_limit: 1 } },
    cfg_hero: { 1: { model_id: 1 } },
    cfg_mode: { 1: { headicon: 'head.png' } },
    cfg_drop: {
      1: { show_item: [[1, 5]], package_id: [7] },
      2: { package_id: [7, 9, 8] },
      3: {},
      4: { package_id: [7] },
      5: {
        show_item: [[404, 1]],
        show_gene: [
          [5, 1, 2, 3],
          [6, 1, 1, 1],
        ],
      },
    },
    cfg_dropPackage: { 7: { type: 3, item: [[1, 1]], genome: [[5, 1, 1, 1]] }, 8: { item: [[2, 1]] } },
  });

  it('read their packages only when they name nothing themselves', () => {
    expect(st.getGiftAllItemsAndGenes(1)).toEqual({ items: [[1, 5]], genes: undefined });
    expect(st.getGiftAllItemsAndGenes(2)).toEqual({
      items: [
        [1, 1],
        [2, 1],
      ],
      genes: [[5, 1, 1, 1]],
    });
    expect(st.getGiftAllItemsAndGenes(3)).toEqual({ items: undefined, genes: undefined });
    expect([1, 2, 3, 4].map((id) => st.getGiftType(id))).toEqual([3, 0, 0, 3]);
  });

  it('show each reward with frame and class, and leave out what has no row', () => {
    const log = muteErrors();
    expect(st.getDetailAllItems(2)).toEqual([
      { id: 1, icon: 'a.png', rareFrame: 'uiRes/headicon/rare_00.png', num: 1 },
      { id: 2, icon: 'b.png', rareFrame: 'uiRes/headicon/ty_quality_blue.png', num: 1 },
    ]);
    expect(st.getDetailAllItemsAndGenes(5)).toEqual({
      items: [],
      genes: [
        { id: 5, icon: 'g.png', rareFrame: '', star: 1, lv: 2, num: 3, roleLimitIcon: '' },
        {
          id: 6,
          icon: 'h.png',
          rareFrame: '',
          star: 1,
          lv: 1,
          num: 1,
          roleLimitIcon: 'uiRes/headicon/head.png',
        },
      ],
    });
    expect(log).toHaveBeenCalledTimes(1);
  });
});

describe('ladders', () => {
  const step = (lvl: number, count: number) => ({ lvl, count });
  const st = smallStore({
    cfg_itemequiphigh: {
      0: step(0, 0),
      1: step(0, 0),
      2: step(1, 2),
      3: step(1, 2),
      4: step(2, 4),
      5: step(2, 4),
    },
    cfg_melting: { 1: { melting: 10 }, 2: { melting: 20 }, 3: { melting: 30 }, 4: { melting: 0 } },
  });

  it('tell how many top attributes a level needs', () => {
    expect([0, 2, 4].map((count) => st.getSuperMasterRank(count))).toEqual([0, 1, 2]);
    expect([
      st.getSuperMasterNextNum(0, 1),
      st.getSuperMasterNextNum(3, 2),
      st.getSuperMasterNextNum(5, 3),
    ]).toEqual([2, 4, -1]);
    expect([0, 3, 5].map((count) => st.getSuperMasterCurNum(count))).toEqual([undefined, 2, 4]);
  });

  it.each([
    [9, 0],
    [10, 1],
    [30, 2],
    [59, 2],
    [1000, 3],
  ])('pay %i experience for %i levels of the furnace', (experience, levels) => {
    expect(st.getAddRank(1, experience)).toBe(levels);
  });
});

describe('genes and recipes', () => {
  it('go by class and tier; a gap ends the tiers', () => {
    const st = smallStore({
      cfg_geneunlock: { 120001: { lv: 1 }, 120002: { lv: 2, skill: [9] }, 120004: { lv: 4 } },
      cfg_geneaffinity: { 120000: { affinity_need: 5 } },
    });
    expect(st.getAllTalentSkills(12).map((tier) => tier.lv)).toEqual([1, 2]);
    expect([st.getCurLockSkill(12, 1), st.getCurLockSkill(12, 2)]).toEqual([[9], undefined]);
    expect([st.getGeneAffineExpLimit(0, 12), st.getGeneAffineItem(undefined, 12)]).toEqual([5, undefined]);
    expect(st.getGeneUnlockItem(12, 0)).toBeUndefined();
  });

  it('are listed tab by tab, each run of rows anew', () => {
    const row = (open_id: number, sort: number) => ({ open_id, sort });
    const st = smallStore({
      cfg_compoundAll: { 1: row(0, 9), 2: row(1, 5), 3: row(1, 3), 4: row(2, 5), 5: row(1, 4) },
    });
    const ids = (rows: readonly { id: number }[]) => rows.map(({ id }) => id);
    expect(st.getComposeAllDataSortByType().map(ids)).toEqual([[3, 5, 2], [4], [3, 5, 2]]);
    expect(ids(st.getSynTheticAllData())).toEqual([1, 2, 4, 5, 3]);
  });
});

describe('instances, activities and shops', () => {
  it('answer with the row that counts', () => {
    const st = smallStore({
      cfg_instance: {
        1: {
          reborn_time: [
            [1, 10],
            [3, 30],
          ],
        },
        2: {},
      },
      cfg_quickbattle: { 1: { time: 60 } },
      cfg_activity: { 4: { type: 1 }, 3: { type: 1 } },
      cfg_signIn: { 1: {}, 2: { add_award: [1, 1] } },
      cfg_marketItemgene: { 1: {} },
      cfg_marketGift: { 1: {} },
      cfg_mysterystoregoods: { 1: { name: '晶核' } },
      cfg_timeLimlitedGift: { 1: { mid: 405 } },
      cfg_mysterystore: { 3: {}, 1: {}, 2: {} },
    });
    expect([st.getCopyMaxRebornNum(1), st.getCopyMaxRebornNum(2)]).toEqual([3, undefined]);
    expect(st.getQuickBattleData(55)?.time).toBe(60);
    expect([st.getActivityData(1)?.id, st.getActivityData(2)]).toEqual([3, undefined]);
    expect(st.getCumulative().map((day) => day.id)).toEqual([2]);
    expect(st.getShopTableByType(0, 1)).toBe(st.getShopTableByType(2, 1));
    expect([st.getShopTableByType(4, 1), st.getShopTableByType(5, 1)]).toEqual([
      { id: 1, name: '晶核' },
      undefined,
    ]);
    expect([st.getTimeLimlitedGiftMidById(1), st.getTimeLimlitedGiftMidById(2)]).toEqual([405, 406]);
    expect(st.getAllMallIds()).toEqual([1, 2, 3]);
  });
});
