import devanagariLight from '@expo-google-fonts/noto-sans-devanagari/300Light/NotoSansDevanagari_300Light.ttf';
import devanagariRegular from '@expo-google-fonts/noto-sans-devanagari/400Regular/NotoSansDevanagari_400Regular.ttf';
import devanagariMedium from '@expo-google-fonts/noto-sans-devanagari/500Medium/NotoSansDevanagari_500Medium.ttf';
import devanagariSemiBold from '@expo-google-fonts/noto-sans-devanagari/600SemiBold/NotoSansDevanagari_600SemiBold.ttf';
import devanagariBold from '@expo-google-fonts/noto-sans-devanagari/700Bold/NotoSansDevanagari_700Bold.ttf';
import devanagariExtraBold from '@expo-google-fonts/noto-sans-devanagari/800ExtraBold/NotoSansDevanagari_800ExtraBold.ttf';
import gujaratiLight from '@expo-google-fonts/noto-sans-gujarati/300Light/NotoSansGujarati_300Light.ttf';
import gujaratiRegular from '@expo-google-fonts/noto-sans-gujarati/400Regular/NotoSansGujarati_400Regular.ttf';
import gujaratiMedium from '@expo-google-fonts/noto-sans-gujarati/500Medium/NotoSansGujarati_500Medium.ttf';
import gujaratiSemiBold from '@expo-google-fonts/noto-sans-gujarati/600SemiBold/NotoSansGujarati_600SemiBold.ttf';
import gujaratiBold from '@expo-google-fonts/noto-sans-gujarati/700Bold/NotoSansGujarati_700Bold.ttf';
import openSansSemiBold from '@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf';
import ralewayBlack from '@expo-google-fonts/raleway/900Black/Raleway_900Black.ttf';
import robotoLight from '@expo-google-fonts/roboto/300Light/Roboto_300Light.ttf';
import robotoRegular from '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf';
import robotoMedium from '@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf';
import robotoBold from '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf';
import flags from 'country-flag-emoji-polyfill/dist/TwemojiCountryFlags.woff2';

import title from '@/assets/fonts/CormorantGaramond-Title.ttf';
import emoji from '@/assets/fonts/NotoColorEmoji-Few.woff2';
import signs from '@/assets/fonts/NotoSansSymbols-Few.woff2';
import gujaratiSerifExtraBold from '@/assets/fonts/NotoSerifGujarati-ExtraBold.ttf';
import gujaratiSerifRegular from '@/assets/fonts/NotoSerifGujarati-Regular.ttf';

const files: Record<string, string> = {
  'Roboto-Light': robotoLight,
  'Roboto-Regular': robotoRegular,
  'Roboto-Medium': robotoMedium,
  'Roboto-Bold': robotoBold,
  'OpenSans-SemiBold': openSansSemiBold,
  'Raleway-Black': ralewayBlack,
  'NotoSansDevanagari-Light': devanagariLight,
  'NotoSansDevanagari-Regular': devanagariRegular,
  'NotoSansDevanagari-Medium': devanagariMedium,
  'NotoSansDevanagari-SemiBold': devanagariSemiBold,
  'NotoSansDevanagari-Bold': devanagariBold,
  'NotoSansDevanagari-ExtraBold': devanagariExtraBold,
  'NotoSansGujarati-Light': gujaratiLight,
  'NotoSansGujarati-Regular': gujaratiRegular,
  'NotoSansGujarati-Medium': gujaratiMedium,
  'NotoSansGujarati-SemiBold': gujaratiSemiBold,
  'NotoSansGujarati-Bold': gujaratiBold,
  'NotoSerifGujarati-Regular': gujaratiSerifRegular,
  'NotoSerifGujarati-ExtraBold': gujaratiSerifExtraBold,
  PfefferMediaeval: title,
};

const scripts = [
  { name: 'Devanagari', letters: 'U+0900-097F, U+1CD0-1CFF, U+A8E0-A8FF' },
  { name: 'Gujarati', letters: 'U+0A80-0AFF' },
];

const rule = (name: string, file: string | undefined, letters = 'U+0-10FFFF', needs = '') =>
  `@font-face{font-family:"${name}";src:url("${file}")${needs};font-display:swap;unicode-range:${letters}}`;

const rangeOf = (letters: string) =>
  [...letters].map((each) => `U+${each.codePointAt(0)!.toString(16)}`).join();

/** Not every system has flags, signs and emoji. The two small files hold just those that the app's texts use. */
const symbolsFor = (name: string) => [
  rule(name, flags, 'U+1F1E6-1F1FF'),
  rule(name, signs, rangeOf('→↔⇄✓✔✕⦿')),
  // A browser that can't draw this kind of coloured letter keeps the system's.
  rule(name, emoji, rangeOf('⚖✅✨❤🌍🌙🎉🎯👆💪📊📋📖🖼🙏🛡🤰🥰🥳🧘🧠'), ' tech(color-COLRv1)'),
];

/** A script that a face lacks comes from that script's own face of the same weight, as the phone does it. */
const rulesFor = ([name, file]: [string, string]) => {
  const [family, weight = 'Regular'] = name.split('-');
  const helper = (from: string, letters: string) =>
    rule(name, files[`${from}-${weight}`] ?? files[`${from}-Bold`], letters);
  const lacking = scripts.filter((script) => !name.includes(script.name));
  return [
    rule(name, file),
    ...lacking.map((script) => helper(`NotoSans${script.name}`, script.letters)),
    // It has no Latin letters, and digits that would not go with Roboto's.
    ...(family === 'NotoSerifGujarati' ? [helper('Roboto', 'U+30-39, U+41-5A, U+61-7A, U+C0-24F')] : []),
    ...symbolsFor(name),
  ];
};

/** Also for pages inside the app's own. The browser fetches a file only when one of its letters is shown. */
export const faceRules = Object.entries(files).flatMap(rulesFor).join('\n');

const sheet = document.createElement('style');
sheet.textContent = faceRules;
document.head.append(sheet);

/** Until a face has arrived, text shows in the system's own sans-serif instead of the browser's default serif. */
export const face = (name: string): string => `${name}, System`;
