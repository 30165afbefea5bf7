const {readFileSync} = require('node:fs');
const {getDefaultConfig} = require('@react-native/metro-config');

module.exports = {
  ...getDefaultConfig(__dirname),
  // Metro keeps transformed files and would not notice that Babel's settings changed.
  cacheVersion: readFileSync(`${__dirname}/babel.config.js`, 'utf8'),
};
