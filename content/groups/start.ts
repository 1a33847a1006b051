/** What the start-up loads behind the login. */
export default {
  common: [
    'res/atlas/uiRes/common1.atlas',
    'res/atlas/uiRes/common2.atlas',
    // It has to say when the connection is lost, and cannot be fetched then.
    'Scenes/common/TipsDialog.scene',
    // Answers to a touch come at once, also on a slow line.
    'Scenes/common/WaitSign.scene',
    'AnimRes/uiAnimRes/ue/tap.atlas',
    'AnimRes/uiAnimRes/ue/loading.atlas',
  ],
  config: ['cfgs/jsonData.json'],
  fnt: ['uiRes/bmfonts/*.fnt', 'fonts/vorlane-*.woff2'],
  shader: ['shader/*'],
  // A newcomer's first story waits for nothing.
  createRole: ['Scenes/Story/Story_*.scene'],
} satisfies Record<string, string[]>;
