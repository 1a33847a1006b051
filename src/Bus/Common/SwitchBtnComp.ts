import { Script } from '#engine';

/** Layouts name it; it does nothing. */
export class SwitchBtnComp extends Script {}
