const { createHash } = require('node:crypto');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const defineAtFirstUse = require('./scripts/defineAtFirstUse');

const config = getDefaultConfig(__dirname);

// Settings are compiled into the code, so a changed one must not meet a cached file.
const settings = Object.entries(process.env).filter(([key]) => key.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha1').update(JSON.stringify(settings.sort())).digest('hex');

// The animation player's WebAssembly for browsers.
config.resolver.assetExts.push('wasm');

// Replaced by `preview/navigationHooks.js`, as only the browser knows which of them a page needs.
const NAVIGATION_HOOKS = /^\.\/(useBackButton|useLinking|useDocumentTitle)$/;

// The client only needs queries; the package's root would also load the code for servers.
const SMALLER_PARTS = { graphql: 'graphql/language' };

config.resolver.resolveRequest = (context, name, platform) => {
  const moduleName = SMALLER_PARTS[name] ?? name;
  const isChosenLater =
    platform === 'web' &&
    NAVIGATION_HOOKS.test(moduleName) &&
    context.originModulePath.includes('@react-navigation/native/');
  return context.resolveRequest(
    context,
    isChosenLater ? join(__dirname, 'preview/navigationHooks.js') : moduleName,
    platform,
  );
};

// Loads each module at its first use, so that the start skips everything that its first screen doesn't draw.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

config.serializer.customSerializer = defineAtFirstUse(config.serializer.customSerializer);

// Keeps the components' names for errors in the browser, and for the check of the phone's layout.
config.transformer.minifierConfig.keep_fnames = true;

module.exports = config;
