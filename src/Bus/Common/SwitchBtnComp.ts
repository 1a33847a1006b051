import { Script } from '#engine';

/** Kept for layouts from outside that name it; it does nothing. */
export class SwitchBtnComp extends Script {}
