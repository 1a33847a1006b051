import { expect, it, vi } from 'vitest';
import { Box, registerClass, set, stage } from '#engine';
import type { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import { letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';
import { GeneUnlockShowHeros } from './GeneUnlockShowHeros';

let arrive: ((models: readonly AnimModelCtrl[]) => void) | undefined;

/** Nothing that it is asked for has come yet. */
class SlowPreview extends UID3ModelShowComp {
  override onAwake(): void {}
  override show(): void {}
  override showBgEffect(): void {}
  override showGeneEffect(): void {}
  override playCameraAnimation(): void {}
  override showModel(...[, , cb]: Parameters<UID3ModelShowComp['showModel']>): void {
    arrive = cb;
  }
}

class Show extends GeneUnlockShowHeros {
  static override readonly ress = [];
}

it('closes for a double tap without choosing whatever lies below its button', async () => {
  await openViews();
  const choose = vi.fn();
  const below = set(new Box(), { width: stage.width, height: stage.height });
  below.on('click', () => choose(), below);
  stage.addChild(below, 0);
  const show = await m.uiMgr.showUI(GeneUnlockShowHeros);
  if (!show) throw new Error('no show');
  const { btn_close } = show.ui;
  const { x, y } = btn_close.toStage(btn_close.width / 2, btn_close.height / 2);
  await tap(x, y);
  await tap(x, y);
  expect(choose).not.toHaveBeenCalled();
  await letPass(500);
  expect(m.uiMgr.isShowing(GeneUnlockShowHeros)).toBe(false);
  await tap(x, y);
  expect(choose).toHaveBeenCalledOnce();
});

it('a hero is shown off to the end though nothing arrives, and steps in when he comes after all', async () => {
  await openViews();
  registerClass('Bus/Common/UID3ModelShowComp', SlowPreview);
  const look = { wear_unlock: 1, unlock_ac: 'skill,idle', camera: 'gene_rise' };
  Object.assign(m, {
    st: {
      table: { cfg_geneinjection: { rows: new Map([['10001', look]]) } },
      GetHeroModelRes: () => 'hero.lh',
    },
    gene_m: { getRoleGeneUnlockID: () => '10001' },
    role_m: { getRoleIdByHid: () => 1 },
  });
  const view = await m.uiMgr.showUI(Show);
  view?.onUpdateUI({ hid: 7 });
  await letPass(20_000, 200);
  expect(view?.ui.btn_close.visible).toBe(true);
  const hero = { active: false } as AnimModelCtrl;
  arrive?.([hero]);
  expect(hero.active).toBe(true);
});
