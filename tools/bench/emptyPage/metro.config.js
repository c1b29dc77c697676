const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The libraries are the app's own.
config.watchFolders = [`${__dirname}/../../../node_modules`];

module.exports = config;
