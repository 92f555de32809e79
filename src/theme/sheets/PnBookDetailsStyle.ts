/*
 * Styles a pager whose items are pictures, texts or films, along with its arrows, captions and
 * empty message. The first child and the film share one page size, so moving between them keeps
 * the slide's dimensions. Sizes are computed once, at module load.
 */
import { Platform, StyleSheet } from 'react-native';

import { AppColors, facesOf, height_layout as h, lifted, normalize as n, width_layout as w } from '@/theme';

import { disc, emptyList, rowCentred, text } from './fragments';

/**
 * THEME_PINK fills the controls and WHITE is their text colour, so the two need contrast.
 */
const { THEME_PINK, WHITE, DARL_GRAY } = AppColors;
/**
 * Only the "play now" label is bold; the other texts here are regular.
 */
const { regular, bold } = facesOf('english');

/** One large picture, film or slide at a time. */
const page = { width: w(100), height: h(90) };
/**
 * iOS places content at the top of the page, every other platform in its middle. `as const` keeps
 * the literal types that `justifyContent` accepts.
 */
const middle = Platform.select({ ios: 'flex-start', default: 'center' } as const);

/**
 * The progress indicator is absolute, so it takes no room in the layout, and its zIndex lifts it
 * over its siblings.
 */
export const PnBookDetailsStyle = StyleSheet.create({
  container: { flex: 1, backgroundColor: WHITE },
  bgContainerSlider: { flex: 1 },
  firstChild: { ...page, alignItems: 'center', justifyContent: middle },
  videoContainer: { ...page, justifyContent: middle },
  progressIndicator: { position: 'absolute', alignSelf: 'center', zIndex: 1, marginVertical: h(50) },

  // an empty list
  headerNoHome: emptyList(h(5)),
  textNodata: text(regular, n(14), DARL_GRAY),

  // "< Prev" and "Next >"
  prevButtonView: {
    paddingHorizontal: 17,
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: DARL_GRAY,
    borderRadius: 10,
    backgroundColor: THEME_PINK,
    ...lifted(10),
  },
  arrowFont: { ...text(regular, n(13), WHITE), textAlign: 'center' },

  // tips: a picture, a text or a film, with a caption over its lower edge
  imageTypeMainContainer: { flex: 1, marginTop: 5 },
  textTypeMainContainer: { marginTop: 15, paddingHorizontal: 10 },
  videoTypeMainContainer: { flex: 1, justifyContent: 'center' },
  vimeoTypeMainContainer: { height: h(26), overflow: 'hidden' },
  bottomDescriptionView: {
    position: 'absolute',
    bottom: 0,
    width: w(100),
    padding: 15,
    backgroundColor: 'rgba(52, 52, 52, 0.8)',
  },
  descriptionImageText: text(regular, n(14), WHITE),

  // shloka and duzir
  itemImageViewSliderSlokaChanged: { width: w(100), alignItems: 'center', paddingBottom: 22 },
  sliderArrowCircleView: { ...disc(35), opacity: 0.8, backgroundColor: THEME_PINK },
  videoPlayView: {
    ...rowCentred,
    width: w(33),
    margin: 5,
    paddingHorizontal: 5,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: THEME_PINK,
    ...lifted(3),
  },
  playNowText: { ...text(bold, n(14), WHITE), marginLeft: 8 },
});
