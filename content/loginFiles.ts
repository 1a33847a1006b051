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
