/*
 * Builds one table of styles when the module is first loaded, so sizes and platform choices are
 * worked out a single time and stay as they were if the window later changes. Values come from the
 * theme's colours, faces and scalers, pass through the shared fragments and the local bases above
 * the table, and end as named entries. Entries are put together by spreading, where a later key
 * replaces an earlier one, so the order inside each object decides the result. Several names point
 * to the same base; an edit to a base reaches all of them, while an edit to an entry stays local.
 */
import { Platform, StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  facesOf,
  height_layout as h,
  lifted,
  normalize as n,
  scale as s,
  screenWidth,
  verticalScale as vs,
  width_layout as w,
} from '@/theme';

import {
  cardShadow,
  centred,
  disc,
  emptyList,
  row,
  rowApart,
  rowCentred,
  softShadow,
  square,
  text,
} from './fragments';

/**
 * The names must match the palette's keys letter for letter, DARL_GRAY included, or the value is
 * undefined. LIGHT_GRAY here and AppColors.light_gray further down are two separate keys that
 * differ only in case. BLACK and red_color are also glued to a two-digit alpha suffix below, which
 * gives a valid colour only while they are six-digit hex strings.
 */
const {
  THEME_PINK,
  LIGHT_PINK,
  WHITE,
  BLACK,
  DARL_GRAY,
  LIGHT_GRAY,
  VERY_LIGHT_GRAY,
  GREEN,
  red_color,
  GOODIES_WATER_BLUE,
} = AppColors;
/**
 * Used by expireEventText alone; the other texts in this sheet take their face from facesOf.
 */
const { FONT_FAMILY_ARIAL: arial } = AppFonts;
/**
 * The language is the literal 'english' and is read once at load, so these faces do not follow a
 * later change of language. A component showing another script has to lay its own fontFamily over
 * the style. Weight is chosen by picking a face, not by adding fontWeight.
 */
const { regular, bold, w300, w400, w700 } = facesOf('english');

/**
 * With all four edges at 0 and no size, the view takes the full size of its parent and follows it
 * when it grows. blurTextContainer and lockedView lie over their content this way without pushing
 * it aside. The const assertion keeps 'absolute' a literal type, which the style types demand; a
 * plain string would be refused.
 */
const cover = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
/**
 * Besides filling whole pages, this serves as an equal or proportional share of a row. In
 * pnBookFlexContainer the picture side has flex 1 from here and the text side flex 2, so a row 300
 * wide is split into 100 and 200. Changing the flex value therefore shifts that split too.
 */
const page = { flex: 1, ...centred };
/**
 * Gives no edge, so every user adds its own. The margin still counts on an absolute view: top 0
 * and left 0 place it 15 in from both sides of the corner. With left and right both 0 it stretches
 * instead, and in a parent 200 wide it becomes 170.
 */
const pinned = { position: 'absolute', margin: 15, ...centred } as const;
/**
 * Returns offset, radius and opacity, but neither a colour nor an elevation. Users either set
 * shadowColor beside it, as babyMoveImage does, or hand the result to lifted as its third
 * argument. Negative numbers throw the shadow up and to the left, so shadowTo(-3, -3, 12) falls on
 * the opposite side from shadowTo(0, 6, 8), which drops straight down.
 */
const shadowTo = (width: number, height: number, shadowRadius: number) => ({
  shadowOffset: { width, height },
  shadowRadius,
  shadowOpacity: 0.3,
});

/**
 * Leaves the height out because the bars differ: headerHeight, h(8) and h(11) are added by the
 * entries. Without a height the bar would shrink to its content, and justifyContent would have no
 * spare room in which to centre it.
 */
const header = { alignSelf: 'stretch', justifyContent: 'center', backgroundColor: WHITE } as const;
/**
 * Shared by headerContainer and headerContainerNew so that both bars are equally tall and one can
 * take the other's place without moving the page below. The default branch serves each platform
 * other than iOS.
 */
const headerHeight = Platform.select({ ios: h(16), default: h(15) });
/**
 * The clip is what makes a square picture inside come out round, since a border radius on the
 * parent alone does not cut its children. It is spread last, so it holds whatever disc sets. Plain
 * disc is used where nothing needs cutting, as in moreToolsRound.
 */
const clippedDisc = (size: number) => ({ ...disc(size), overflow: 'hidden' }) as const;
/**
 * Names a border colour but no width, and a border of width 0 is not drawn. Only
 * roundShapeHeadMarginDemoBorder adds borderWidth 2. React Native counts the border inside the
 * size, so both variants measure 55 and the ring leaves 51 for the content; switching between them
 * does not shift the neighbours.
 */
const framedDisc = { ...disc(55), borderColor: THEME_PINK };
/**
 * tintColor repaints every opaque pixel white, so only the picture's outline matters, not its own
 * colours. topArrowImgDown adds half a turn, which lets a single picture point either way.
 */
const arrow = { ...square(20), tintColor: WHITE };

/**
 * A radius of half the side turns the square into a circle, so 10 and 5 have to change together.
 * It has no fill: activeIndicator and inactiveIndicator hold nothing but a colour and are meant to
 * be laid over it. With 5 on either side from indicatorWrapper, neighbouring dots stand 10 apart.
 */
const dot = { ...square(10), borderRadius: 5 };
/**
 * No edges are given, so the parent's alignment decides where it lands. Its height equals that of
 * recordedEventBannerImg, h(25), and its width equals that of dateStripViewRecorded, screenWidth -
 * 10, or 350 on a screen 360 wide; change these in step. The live variant adds zIndex 1 to stay
 * above its siblings.
 */
const overBanner = {
  position: 'absolute',
  width: screenWidth - 10,
  height: h(25),
  borderRadius: 10,
} as const;
/**
 * Expects a size that is already scaled: both callers choose between two n(...) values with
 * Platform.select first, so scaling again in here would apply it twice. Padding and border add 12
 * to the width and height of the digits, 5 + 1 on each side. The colon styles repeat the padding
 * of 5 to keep roughly the same line.
 */
const countdown = (size: number) => ({
  ...text(bold, size, GOODIES_WATER_BLUE),
  borderWidth: 1,
  borderColor: WHITE,
  borderRadius: 5,
  padding: 5,
});
/**
 * B3 is 179 of 255, about 70 per cent opaque, so the picture beneath still shows through;
 * recordedEventTransBack uses 99, which is 60 per cent. In dateStripViewRecorded the paddingBottom
 * wins over paddingVertical for that one side, giving 8 above and 10 below on iOS, and 8 on both
 * elsewhere.
 */
const dateStrip = { ...row, paddingVertical: 8, backgroundColor: `${BLACK}B3` };
/**
 * The left margin is kept out because it is the sole difference between dateImg, with 5, and
 * dateImg2, with 10.
 */
const dateIcon = { ...square(20), tintColor: WHITE };
/**
 * The width is fixed and includes the padding, so the label has w(25) less 20 to itself and a
 * longer one wraps. liveNowView and joinNowView add only a background, which keeps both states the
 * same size. liveNowButtonView does not build on this and scales its own radius and padding.
 */
const badge = { ...centred, width: w(25), borderRadius: 5, paddingHorizontal: 10, paddingVertical: 3 };

/**
 * Has no side margins, so a card runs as wide as its parent's padding allows. Margins do not
 * collapse in React Native, so stacked cards stand exactly 15 apart. The shadow is left to each
 * entry because the depths differ; the solid background matters to it, since a see-through view
 * would cast the shadow of its contents instead.
 */
const dashboardCard = { alignSelf: 'stretch', marginTop: 15, backgroundColor: WHITE } as const;
/**
 * The left padding is 5 wider than the right, so centred content sits slightly to the right of the
 * middle. The radius is missing on purpose of use: scheduleBtnView takes 20 and upcomingClassView
 * 15.
 */
const pill = { ...rowCentred, paddingVertical: 5, paddingLeft: 15, paddingRight: 10 };
/**
 * The width is a share of the parent, so the grid cell sets it: boxRenderCategoryCotainer has flex
 * 0.5 and a margin of 5. The radius of 5 matches blurImageContainer, whose corners would otherwise
 * show around the picture. The locked variant changes opacity alone, so unlocking does not move
 * the grid.
 */
const categoryPicture = { width: '100%', height: h(32), borderRadius: 5, overflow: 'hidden' } as const;
/**
 * Unlike categoryPicture this has a fixed width, 310 on a screen 360 wide, and does not adapt to a
 * narrower parent. classesUspBannerLocked adds only opacity 0.5, so locked and open pictures keep
 * the same place.
 */
const classPicture = { width: screenWidth - 50, height: h(25), borderRadius: 10 };

/**
 * flex 1 gives the list a bounded height, which a scrolling list needs in order to scroll rather
 * than grow past the screen. Three entries share this object; if one page needs another padding,
 * spread it into that entry instead of editing it here.
 */
const listBody = { flex: 1, alignSelf: 'stretch', paddingHorizontal: 10 } as const;
/**
 * The height is a minimum, so longer labels can stretch the tile. It also matters for children
 * placed absolutely, which add nothing to their parent's height: a tile holding only those would
 * collapse without the 170.
 */
const toolTile = { ...centred, minHeight: 170, borderRadius: 10, backgroundColor: WHITE, ...cardShadow(3) };
/**
 * Platform.select runs at load and gives 15 on iOS and 5 elsewhere, so a card is 20 taller on iOS
 * for the same content. The two unselected book entries use it as it stands, and chosenCard builds
 * on it, so padding and shadow stay equal across all four.
 */
const categoryCard = {
  borderRadius: 8,
  paddingVertical: Platform.select({ ios: 15, default: 5 }),
  backgroundColor: WHITE,
  ...cardShadow(3),
};
/**
 * The background has to come after the spread; placed before it, the white of categoryCard would
 * win and a chosen card would look like the rest. Since only the colour differs, choosing a card
 * causes no jump in the layout.
 */
const chosenCard = { ...categoryCard, backgroundColor: LIGHT_PINK };
/**
 * lockImageSession adds top 8 and right 8 to sit in the corner. lockImageAudio adds no edges, so
 * the parent's justifyContent and alignItems place it; a parent that centres its content shows the
 * lock in the middle.
 */
const lock = { ...square(25), position: 'absolute', tintColor: DARL_GRAY } as const;

/**
 * Takes the bare size and scales it here, while callers of text pass n(...) themselves; day(bold,
 * n(24), ...) would scale twice. The five entries step down through 24, 20, 17, 15 and 13, so the
 * sizes read as one series. They must fit numberContainer, a seventh of w(100): with w(100) at
 * 350, each cell is 50 wide.
 */
const day = (font: string, size: number, color: string) =>
  ({ ...text(font, n(size), color), textAlign: 'center' }) as const;
/**
 * A radius of 22 is half the minimum height of 44, which gives fully round ends while the label
 * stays on one line; a taller label keeps 22 and shows straight sides. The unselected entry adds
 * an outline and the selected one a fill, so neither look belongs in this base.
 */
const quality = { ...centred, minHeight: 44, borderRadius: 22, margin: 5, paddingHorizontal: 15 };

/** The dashboard and the pages built like it: headers, tool tiles, banners, class cards, the day strip. */
export const HomeStyle = StyleSheet.create({
  // pages
  containerView: page,
  containerGoodiesView: { ...page, width: screenWidth, backgroundColor: WHITE },
  firstContainerView: {
    flex: 1,
    alignItems: 'flex-start',
    marginTop: 20,
    paddingBottom: Platform.select({ ios: 100, default: 0 }),
  },
  modalBackground: { flex: 1, alignItems: 'center', justifyContent: 'space-around' },
  toolsListViewMain: { flex: 1 },

  // headers
  headerContainer: { ...header, height: headerHeight, marginBottom: 5, ...cardShadow(10) },
  headerContainerNew: {
    justifyContent: 'center',
    width: w(100),
    height: headerHeight,
    backgroundColor: AppColors.NEW_WHITE,
    shadowColor: '#FFFFFF',
    ...shadowTo(-3, -3, 12),
  },
  headerGoodiesContainer: { ...header, height: h(8), ...cardShadow(10) },
  headerDrawerContainer: { ...header, height: h(11), ...lifted(10) },
  goodiesHeadViewContainer: centred,
  recordMainContainer: { ...centred, marginTop: 20, marginBottom: 5 },
  profileIconHeadView: { position: 'absolute', left: 0, marginLeft: 10, ...centred },
  rightHeadIconView: { position: 'absolute', right: 0, marginRight: 10, ...rowCentred },
  iconHeadRightMainView: { ...centred, marginLeft: 10 },
  oval: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: 45,
    height: 3,
    borderBottomLeftRadius: 50,
    borderBottomRightRadius: 50,
    overflow: 'hidden',
    transform: [{ scaleX: 6 }],
  },
  titleTextHead: { ...text(regular, n(13), THEME_PINK), marginTop: 5 },
  titleTextHeadGoodies: { ...text(bold, n(16), LIGHT_GRAY), marginTop: 3 },
  titleTextHeadDrawer: text(bold, n(20), LIGHT_GRAY),
  titleTextRecord: text(regular, n(18), LIGHT_GRAY),

  // round frames and small icons
  roundShapeHead: { ...clippedDisc(48), margin: 3, ...cardShadow(10) },
  roundShapeHeadMargin: { ...clippedDisc(48), ...lifted(5) },
  roundShapeHeadMarginDemo: { ...disc(55), ...lifted(10, DARL_GRAY, shadowTo(-2, -1, 4)) },
  roundShapeHeadMarginProfile: disc(55),
  roundShapeHeadMarginProfileNew: disc(55),
  roundShapeHeadMarginDemoBorder: { ...framedDisc, borderWidth: 2 },
  roundShapeHeadMarginDemoBorderZero: framedDisc,
  headIcon: { ...clippedDisc(45), ...lifted(5) },
  headIconDem: clippedDisc(50),
  headLanguageIcon: { ...square(30), overflow: 'hidden' },
  topArrowImgUp: arrow,
  topArrowImgDown: { ...arrow, transform: [{ rotate: '180deg' }] },
  chatIconYoga: { ...square(35), tintColor: WHITE },
  lockImg: { ...square(15), marginLeft: 5, tintColor: WHITE },
  moreToolsRound: { ...disc(50), backgroundColor: DARL_GRAY },

  // carousels
  indicatorContainer: { ...rowCentred, marginTop: 10 },
  indicatorWrapper: { marginHorizontal: 5 },
  indicator: dot,
  activeIndicator: { backgroundColor: THEME_PINK },
  inactiveIndicator: { backgroundColor: 'gray' },
  sliderMainView: {
    height: Platform.select({ ios: h(29), default: h(25) }),
    backgroundColor: WHITE,
    ...cardShadow(3),
  },
  sliderMainViewTwo: {
    width: w(100) - 22,
    height: Platform.select({ ios: h(32), default: h(34) }),
    borderRadius: 15,
    backgroundColor: WHITE,
    ...cardShadow(5),
  },
  bannerView: { overflow: 'hidden', borderRadius: 10, marginHorizontal: 10, marginTop: 15, ...cardShadow(5) },

  // event and recorded-workshop banners
  recordedEventBannerImg: { width: screenWidth - 40, height: h(25) },
  recordedEventTransBack: { ...overBanner, ...centred, backgroundColor: `${BLACK}99` },
  recordedEventViewBack: { ...overBanner, ...centred, paddingHorizontal: 20 },
  recordedEventViewBackLive: { ...overBanner, justifyContent: 'center', paddingHorizontal: 20, zIndex: 1 },
  requestRecordView: {
    ...row,
    width: w(100) - 22,
    borderRadius: 6,
    backgroundColor: WHITE,
    ...cardShadow(5),
  },
  requestRecordText: text(regular, n(13), BLACK),
  eventStartText: { ...text(bold, n(16), WHITE), textAlign: 'center' },
  expireEventText: { ...text(arial, n(12), WHITE), textAlign: 'center', marginTop: 10 },
  watchNowView: { ...centred, width: w(50), borderRadius: 15, padding: 10, backgroundColor: THEME_PINK },
  watchNowText: text(bold, n(15), WHITE),
  changeSlotButton: {
    ...centred,
    width: w(30),
    borderRadius: 5,
    padding: 5,
    marginTop: 15,
    backgroundColor: THEME_PINK,
  },
  timerTextRecordedEvent: countdown(Platform.select({ ios: n(15), default: n(18) })),
  timerTextRecordedEventLanding: countdown(Platform.select({ ios: n(11), default: n(13) })),
  timerColonTextRecordedEvent: { ...text(bold, n(18), WHITE), padding: 5 },
  timerColonTextRecordedEventLanding: { ...text(bold, n(13), BLACK), padding: 5 },
  dateStripView: dateStrip,
  dateStripViewRecorded: {
    ...dateStrip,
    width: screenWidth - 10,
    paddingBottom: Platform.select({ ios: 10, default: 8 }),
  },
  dateImg: { ...dateIcon, marginLeft: 5 },
  dateImg2: { ...dateIcon, marginLeft: 10 },
  dateText: { ...text(regular, n(12), WHITE), marginLeft: 8 },

  // live and join badges
  liveYogaButtonsView: { position: 'absolute', top: 4, right: 8, padding: 3 },
  liveYogaButtonsViewChanged: { position: 'absolute', top: 4, right: 8, padding: 3 },
  liveNowView: { ...badge, backgroundColor: `${red_color}B3` },
  liveNowButtonView: {
    ...rowCentred,
    width: w(25),
    borderRadius: s(12),
    paddingHorizontal: s(5),
    paddingVertical: vs(3),
    backgroundColor: red_color,
  },
  joinNowView: { ...badge, backgroundColor: GOODIES_WATER_BLUE },
  liveNowText: text(w400, n(12), WHITE),
  liveNowTextRed: text(bold, n(11), red_color),

  // dashboard cards
  babyMoveMainContainer: {
    ...dashboardCard,
    ...centred,
    paddingVertical: Platform.select({ ios: 30, default: 20 }),
    ...cardShadow(2),
  },
  introDashMainContainer: { ...dashboardCard, padding: 10, ...cardShadow(2) },
  categoryMainContainer: { ...dashboardCard, paddingVertical: 17, ...lifted(3, BLACK, softShadow) },
  dashCateMainContainer: { ...dashboardCard, paddingVertical: 17, ...cardShadow(5) },
  babyMoveImgContainer: { ...square(170), ...centred },
  babyMoveImgContainerGradient: disc(150),
  babyMoveImgContainerGradientOuter: { ...disc(180), ...lifted(10) },
  babyMoveImage: { flex: 1, width: 170, shadowColor: '#000', ...shadowTo(0, 2, 5) },
  babyMoveImageOne: { ...square(150), alignSelf: 'center' },
  leftSideBabyContainer: { ...pinned, top: 0, left: 0 },
  rightSideBabyContainer: { ...pinned, top: 0, right: 0 },
  leftBottomSideBabyContainer: { ...pinned, bottom: 0, left: 0 },
  rightBottomSideBabyContainer: { ...pinned, bottom: 0, right: 0 },
  introIndicatorView: {
    ...row,
    borderRadius: 5,
    marginHorizontal: 5,
    paddingTop: 10,
    paddingBottom: 9,
    paddingHorizontal: 5,
    backgroundColor: THEME_PINK,
  },
  introDashHeadingText: text(bold, n(14), WHITE),
  introDashTopText: { ...text(regular, n(13), DARL_GRAY), textAlign: 'center' },
  introDashMiddleText: { ...text(bold, n(15), DARL_GRAY), textAlign: 'center', marginTop: 5 },
  introDropdownView: { alignItems: 'center', marginTop: 10 },
  introDropDownImg: { ...square(20), tintColor: THEME_PINK },
  fruitImage: { ...square(60), alignSelf: 'center', marginVertical: 10 },
  numberText: text(regular, n(15), DARL_GRAY),
  numberTextMargin: { ...text(regular, n(15), DARL_GRAY), marginTop: 5 },
  tipsBannerCard: { ...dashboardCard, overflow: 'hidden', borderRadius: 10, ...cardShadow(3) },
  parentingBannerCard: { ...dashboardCard, borderRadius: 10, padding: 15, ...cardShadow(3) },
  parentingCardHeadView: rowApart,
  parentingCardHeadText: text(bold, n(15), THEME_PINK),
  parentingCardFrontText: { ...text(regular, n(13), DARL_GRAY), marginTop: 8 },
  boxOneNext: { ...centred, minHeight: 44, borderRadius: 10, marginTop: 15, backgroundColor: THEME_PINK },

  // tool tiles and category grids
  boxRenderGoodiesTouchCotainer: { flex: 1, marginVertical: 10, marginHorizontal: 5 },
  boxRenderGoodiesCotainer: toolTile,
  boxRenderGoodiesCotainerNew: toolTile,
  leftSideGoodiesContainer: { ...pinned, top: 0, left: 0 },
  rightSideGoodiesContainer: { ...pinned, top: 0, right: 0 },
  middleTopGoodiesContainer: { ...pinned, top: 0, left: 0, right: 0 },
  middleBottomGoodiesContainer: { ...pinned, bottom: 0, left: 0, right: 0 },
  middleBottomGoodiesContainerTwo: { ...centred, marginTop: 10 },
  cateGoodiesTopTextOne: text(regular, n(12), DARL_GRAY),
  cateGoodiesTopTextTwo: text(regular, n(14), DARL_GRAY),
  cateGoodiesTopTextThree: text(w300, n(14), DARL_GRAY),
  categoryBottomText: text(bold, n(16), DARL_GRAY),
  gameHead: text(bold, n(20), THEME_PINK),
  boxRenderCategoryCotainer: { flex: 0.5, margin: 5 },
  blurImageContainer: { overflow: 'hidden', borderRadius: 5 },
  blurImageContainerTransBlack: { overflow: 'hidden', borderRadius: 5 },
  boxRenderCategoryImage: categoryPicture,
  boxRenderCategoryImageLocked: { ...categoryPicture, opacity: 0.5 },

  // classes and activities
  uspMainTabView: {
    ...row,
    borderRadius: 5,
    padding: 5,
    marginTop: 30,
    backgroundColor: WHITE,
    ...cardShadow(2),
  },
  uspTabView: {
    ...page,
    borderRadius: 15,
    paddingVertical: 15,
    paddingHorizontal: 5,
    backgroundColor: WHITE,
    ...cardShadow(3),
  },
  uspTabText: text(bold, n(13), BLACK),
  uspClassesSliderMainView: {
    width: w(100) - 25,
    borderRadius: 10,
    padding: 15,
    marginTop: 5,
    backgroundColor: WHITE,
    ...cardShadow(3),
  },
  uspHeadText: text(bold, n(16), THEME_PINK),
  uspSubText: { ...text(regular, n(12), AppColors.PAYMENT_HEAD_TEXT), marginTop: 5 },
  allActivityTimelineHeadText: { ...text(bold, n(15), THEME_PINK), textAlign: 'center' },
  scheduleBtnView: { ...pill, borderRadius: 20, backgroundColor: THEME_PINK },
  scheduleBtnText: text(regular, n(13), WHITE),
  upcomingClassView: { ...pill, borderRadius: 15, backgroundColor: WHITE, ...cardShadow(3) },
  upcomingText: text(bold, Platform.select({ ios: n(8), default: n(10) }), BLACK),
  downloadApp: {
    ...centred,
    borderRadius: 10,
    paddingVertical: 10,
    paddingHorizontal: 15,
    marginTop: 17,
    backgroundColor: BLACK,
  },
  downloadAppText: text(bold, n(13), WHITE),
  orText: { ...text(bold, n(15), BLACK), textAlign: 'center', marginBottom: 15 },
  allActivityView: { ...disc(55), backgroundColor: THEME_PINK, ...lifted(3) },
  allActivityViewSub: { ...disc(45), backgroundColor: WHITE, ...lifted(3) },
  allActivityText: {
    ...text(bold, Platform.select({ ios: n(9), default: n(11) }), THEME_PINK),
    marginTop: 8,
  },
  allActivityTextSub: { ...text(regular, n(10), BLACK), marginTop: 8 },
  newActivityTag: {
    ...centred,
    borderRadius: 5,
    paddingHorizontal: 5,
    paddingVertical: 2,
    backgroundColor: LIGHT_GRAY,
    ...lifted(3),
  },
  newActivityTagText: text(bold, n(10), WHITE),
  additionalVideoTag: {
    position: 'absolute',
    right: 0,
    borderRadius: 10,
    padding: 10,
    marginTop: 10,
    backgroundColor: THEME_PINK,
  },
  containerTextIntermiView: { flex: 1, padding: 3, backgroundColor: BLACK },
  recordedWorkshopHeadText: {
    ...text(bold, n(15), THEME_PINK),
    textDecorationLine: 'underline',
    marginBottom: 8,
  },
  classesUspBanner: classPicture,
  classesUspBannerLocked: { ...classPicture, opacity: 0.5 },
  buttonContainer: lifted(3, '#000', shadowTo(0, 6, 8)),
  button: { ...centred, borderRadius: 25, paddingHorizontal: 20, paddingVertical: 10, ...lifted(5) },
  trialLottieButton: { width: w(40), height: h(7), alignSelf: 'center' },
  additionAddonsView: { alignSelf: 'stretch', marginTop: 20, paddingHorizontal: 15 },
  additionalAddonsInnnerView: row,
  additionAddonsText: { ...text(bold, n(16), DARL_GRAY), marginLeft: 8 },
  additionSubAddonsText: { ...text(regular, n(12), LIGHT_GRAY), marginTop: 3 },

  // support chat
  chatBoxContainer: { ...rowCentred, padding: 5, marginTop: 15 },
  chatBoxView: {
    flex: 1,
    alignItems: 'center',
    borderRadius: 5,
    padding: 15,
    margin: 10,
    backgroundColor: WHITE,
    ...cardShadow(5),
  },
  chatBoxText: { ...text(regular, n(14), BLACK), marginTop: 10 },
  noteText: text(bold, n(15), THEME_PINK),
  noteTextDes: text(regular, n(13), BLACK),

  // empty, error and waiting pages
  goodiesCategoryMainContainer: { alignSelf: 'stretch', paddingTop: 15, paddingHorizontal: 10 },
  middleAnimatedImgView: centred,
  chatMiddleAnimatedImgView: { ...centred, marginTop: 20 },
  helloText: { ...text(bold, n(18), DARL_GRAY), textAlign: 'center' },
  chatDescription: {
    ...text(regular, n(14), LIGHT_GRAY),
    textAlign: 'center',
    marginTop: 10,
    marginHorizontal: 20,
  },
  openChatBox: { ...centred, minHeight: 44, borderRadius: 22, marginTop: 25, backgroundColor: THEME_PINK },
  welcomeText: text(bold, n(14), WHITE),
  intermiDesText: { ...text(regular, n(17), DARL_GRAY), textAlign: 'center' },
  generatingActivityLottie: centred,
  doneActivityLottie: centred,
  progressCircleInter: centred,

  // lists and empty lists
  headerNoHome: emptyList(h(25)),
  emptyEventSlot: emptyList(h(5)),
  textNodata: { ...text(regular, n(14), BLACK), textAlign: 'center' },
  sessionMainContainer: listBody,
  sessionDetailsMainContainer: listBody,
  pnBooksCategoryMainContainer: listBody,
  sliderSessionContainer: { height: h(28), marginTop: 10 },
  fabIconChat: {
    ...clippedDisc(60),
    position: 'absolute',
    right: 15,
    bottom: 15,
    opacity: 0.8,
    backgroundColor: THEME_PINK,
    ...lifted(20),
  },

  // cards of the programme book, of sessions and of recordings
  boxRenderPnBookCotainer: categoryCard,
  boxRenderPnBookCotainerNew: categoryCard,
  boxRenderPnBookSelectedCotainer: chosenCard,
  boxRenderPnBookSelectedCotainerNew: chosenCard,
  pnBookFlexContainer: row,
  pnBookCateImageContainer: page,
  pnBookCateImage: { height: h(13), width: w(25) },
  pnBookCateTextContainer: { flex: 2, justifyContent: 'center' },
  headLabelCateContainer: { paddingRight: w(6) },
  headTextPnBook: text(bold, n(15), DARL_GRAY),
  headTextPnBookSub: text(regular, 14, BLACK),
  cateBottomContainer: { marginTop: 5 },
  underlineBlack: { alignSelf: 'stretch', height: 0.5, marginRight: w(6), backgroundColor: DARL_GRAY },
  headTextPnBookBottom: { ...text(regular, 14, BLACK), marginTop: 5 },
  lockImageSession: { ...lock, top: 8, right: 8 },
  lockImageAudio: lock,

  // the habit of the week and its dialog
  itemHabitPreferenceBox: {
    ...rowApart,
    minHeight: 44,
    borderRadius: 10,
    marginVertical: 5,
    paddingHorizontal: 12,
    backgroundColor: WHITE,
    ...cardShadow(2),
  },
  itemTextHabitPreference: { flex: 1, ...text(regular, n(13), DARL_GRAY) },
  circleHabitIndicator: { ...disc(24), marginLeft: 10, borderWidth: 1, borderColor: VERY_LIGHT_GRAY },
  habitDoneUndoneImgGreen: { ...square(24), tintColor: GREEN },
  modalMainContainerHabit: { overflow: 'hidden', borderRadius: 20, backgroundColor: AppColors.white_pure },
  habitHeaderDialog: { ...centred, paddingVertical: 15 },
  habitImgCloseContainer: { position: 'absolute', right: 10 },
  habitImgClose: { ...square(30), tintColor: VERY_LIGHT_GRAY },
  habitHeaderText: text(w700, n(16), THEME_PINK),
  habitDialogMiddle: { paddingHorizontal: 15, paddingBottom: 20 },
  habitHeadTextLine: { ...text(regular, n(13), LIGHT_GRAY), textAlign: 'center' },
  habitDialogListMainView: { maxHeight: h(50), marginTop: 10 },
  containerFlatlist: { flexGrow: 0 },
  habitDialogSubmitView: { alignItems: 'center', marginTop: 15 },
  habitSubmitButton: {
    ...centred,
    width: w(40),
    minHeight: 44,
    borderRadius: 10,
    backgroundColor: THEME_PINK,
  },
  habitSubmitButtonText: text(bold, n(14), WHITE),

  // the day's heading and the strip of days
  dayUpperHeadingViewContainer: { alignItems: 'center', marginTop: 15 },
  dayUpperHeadingText: text(regular, n(15), DARL_GRAY),
  dayBottomHeadingViewContainer: { ...rowCentred, marginTop: 5 },
  dayBottomHeadingText: text(bold, n(15), THEME_PINK),
  dayBottomHeadingText2: { ...text(regular, n(13), LIGHT_GRAY), marginLeft: 5 },
  numberContainer: { ...centred, width: w(100) / 7, minHeight: 60 },
  numberTextBig: day(bold, 24, THEME_PINK),
  numberTextSmallLevelTwo: day(regular, 20, DARL_GRAY),
  numberTextSmallLevelThree: day(regular, 17, LIGHT_GRAY),
  numberTextSmallLevelFour: day(regular, 15, AppColors.accent21),
  numberTextSmall: day(regular, 13, AppColors.light_gray),

  // today's activities
  cateUpperHeadingViewContainer: { ...rowCentred, marginVertical: 10 },
  cateUpperHeadingText: text(regular, n(16), DARL_GRAY),
  cateUpperHeadingTextTheme: { ...text(bold, n(16), THEME_PINK), marginLeft: 5 },
  cateNameViewContainerMain: {
    ...centred,
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingVertical: 8,
    backgroundColor: WHITE,
  },
  cateNameTextMain: { ...text(bold, n(13), DARL_GRAY), textAlign: 'center' },
  blurTextContainer: { ...cover, ...centred, padding: 10 },
  blurText: { ...text(regular, n(13), WHITE), textAlign: 'center' },
  lockedView: { ...cover, ...rowCentred },
  lockedText: text(bold, n(14), WHITE),
  qualityCircleModal: { ...quality, borderWidth: 1, borderColor: VERY_LIGHT_GRAY },
  qualityCircleModalSelected: { ...quality, backgroundColor: THEME_PINK },
  doneModalTextQuality: text(regular, n(13), DARL_GRAY),
  doneModalTextQualitySelected: text(bold, n(13), WHITE),

  // the unread badge of the top bar
  unreadNotiCountViewNew: {
    ...centred,
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 4,
    backgroundColor: THEME_PINK,
  },
  notiCountText: { ...text(bold, 10, WHITE), textAlign: 'center' },
});
