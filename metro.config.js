const { getDefaultConfig } = require('expo/metro-config');
const { writeFileSync } = require('node:fs');
const { relative } = require('node:path');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2');

// The build writes these settings into the code, so code kept from a build with other ones must not be used again.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// The browser build sorts the modules that screens share, and for that asks which file has which number.
const MODULE_LIST = process.env.MODULE_LIST;
if (MODULE_LIST) {
  const numbers = {};
  const { createModuleIdFactory } = config.serializer;
  config.serializer.createModuleIdFactory = () => {
    const numberOf = createModuleIdFactory();
    return (file, ...rest) => (numbers[relative(__dirname, file)] = numberOf(file, ...rest));
  };
  process.on(
    'exit',
    () => Object.keys(numbers).length && writeFileSync(MODULE_LIST, JSON.stringify(numbers)),
  );
}

module.exports = config;
