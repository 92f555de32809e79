/*
 * Tells how large the baby is in a given week, as figures with a picture or as a sentence in the
 * reader's language. Both ways go through `sizeInWeek`, which picks one row of a table ordered by
 * week, so the picture and the fruit in the sentence come from the same row. The table's order
 * carries the meaning: no row names its week.
 */
import type { Language } from '@/domain/language';

import { portrait } from '../addresses';
import { read, words, type Words } from './words';

/**
 * Height and weight are finished text for display, with their units; values such as 'under 1 g'
 * can't be used for sums.
 */
type Size = { fruit: Words; icon: string; height: string; weight: string };

/**
 * The labelled rest tuple makes the compiler ask for all four languages in every row. Their order
 * must match what `words` is given elsewhere: English, Hindi, Gujarati, Marathi.
 */
const size = (
  icon: string,
  height: string,
  weight: string,
  ...fruit: [english: string, hindi: string, gujarati: string, marathi: string]
): Size => ({ icon, height, weight, fruit: words(...fruit) });

/** How large the baby is, from the fourth week to the fortieth. */
const SIZES = [
  size('seedling', '1 mm', 'under 1 g', 'a mustard seed', 'सरसों के दाने', 'રાઈના દાણા', 'मोहरीच्या दाण्या'),
  size('sesame', '3 mm', 'under 1 g', 'a sesame seed', 'तिल के दाने', 'તલના દાણા', 'तिळाच्या दाण्या'),
  size('pea-pod', '6 mm', 'under 1 g', 'a green pea', 'मटर के दाने', 'વટાણાના દાણા', 'मटारच्या दाण्या'),
  size('blueberries', '1.3 cm', '1 g', 'a blueberry', 'करौंदे', 'કરમદા', 'करवंदा'),
  size('beans', '1.6 cm', '1 g', 'a kidney bean', 'राजमा के दाने', 'રાજમાના દાણા', 'राजम्याच्या दाण्या'),
  size('grapes', '2.3 cm', '2 g', 'a grape', 'अंगूर', 'દ્રાક્ષ', 'द्राक्षा'),
  size('strawberry', '3.1 cm', '4 g', 'a strawberry', 'स्ट्रॉबेरी', 'સ્ટ્રોબેરી', 'स्ट्रॉबेरी'),
  size('lime', '4.1 cm', '7 g', 'a small lime', 'छोटे नींबू', 'નાના લીંબુ', 'छोट्या लिंबा'),
  size('cherries', '5.4 cm', '14 g', 'a plum', 'आलूबुखारे', 'આલુબુખાર', 'अळूबुखार'),
  size('lemon', '7.4 cm', '23 g', 'a lemon', 'बड़े नींबू', 'મોટા લીંબુ', 'मोठ्या लिंबा'),
  size('peach', '8.7 cm', '43 g', 'a peach', 'आड़ू', 'પીચ', 'पीच फळा'),
  size('red-apple', '10.1 cm', '70 g', 'an apple', 'सेब', 'સફરજન', 'सफरचंदा'),
  size('avocado', '11.6 cm', '100 g', 'an avocado', 'एवोकाडो', 'એવોકાડો', 'अ‍ॅव्होकॅडो'),
  size('pear', '13 cm', '140 g', 'a pear', 'नाशपाती', 'નાસપતી', 'नासपती'),
  size('bell-pepper', '14.2 cm', '190 g', 'a bell pepper', 'शिमला मिर्च', 'કેપ્સિકમ', 'ढोबळी मिरची'),
  size('mango', '15.3 cm', '240 g', 'a mango', 'आम', 'કેરી', 'आंब्या'),
  size('banana', '25.6 cm', '300 g', 'a banana', 'केले', 'કેળા', 'केळ्या'),
  size('carrot', '26.7 cm', '360 g', 'a carrot', 'गाजर', 'ગાજર', 'गाजरा'),
  size('potato', '27.8 cm', '430 g', 'a large potato', 'बड़े आलू', 'મોટા બટાકા', 'मोठ्या बटाट्या'),
  size('tangerine', '28.9 cm', '500 g', 'a large orange', 'बड़े संतरे', 'મોટા સંતરા', 'मोठ्या संत्र्या'),
  size('ear-of-corn', '30 cm', '600 g', 'a corn cob', 'भुट्टे', 'મકાઈ ડોડા', 'मक्याच्या कणसा'),
  size('onion', '34.6 cm', '660 g', 'a bunch of onions', 'प्याज़ के गुच्छे', 'ડુંગળીના ઝૂમખા', 'कांद्याच्या जुडी'),
  size('green-salad', '35.6 cm', '760 g', 'a head of lettuce', 'सलाद पत्ते', 'સલાડ પત્તા', 'लेट्यूसच्या गड्ड्या'),
  size('broccoli', '36.6 cm', '875 g', 'a broccoli', 'ब्रोकली', 'બ્રોકોલી', 'ब्रोकोली'),
  size('eggplant', '37.6 cm', '1 kg', 'an aubergine', 'बैंगन', 'રીંગણ', 'वांग्या'),
  size('roasted-sweet-potato', '38.6 cm', '1.2 kg', 'a sweet potato', 'शकरकंद', 'શક્કરિયા', 'रताळ्या'),
  size('leafy-green', '39.9 cm', '1.3 kg', 'a cabbage', 'पत्ता गोभी', 'કોબીજ', 'कोबीच्या गड्ड्या'),
  size('coconut', '41.1 cm', '1.5 kg', 'a coconut', 'नारियल', 'નાળિયેર', 'नारळा'),
  size('cucumber', '42.4 cm', '1.7 kg', 'a large cucumber', 'बड़े खीरे', 'મોટી કાકડી', 'मोठ्या काकडी'),
  size('pineapple', '43.7 cm', '1.9 kg', 'a pineapple', 'अनानास', 'અનાનસ', 'अननसा'),
  size('melon', '45 cm', '2.1 kg', 'a musk melon', 'खरबूजे', 'શક્કરટેટી', 'खरबुजा'),
  size('melon', '46.2 cm', '2.4 kg', 'a ripe melon', 'पके खरबूजे', 'પાકી શક્કરટેટી', 'पिकलेल्या खरबुजा'),
  size('leafy-green', '47.4 cm', '2.6 kg', 'a bunch of spinach', 'पालक के गुच्छे', 'પાલકની ઝૂડી', 'पालकाच्या जुडी'),
  size('jack-o-lantern', '48.6 cm', '2.9 kg', 'a small pumpkin', 'छोटे कद्दू', 'નાના કોળા', 'छोट्या भोपळ्या'),
  size('jack-o-lantern', '49.8 cm', '3.1 kg', 'a pumpkin', 'कद्दू', 'કોળા', 'भोपळ्या'),
  size('watermelon', '50.7 cm', '3.3 kg', 'a small watermelon', 'छोटे तरबूज', 'નાના તરબૂચ', 'छोट्या कलिंगडा'),
  size('watermelon', '51.2 cm', '3.5 kg', 'a watermelon', 'तरबूज', 'તરબૂચ', 'कलिंगडा'),
];
/**
 * The week of the table's first row. A row added or removed at the front shifts every later week
 * unless this number moves with it.
 */
const FIRST_WEEK = 4;

/**
 * Weeks outside the table get its nearest end. Week 20 gives index 16, the banana; week 2 gives
 * -2, raised to 0; week 45 gives 41, lowered to 36, the last of 37 rows. The week must be a whole
 * number, since 20.5 would find no row and the `!` hides that from the compiler.
 */
export const sizeInWeek = (week: number): Size =>
  SIZES[Math.min(Math.max(week - FIRST_WEEK, 0), SIZES.length - 1)]!;

/**
 * Leaves out the fruit's name, which needs a language; `asLargeAs` supplies it.
 */
export function babyInfo(week: number) {
  const { icon, height, weight } = sizeInWeek(week);
  return {
    baby_height: height,
    baby_weight: weight,
    thumbnail_image: portrait('baby-medium', icon),
  };
}

/**
 * The fruit names are written to fit these sentences: the English ones bring their article, and
 * the Marathi ones stand in the form that takes the ending joined directly to {fruit}. A new fruit
 * needs the same forms, not the dictionary ones.
 */
const AS_LARGE_AS = words(
  'Mom, I am as big as {fruit} now!',
  'माँ, अब मेरा आकार {fruit} जितना है!',
  'મમ્મી, હવે મારું કદ {fruit} જેટલું છે!',
  'आई, आता माझा आकार {fruit}एवढा आहे!',
);

export const asLargeAs = (week: number, language: Language) =>
  read(AS_LARGE_AS, language).replace('{fruit}', read(sizeInWeek(week).fruit, language));
