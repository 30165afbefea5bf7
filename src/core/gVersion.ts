/** The version of this script, as the host and the back end know it. The host reads the keys in this order. */
export const gVersion = {
  versionCode: 7144,
  aliasName: 'bundle',
  pluginPackageName: 'com.kovo.moxan.single',
};
