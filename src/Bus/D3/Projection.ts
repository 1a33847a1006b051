import { Script3D } from '#d3';

/** Marks projected pictures in 3D files; it does nothing by itself. */
export class Projection extends Script3D {}
