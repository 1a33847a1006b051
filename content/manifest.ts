/**
 * Files that are loaded together; `*` stands for any part of a name, and a layout brings all that it names. The start-up loads the groups down to
 * "createRole"; the group of a feature is called after its view and that view's id.
 */
export const groups: Readonly<Record<string, readonly string[]>> = {
  common: [
    'res/atlas/uiRes/common1.atlas',
    'res/atlas/uiRes/common2.atlas',
    // It has to say when the connection is lost, and cannot be fetched then.
    'Scenes/common/TipsDialog.scene',
    // Answers to a touch come at once, also on a slow line.
    'AnimRes/uiAnimRes/ue/tap.atlas',
    'AnimRes/uiAnimRes/ue/loading.atlas',
  ],
  config: ['cfgs/jsonData.json', 'prefab/blackBgTips.*'],
  fnt: ['uiRes/bmfonts/*.fnt', 'fonts/vorlane-*.woff2'],
  shader: ['shader/*'],
  scene: ['Scenes/Main/Outpost.scene', 'd3Res/d3Scenes/character_gene.ls'],
  createRole: [],
};

/** Files that the client asks for before it knows all names of the version: those of the login part. */
export const loginFiles = [
  'Scenes/loading/*',
  'Scenes/login/*',
  'fonts/login-*',
  'res/atlas/uiRes/loadingPre*',
  'res/atlas/uiRes/loginPre*',
  'uiRes/loadingPre/*',
  'uiRes/login*',
  'uiRes/common2/ty_lab_tip_bg.png',
  'version.json',
];
