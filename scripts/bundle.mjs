import {execFileSync} from 'node:child_process';
import {mkdirSync} from 'node:fs';
import {createRequire} from 'node:module';
import path from 'node:path';

// Metro and Hermes' compiler come with React Native, in the versions that fit it.
const require = createRequire(import.meta.url);
const fromReactNative = createRequire(require.resolve('react-native/package.json'));
const Metro = createRequire(fromReactNative.resolve('@react-native/community-cli-plugin'))('metro');
const hermesCompiler = path.dirname(fromReactNative.resolve('hermes-compiler/package.json'));
const hermesc = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
}[process.platform];

/** Writes the release bundle of an entry file to `out`.bundle and its Hermes bytecode to `out`.hbc. */
export async function bundle(entry, platform, out) {
  const config = {...(await Metro.loadConfig()), reporter: {update() {}}};
  mkdirSync(path.dirname(out), {recursive: true});
  await Metro.runBuild(config, {entry, platform, bundleOut: `${out}.bundle`, dev: false, minify: true});
  execFileSync(path.join(hermesCompiler, 'hermesc', hermesc), [
    '-O',
    '-w',
    '-emit-binary',
    `-out=${out}.hbc`,
    `${out}.bundle`,
  ]);
}
