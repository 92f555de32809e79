/*
 * Draws one letter for each language of the app, in a plain and a selected look. The outlines are
 * data, and two factories, `plain` and `selected`, turn each of them into a component. The
 * factories run once, when the module loads, so each icon keeps the same component type from
 * render to render.
 */
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

import { AppColors } from '@/theme';

/**
 * `width` and `height` are both the natural size and the units of the path: they become the
 * `viewBox`, so a new outline must fit between 0 and these numbers or it is cut off.
 */
interface Letter {
  width: number;
  height: number;
  d: string;
}

/**
 * Straight lines only, in three closed parts. The outline fills its box from edge to edge, from 0
 * to 29.
 */
const english = {
  width: 29,
  height: 32,
  d: 'M15.3 4.3L5.8 31.9L0 31.9L12 0.1L15.7 0.1L15.3 4.3ZM23.2 31.9L13.7 4.3L13.3 0.1L17 0.1L29 31.9L23.2 31.9ZM22.8 20.1L22.8 24.5L5.4 24.5L5.4 20.1L22.8 20.1Z',
};

/**
 * From here on the outlines also have curves. This one runs from 0.6 to 37.4 across, which leaves
 * the same margin on both sides of its 38 units.
 */
const hindi = {
  width: 38,
  height: 30,
  d: 'M32.6 4.4L32.6 30L28 30L28 4.4L24.7 4.4L24.7 0.5L37.4 0.5L37.4 4.4L32.6 4.4ZM13.9 0Q16.7 0 18.5 0.9Q20.2 1.9 21 3.5Q21.8 5.1 21.8 7Q21.8 10.4 19.2 12.6Q16.6 14.7 10.9 15.2L10.1 11.3Q12.9 11 14.4 10.5Q16 9.9 16.6 9.1Q17.2 8.3 17.2 7.1Q17.2 5.6 16.3 4.8Q15.4 4 13.6 4Q12 4 10.5 4.4Q9 4.9 7.5 5.8L6.1 1.9Q7.8 1 9.7 0.5Q11.7 0 13.9 0ZM22.5 19.7Q22.5 23.3 20.2 25.3Q17.9 27.2 14.1 27.2Q11.2 27.2 8.9 26Q6.5 24.7 4.5 21.8Q2.5 18.8 0.6 13.8L4.5 12.1Q6.4 17.6 8.6 20.4Q10.7 23.2 13.7 23.2Q15.7 23.2 16.8 22.2Q18 21.1 18 19.2Q18 17.2 16.6 15.8Q15.2 14.3 13.4 13.2L15.7 12.4L18.1 12.1Q18.8 12.6 19.6 13.4Q20.4 14.1 20.8 14.9L21.3 15.7Q21.9 16.6 22.2 17.6Q22.5 18.6 22.5 19.7ZM23.3 13.3Q25 13.3 26.8 12.9Q28.6 12.6 30.5 11.7L30.6 15.9Q29 16.6 27.4 16.9Q25.9 17.1 24.2 17.1Q22.9 17.1 21.5 16.9Q20.1 16.7 18.7 16.3L17.9 13.3L18.2 12.6Q19.4 13 20.7 13.1Q22 13.3 23.3 13.3Z',
};

/**
 * Runs from 0.5 to 43.5 across, so it too sits in the middle of its box.
 */
const gujarati = {
  width: 44,
  height: 30,
  d: 'M16.2 25Q13.9 25 11.9 24.3Q9.9 23.7 8.1 22.1Q6.3 20.5 4.8 17.9L5.9 14.6Q8.6 14.2 10.5 12.7Q12.3 11.1 12.3 8.7Q12.3 6.5 11 5.3Q9.7 4.2 6.9 4.2Q5.8 4.2 4.5 4.5Q3.2 4.7 2 5.3L0.5 1.4Q1.9 0.8 3.6 0.4Q5.4 0 7.2 0Q10.4 0 12.5 1Q14.7 2.1 15.8 4.1Q17 6 17 8.8Q17 11.6 15.4 13.8Q13.7 16 11.1 17.3Q8.4 18.5 5 18.5Q3.6 18.5 2.7 18.1Q1.7 17.7 1.2 17Q0.7 16.2 0.7 15.2Q0.7 14 1.5 13.2Q2.3 12.4 3.9 12.4Q5.5 12.4 6.6 13Q7.7 13.6 8.8 15L9.4 16.9Q10.5 18.9 12.2 19.9Q13.9 20.8 15.9 20.8Q17.8 20.8 19.1 20.3Q20.4 19.8 21.3 18.8Q22.5 17.4 22.9 15.5Q23.2 13.7 23.2 11L23.2 7.8L28 8.3L28 12.5Q28 16.5 26.6 19.3Q25.2 22.1 22.5 23.5Q19.9 25 16.2 25ZM30.6 19Q29.4 19 28.1 18.5Q26.9 18.1 25.8 16.7Q24.8 15.4 24.1 13L27.4 11.8Q27.8 13.4 28.6 14.1Q29.4 14.8 30.6 14.8Q32.2 14.8 33.5 13.9Q34.7 13 35.8 11.4L36.7 16.1Q35.6 17.4 34.2 18.2Q32.8 19 30.6 19ZM42.3 30Q39.9 30 38.4 29.5Q36.9 29 36.1 28Q35.3 27.1 34.9 25.8Q34.5 24.5 34.5 22.2L34.5 0L39.3 0.5L39.3 21.9Q39.3 23.2 39.5 23.8Q39.6 24.5 39.9 24.9Q40.5 25.5 41.4 25.6Q42.3 25.8 43.5 25.8L43.1 30L42.3 30Z',
};

/**
 * The widest box, with 2.5 units free on the left and on the right.
 */
const marathi = {
  width: 45,
  height: 30,
  d: 'M2.5 4.2L2.5 0L42.5 0L42.5 4.2L33.3 4.2L33.3 12.1L28.4 12.1L28.4 4.2L2.5 4.2ZM22.2 19Q20.1 16.6 18.4 15.4Q16.7 14.2 14.7 14.2Q12.6 14.2 11.1 15.5Q9.7 16.8 9.7 20Q9.7 22.1 10.3 23.4Q10.9 24.6 11.9 25.2Q12.8 25.7 14 25.7Q15.2 25.7 16.2 25.2Q17.2 24.7 18 23.5Q18.8 22.4 19.4 20.6L20.4 17.8Q21.5 14.8 22.9 13.1Q24.3 11.4 26.3 10.7Q28.2 10 30.5 10Q33.2 10 35.2 11.1Q37.2 12.3 38.4 14.5Q39.6 16.8 39.6 20Q39.6 23 38.5 25.2Q37.3 27.5 35.2 28.7Q33.2 30 30.3 30Q27.1 30 24.7 28.6Q22.4 27.3 20 24.7L22.1 21Q24.1 23.3 25.8 24.5Q27.6 25.7 29.6 25.7Q31.6 25.7 33.1 24.4Q34.6 23.1 34.6 19.8Q34.6 16.7 33.3 15.5Q32.1 14.2 30.3 14.2Q29.1 14.2 28 14.7Q27 15.2 26.2 16.4Q25.4 17.5 24.8 19.4L23.7 22.2Q22.7 25.1 21.4 26.8Q20 28.5 18.1 29.3Q16.3 30 13.8 30Q11.2 30 9.2 28.9Q7.1 27.7 5.9 25.5Q4.7 23.2 4.7 19.8Q4.7 16.8 5.9 14.6Q7 12.4 9.1 11.2Q11.3 10 14 10Q16.2 10 17.9 10.6Q19.6 11.1 21.2 12.3Q22.7 13.5 24.3 15.3L22.2 19Z',
};

/**
 * The gradient is measured on the letter's own box, so it runs from its left edge to its right,
 * slightly downwards, whatever the size. The id "letter" is shared by the plain icons, which works
 * because they define the same gradient; a letter with other colours would need an id of its own.
 */
const plain = ({ width, height, d }: Letter) =>
  function LanguageIcon(props: SvgProps) {
    // `props` come last, so a caller's size replaces the natural one while the `viewBox` stays.
    // The letter is then scaled to fit and centred, not stretched: 29 by 32 in a square of 34
    // grows by 34 / 32, and 38 by 30 in a square of 38 keeps its size with 4 free above and below.
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} aria-hidden {...props}>
        <Defs>
          <LinearGradient id="letter" x1="0" y1="0" x2="1" y2="0.3">
            <Stop offset="0" stopColor={AppColors.accent23} />
            <Stop offset="1" stopColor={AppColors.todayText} />
          </LinearGradient>
        </Defs>
        <Path d={d} fill="url(#letter)" />
      </Svg>
    );
  };

/**
 * One flat light colour, because the selected tile in `LanguageSheet` is itself painted with the
 * two colours of the plain letter's gradient, and a letter in those would be lost on it.
 */
const selected = ({ width, height, d }: Letter) =>
  function LanguageIconSelected(props: SvgProps) {
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} aria-hidden {...props}>
        <Path d={d} fill="#FAF9F8" />
      </Svg>
    );
  };

/** A letter of each language, for the choice between them. */
export const LanguageIconEnglish = plain(english);
export const LanguageIconEnglishSelected = selected(english);
export const LanguageIconHindi = plain(hindi);
export const LanguageIconHindiSelected = selected(hindi);
export const LanguageIconGujarati = plain(gujarati);
export const LanguageIconGujaratiSelected = selected(gujarati);
export const LanguageIconMarathi = plain(marathi);
export const LanguageIconMarathiSelected = selected(marathi);
