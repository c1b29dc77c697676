const { getDefaultConfig } = require('expo/metro-config');

const { EXPO_PUBLIC_SERVER_ROOT, EXPO_PUBLIC_BUCKET_ROOT } = process.env;
const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
// The addresses become part of the code: without this, what was kept from one build would bring its server into the next.
config.cacheVersion += ` ${EXPO_PUBLIC_SERVER_ROOT} ${EXPO_PUBLIC_BUCKET_ROOT}`;

// The build's date stands beside the modules: those kept from earlier builds still fit. The web build writes it into its page.
const { getRunModuleStatement } = config.serializer;
const stamp = process.env.PAGE_HAS_CODE_DATE ? '' : `globalThis.codeDateMs=${Date.now()};`;
config.serializer.getRunModuleStatement = (...module) => stamp + getRunModuleStatement(...module);

const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = (entries, build, getDependencies) => {
  if (build.platform !== 'web' && !build.dev && !EXPO_PUBLIC_SERVER_ROOT)
    throw new Error('An app for learners needs the address of its server in EXPO_PUBLIC_SERVER_ROOT');
  return getTransformOptions(entries, build, getDependencies);
};

module.exports = config;
