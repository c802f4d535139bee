const { createHash } = require('node:crypto');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Build settings are written into the code, so a changed setting must not meet a cached file.
const settings = Object.entries(process.env).filter(([key]) => key.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha1').update(JSON.stringify(settings.sort())).digest('hex');

// The animation player's code for browsers.
config.resolver.assetExts.push('wasm');

// Which of them a page needs shows only in the browser.
const NAVIGATION_HOOKS = /^\.\/(useBackButton|useLinking|useDocumentTitle)$/;

// The client only writes and reads queries; the package's root brings the making of whole servers along.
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

// A module is evaluated when it is first used: a start does without whatever its first screen doesn't draw.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// By a component's name, an error in the browser and the check of the phone's layout tell where to look.
config.transformer.minifierConfig.keep_fnames = true;

module.exports = config;
