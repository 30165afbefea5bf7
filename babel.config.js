const {version} = require('@babel/runtime/package.json');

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
        lazyImportExportTransform: name => name === 'color',
      },
    ],
  ],
};
