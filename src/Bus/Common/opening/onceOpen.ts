import { FUNC_OPEN_EVENT_KEY, type IFuncOpenEvent } from '#src/Const/playerEvents';

/** Runs something when a view of `cfg_uiview` opens to the player, the first time only. */
export function onceOpen(view: number, run: () => unknown, owner: object): void {
  const hear = ({ view_id }: IFuncOpenEvent): void => {
    if (view_id !== view) return;
    m.gEventMgr.off(FUNC_OPEN_EVENT_KEY, hear);
    run.call(owner);
  };
  m.gEventMgr.on(FUNC_OPEN_EVENT_KEY, hear);
}
