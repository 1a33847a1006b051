/** Place for operations on vectors that the engine lacks; there are none so far. */
export class Vector3Ext {}
