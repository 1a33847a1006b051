import { Image, type Node, set } from '#engine';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';
import { frames, thing } from '../../kit/things';
import { lairAfter } from '../battle/BattleView';

const gene = (icon: string, name: string, hero = '') => ({
  frame: frames[1],
  skin: `uiRes/gene/${icon}.png`,
  role_skin: hero && `uiRes/headicon/head_${hero}.png`,
  name,
  stars: true,
});

export default async function sample(): Promise<Node> {
  const badge = 'victory/26.png';
  const gains = [thing('crystal', 4, 6), thing('gears', 3, 25), thing('blade', 4), thing('elite_box', 5)];
  const genes = [gene('shell', '硬壳基因'), gene('hunter', '猎手基因', 'cike')];
  await loadPictures([gains, genes, badge]);
  const view = await show('Scenes/BossCommon/WorldBossResultView.scene', {
    vitory_wb: true,
    item_list: gains.map(({ num, ...gain }) => ({ ...gain, num: num && `x${num}` })),
    gene_list: genes,
    boss_head: 'uiRes/headicon/head_keeper.png',
    boss_name: '门卫',
    pass_owner: '长夜·铁壁指挥官',
  });
  const effect = new Image();
  effect.skin = badge;
  set(effect, { anchorX: 0.5, anchorY: 0.5, x: 375, y: 214 });
  view.addChild(effect);
  return stack(await lairAfter(), view);
}
