module.exports = {
  presets: [
    // Classes stay classes, which Hermes runs. As functions, each request would take four times the room.
    ['module:@react-native/babel-preset', {unstable_transformProfile: 'hermes-stable'}],
  ],
};
