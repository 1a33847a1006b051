import { FIELD_VIEW_ID, MAIN_CITY_VIEW_ID } from '#src/Const/homeViews';
import { refuse, showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { methodOf, openingOf } from '../Common/opening/viewRows';
import type { BtnItem } from './BtnItem';

/**
 * Opens a view by its number in `cfg_uiview`, or tells the player why it is closed. `onBeforeOpen` closes what the
 * player leaves. True when the view is open; nothing for an unknown id.
 */
export async function openViewById(viewId: number, onBeforeOpen?: () => void): Promise<boolean | undefined> {
  const row = m.st.getUIViewItem(viewId);
  if (!row) {
    ELog.e(`[打开界面]MainModule_torv-> openViewById 界面数据不存在:${viewId}`);
    return undefined;
  }
  if (!m.YMain.get_is_open(viewId)) {
    showTipsDownToUp(`${row.name} 未开启${openingOf(row)}`, 24, true);
    return false;
  }
  const showModule = methodOf(row, 'showModule');
  const open = showModule ?? methodOf(row, row.openfunc);
  if (!open) {
    ELog.w(`[打开页面]${viewId},name:${row.name}`);
    return false;
  }
  if (row.view && m.uiMgr.sigUICache.get(row.view)?.isShow()) return true;
  if (viewId === MAIN_CITY_VIEW_ID) await m.battle_m.hide();
  onBeforeOpen?.();
  await open(...(showModule ? [] : (row.openParam ?? [])));
  return true;
}

/** Opens what a button leads to; completes when that is there. True unless the button is locked. */
export async function onBtnClick(item: BtnItem | undefined): Promise<boolean> {
  if (!item || item.isLock) {
    const row = item && m.st.getUIViewItem(item.cfg.view_id);
    refuse(`功能未开启${openingOf(row)}`);
    return false;
  }
  await openViewById(item.cfg.view_id);
  return true;
}

/** What the feature of a view says of its red dot; 0 when nothing waits. */
export function getViewRedDotById(viewId: number): unknown {
  const row = m.st.getUIViewItem(viewId);
  if (!row) ELog.w(`界面数据不存在:${viewId}`);
  return (row && methodOf(row, row.dotfunc)?.()) || 0;
}

/** Back to the main screen after a fight: into the city, or to the field while there is no city. */
export async function showMainScene(): Promise<void> {
  await openViewById(m.YMain.get_is_open(MAIN_CITY_VIEW_ID) ? MAIN_CITY_VIEW_ID : FIELD_VIEW_ID);
}
