const {version} = require('@babel/runtime/package.json');

const isTest = process.env.NODE_ENV === 'test';

/** A test loads only the screens that it opens, as the bundle does by Metro's settings. */
const isScreenOfRoute = name => name.startsWith('../../page/');

module.exports = {
  presets: [
    [
      'module:@react-native/babel-preset',
      {
        // Classes stay classes, which Hermes runs. As functions, each request would take four times the room.
        unstable_transformProfile: 'hermes-stable',
        // Without the version every module copies what it imports from React.
        enableBabelRuntime: version,
        // The navigator loads colours at the start that only its badges use.
        lazyImportExportTransform: name => name === 'color' || (isTest && isScreenOfRoute(name)),
      },
    ],
  ],
};
