const weights = {
  Light: 300,
  Regular: 400,
  Medium: 500,
  SemiBold: 600,
  Bold: 700,
  ExtraBold: 800,
  Black: 900,
};

const googleFonts = [
  ['roboto', 'Roboto', ['Light', 'Regular', 'Medium', 'Bold']],
  ['open-sans', 'OpenSans', ['SemiBold']],
  ['raleway', 'Raleway', ['Black']],
  [
    'noto-sans-devanagari',
    'NotoSansDevanagari',
    ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold'],
  ],
  ['noto-sans-gujarati', 'NotoSansGujarati', ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold']],
];

const embed = (fontFamily, path, weight) => ({ fontFamily, fontDefinitions: [{ path, weight }] });

/** The faces that the phone build carries, under the names by which styles ask for them; src/theme/face.web.ts lists them for the browser. */
const fonts = [
  ...googleFonts.flatMap(([name, family, styles]) =>
    styles.map((style) => {
      const cut = `${weights[style]}${style}`;
      const path = `node_modules/@expo-google-fonts/${name}/${cut}/${family}_${cut}.ttf`;
      return embed(`${family}-${style}`, path, weights[style]);
    }),
  ),
  embed('NotoSerifGujarati-Regular', 'src/assets/fonts/NotoSerifGujarati-Regular.ttf', 400),
  embed('NotoSerifGujarati-ExtraBold', 'src/assets/fonts/NotoSerifGujarati-ExtraBold.ttf', 800),
  embed('PfefferMediaeval', 'src/assets/fonts/CormorantGaramond-Title.ttf', 400),
];

module.exports = ({ config }) => ({
  ...config,
  plugins: [...(config.plugins ?? []), ['expo-font', { android: { fonts } }]],
});
