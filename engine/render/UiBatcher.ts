import {
  type BatchableElement,
  type BatchableMeshElement,
  type BatchableQuadElement,
  Batcher,
  type BatcherOptions,
  BatcherPipe,
  BatchGeometry,
  type Container,
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  ExtensionType,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  type HighShaderBit,
  type InstructionSet,
  roundPixelsBitGl,
  Shader,
} from 'pixi.js';

const greyBit: HighShaderBit = {
  name: 'grey',
  vertex: {
    header: 'out float vGrey;',
    end: `vGrey = step(1.5, aTextureIdAndRound.x);
      if (aTextureIdAndRound.x == 3.0) gl_Position.xy = roundPixels(gl_Position.xy, uResolution);`,
  },
  fragment: {
    header: 'in float vGrey;',
    end: 'finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(0.299, 0.587, 0.114))), vGrey);',
  },
};

/** Each vertex carries a "round pixels" flag in its last word; the second bit there says grey. */
function markGrey(element: object, words: Uint32Array, index: number, vertices: number): void {
  if (!(element as { renderable?: Container }).renderable?.grey) return;
  for (let vertex = 0; vertex < vertices; vertex++) {
    const word = index + vertex * 6 + 5;
    words[word] = (words[word] ?? 0) | 2;
  }
}

const { packQuadAttributes, packAttributes } = DefaultBatcher.prototype;

/** Draws pictures, texts and shapes, coloured and grey ones in one call. */
export class UiBatcher extends Batcher {
  static readonly extension = { type: [ExtensionType.Batcher], name: 'ui' } as const;
  override name = 'ui';
  override geometry = new BatchGeometry();
  override shader: Shader;
  protected override vertexSize = 6;

  constructor(options: BatcherOptions) {
    super(options);
    this.shader = sharedShader(this.maxTextures);
  }

  override packQuadAttributes(
    element: BatchableQuadElement,
    floats: Float32Array,
    words: Uint32Array,
    index: number,
    textureId: number,
  ): void {
    packQuadAttributes.call(this as never, element as never, floats, words, index, textureId);
    markGrey(element, words, index, 4);
  }

  override packAttributes(
    element: BatchableMeshElement,
    floats: Float32Array,
    words: Uint32Array,
    index: number,
    textureId: number,
  ): void {
    packAttributes.call(this as never, element as never, floats, words, index, textureId);
    markGrey(element, words, index, element.attributeSize);
  }
}

let shader: Shader | null = null;

function sharedShader(maxTextures: number): Shader {
  const bits = [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, greyBit];
  shader ??= new Shader({
    glProgram: compileHighShaderGlProgram({ name: 'ui', bits }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  });
  return shader;
}

/** Sends everything to the one batcher, so that nothing breaks the draw call. */
export class UiBatchPipe extends BatcherPipe {
  override addToBatch(element: BatchableElement, instructions: InstructionSet): void {
    element.batcherName = 'ui';
    super.addToBatch(element, instructions);
  }
}
