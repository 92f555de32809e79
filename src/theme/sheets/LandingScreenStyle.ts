/*
 * Turns design measures into one table of styles at load, with sizes fixed from then on. Nearly
 * every number passes through a scaler: s for widths, fonts and radii, vs for most vertical gaps,
 * ms for most even padding. Squares and pictures mostly use s for both sides, because mixing s and
 * vs would change their proportions with the shape of the screen. Shared fragments supply
 * alignment and text, and the entry's own keys follow to refine them. Where a platform matters, as
 * in EventBackgroundImage, the raw number is chosen first, 300 or 290, and then scaled once.
 */
import { Platform, StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  lifted,
  moderateScale as ms,
  scale as s,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import { centred, row, rowApart, rowCentred, square, text } from './fragments';

/**
 * Weight comes from the face, so a bolder text is made by passing another of these names to text,
 * not by adding fontWeight. FONT_FAMILY_EN_600_OPEN_SANS serves CardHeaderText alone.
 * FeedbackContent is written without text and names no face, so there the platform's own font is
 * used and its fontWeight of '500' takes effect. Where a lineHeight is given it goes through s
 * like the font size, which holds the ratio: 12 to 16 in DetailBoxheaderText, 8 to 10 in
 * headerTagText. Scaling only one of the two would crowd or clip the lines on some screens.
 */
const {
  FONT_FAMILY_EN_300,
  FONT_FAMILY_EN_400,
  FONT_FAMILY_EN_500,
  FONT_FAMILY_EN_600_OPEN_SANS,
  FONT_FAMILY_EN_700,
} = AppFonts;

/**
 * Has no height, since the three banner entries differ just there: 102, 100 and 125. resizeMode
 * 'stretch' fills the box without keeping proportions, so artwork should match it, for instance
 * 3.2 to 1 for BannerImageLanding at 320 by 100. flex 1 also lets the banner take spare room along
 * its parent's main axis, where the share then decides the size instead of the number given. The
 * radius equals that of BannerImageConatiner, so change both together. The landing banner texts
 * are limited to s(200) or s(160) and wrap well before the banner's s(320).
 */
const banner = { width: s(320), borderRadius: s(6), resizeMode: 'stretch', flex: 1 } as const;
/**
 * Both sides use s, so the card keeps its 175 to 120 shape on every screen. space-between sends
 * the first child to the top and the last to the bottom; a single child stays at the top. With
 * both scalers at 1, the padding leaves 151 by 96 for content. Absolute children ignore that
 * padding, so a view styled with menuStickerContainer reaches the card's very corner, and its
 * s(100) by s(90) picture still fits inside. The side margin is kept out because MenuImages adds
 * s(7) while expandableImageHome uses the card as it is and leaves spacing to its parent.
 */
const pictureCard = {
  width: s(175),
  height: s(120),
  justifyContent: 'space-between',
  padding: ms(12),
} as const;

/** The landing pages, and what the home screen borrows of their look. */
export const LandingScreenStyle = StyleSheet.create({
  // page frame and headings
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  Headertextconatiner: { marginHorizontal: s(15), marginTop: vs(15) },
  HeaderText: { ...text(FONT_FAMILY_EN_700, s(15), AppColors.headerColorP), textAlign: 'center' },
  SubHeaderText: { ...text(FONT_FAMILY_EN_300, s(11), AppColors.headerColorP), marginTop: vs(6) },
  HeaderTitle: text(FONT_FAMILY_EN_700, s(18), AppColors.headerColorP),
  SubHeaderTitle: {
    ...text(FONT_FAMILY_EN_300, s(10), AppColors.headerColorP),
    textAlign: 'center',
    marginTop: vs(5),
  },
  loggedInHeadingView: { flexDirection: 'column', alignItems: 'center', marginHorizontal: s(15) },
  loggedInHeadingText1: text(FONT_FAMILY_EN_700, s(20), AppColors.THEME_PINK),
  loggedInHeadingText2: text(FONT_FAMILY_EN_400, s(12), AppColors.BLACK),
  letsStartText: { ...text(FONT_FAMILY_EN_400, s(13), AppColors.BLACK), textAlign: 'center' },
  changeLanguageNoteSlot: {
    ...text(FONT_FAMILY_EN_400, s(12), AppColors.BLACK),
    marginHorizontal: s(15),
    marginTop: vs(8),
  },

  // banners
  BannerImageConatiner: { marginHorizontal: s(15), marginTop: vs(10), borderRadius: s(6) },
  BannerImage: { ...banner, height: s(102) },
  BannerImageLanding: { ...banner, height: s(100) },
  BannerImageLandingTwo: { ...banner, height: s(125) },
  landingBannerMainView: { flexDirection: 'column', padding: ms(12) },
  landingBannerText: { ...text(FONT_FAMILY_EN_500, s(14), AppColors.white_pure), width: s(200) },
  landingBannerTextTwo: { ...text(FONT_FAMILY_EN_700, s(18), AppColors.white_pure), width: s(200) },
  landingBannerSubText: {
    ...text(FONT_FAMILY_EN_400, s(10), AppColors.white_pure),
    width: s(200),
    fontStyle: 'italic',
    marginTop: vs(10),
  },
  landingBannerSubTextTwo: {
    ...text(FONT_FAMILY_EN_300, s(13), AppColors.white_pure),
    width: s(160),
    marginTop: vs(3),
  },
  viewMoreBtnView: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    margin: s(10),
    paddingVertical: vs(5),
    paddingHorizontal: s(13),
    backgroundColor: AppColors.white_pure,
    borderRadius: s(6),
    ...lifted(3),
  },
  viewMoreBtnText: text(FONT_FAMILY_EN_500, s(12), AppColors.landing_4),
  featuredImageBackView: { width: width_layout(100), height: s(250), justifyContent: 'flex-end' },

  // sliding detail boxes
  DetailBox: {
    ...centred,
    backgroundColor: AppColors.WHITE,
    borderRadius: s(12),
    paddingVertical: vs(17),
    paddingHorizontal: s(15),
    marginRight: s(8),
  },
  DetailBoxheaderText: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.BLACK), lineHeight: s(16) },
  DetailBoxImage: square(s(35)),

  // menu cards
  shapeConatiner: { flex: 1, marginTop: s(12) },
  MenuConatiner: { alignItems: 'center', marginTop: vs(10), marginBottom: vs(15) },
  headerText: { ...text(FONT_FAMILY_EN_700, s(18), AppColors.headerColorP), textAlign: 'center' },
  bodyText: {
    ...text(FONT_FAMILY_EN_300, s(13), AppColors.headerColorP),
    marginTop: vs(2),
    paddingHorizontal: s(5),
  },
  MenuButton: { marginTop: vs(15) },
  MenuImages: { ...pictureCard, marginHorizontal: s(7) },
  expandableImageHome: pictureCard,
  expandableTrialPaidItemSelected: {
    backgroundColor: AppColors.white_pure,
    borderTopLeftRadius: s(16),
    borderTopRightRadius: s(16),
    padding: ms(12),
    marginRight: s(5),
  },
  expandableTrialPaidItemNonSelected: { padding: ms(12) },
  MenuText: { ...text(FONT_FAMILY_EN_300, s(14), AppColors.BLACK), textTransform: 'uppercase' },
  MenuTextDescription: text(FONT_FAMILY_EN_500, s(10), '#00000099'),
  CardIcon: { width: s(36), height: vs(36) },
  iconBackground: {
    ...square(s(27)),
    ...centred,
    borderRadius: s(13.5),
    backgroundColor: AppColors.boxBackgroundH,
    marginBottom: vs(5),
    ...lifted(3),
  },
  icons: { ...square(s(12)), resizeMode: 'contain', tintColor: AppColors.white_pure },
  menuStickerContainer: { position: 'absolute', bottom: 0, left: 0 },
  menuStickerImg: { width: s(100), height: s(90), resizeMode: 'contain' },

  // four-card grid
  CardBackgroundImage: { height: s(85), overflow: 'hidden' },
  CardimageContent: { flex: 1, justifyContent: 'space-between' },
  CardHeaderText: text(FONT_FAMILY_EN_600_OPEN_SANS, s(14), AppColors.white_pure),
  CardLogo: { position: 'absolute', top: vs(57), left: s(95) },
  CardLogoImage: square(s(62)),

  // tags and badges
  headerTagConatiner: {
    ...centred,
    position: 'absolute',
    top: 0,
    right: 0,
    backgroundColor: 'red',
    borderBottomLeftRadius: s(8),
    borderTopRightRadius: s(8),
  },
  headerTagText: {
    ...text(FONT_FAMILY_EN_700, s(8), AppColors.white_pure),
    lineHeight: s(10),
    textAlign: 'center',
    marginVertical: vs(4),
    marginHorizontal: s(5),
  },
  hastagConatiner: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginVertical: vs(4),
    marginHorizontal: s(6),
  },
  tag: {
    ...text(FONT_FAMILY_EN_400, s(8), AppColors.white_pure),
    borderWidth: 0.8,
    borderColor: AppColors.white_pure,
    borderRadius: s(5),
    padding: ms(4),
    marginRight: s(4),
    marginBottom: vs(4),
  },

  // buttons
  expolertext: text(FONT_FAMILY_EN_400, s(12), AppColors.white_pure),
  ExpolerButtonConatiner: { borderRadius: s(10), paddingVertical: vs(10), paddingHorizontal: s(16) },
  ExpolerButtonConatinerMain: {
    borderRadius: s(20),
    paddingVertical: vs(10),
    paddingHorizontal: s(16),
    ...lifted(2),
  },
  JoinButtonContiner: { borderRadius: s(6), paddingVertical: s(4), paddingHorizontal: ms(12) },
  bookNowButtonContiner: {
    borderRadius: s(6),
    paddingVertical: s(4),
    paddingHorizontal: ms(15),
    marginTop: vs(10),
  },
  bookSlotButtonContiner: {
    borderRadius: s(12),
    paddingVertical: s(11),
    paddingHorizontal: s(40),
    marginTop: vs(15),
  },
  eventSlotBookNowBtn: { borderRadius: s(10), paddingVertical: s(8), paddingHorizontal: s(10) },
  Jointext: { ...text(FONT_FAMILY_EN_500, s(12), AppColors.white_pure), textAlign: 'center' },
  recordedSlottext: { ...text(FONT_FAMILY_EN_700, s(12), AppColors.white_pure), textAlign: 'center' },

  // message and share cards
  WhatsappBannerConatiner: {
    flex: 1,
    backgroundColor: AppColors.white_pure,
    borderRadius: s(12),
    marginHorizontal: s(15),
    marginBottom: vs(20),
  },
  WhatsappBannerPatten: { height: '100%', justifyContent: 'flex-start' },
  pnBannerImg: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'flex-start' },
  WhatsAppIcon: { ...square(s(64)), resizeMode: 'contain' },
  WhatsAppHeader: { ...text(FONT_FAMILY_EN_700, s(13), AppColors.headerColorP), marginTop: vs(6) },
  WhatsAppBody: text(FONT_FAMILY_EN_400, s(10), '#2B2B2BCC'),
  shareAppImage: square(s(135)),
  shareAppHeadText: { ...text(FONT_FAMILY_EN_500, s(18), AppColors.THEME_PINK), textAlign: 'right' },
  shareAppText: {
    ...text(FONT_FAMILY_EN_300, s(11), AppColors.headerColorP),
    textAlign: 'right',
    marginTop: vs(6),
  },
  shareAppArrowImg: {
    ...square(s(16)),
    resizeMode: 'contain',
    tintColor: AppColors.white_pure,
    marginLeft: s(4),
  },

  // session cards
  SessionsConatiner: {
    flex: 1,
    flexDirection: 'row',
    width: s(280),
    backgroundColor: AppColors.white_pure,
    borderRadius: s(14),
    marginVertical: vs(5),
    marginRight: s(15),
  },
  SessionName: text(FONT_FAMILY_EN_700, s(15), AppColors.headerColorP),
  SessionDetails: { ...text(FONT_FAMILY_EN_300, s(10), AppColors.headerColorP), marginTop: vs(4) },
  SessionHighlight: {
    ...text(FONT_FAMILY_EN_700, s(10), AppColors.LinerSecound),
    textDecorationLine: 'underline',
    marginLeft: s(2),
  },
  timeingconatiner: { ...row, marginTop: vs(12) },
  SessionIcons: { ...square(s(12)), resizeMode: 'contain' },
  dateText: { ...text(FONT_FAMILY_EN_300, s(10), AppColors.BLACK), marginLeft: s(4) },
  SessionImageView: { flex: 0.9, ...centred },
  SessionImage: { width: s(95), height: s(130) },

  // event cards
  EventConatiner: { flex: 1, marginRight: s(20), marginTop: vs(5) },
  EventBackgroundImage: {
    width: s(230),
    height: vs(Platform.select({ ios: 300, default: 290 })),
    justifyContent: 'flex-end',
    borderRadius: s(16),
    paddingHorizontal: s(6),
    paddingBottom: vs(6),
    marginTop: vs(10),
  },
  EventViewConatiner: { backgroundColor: 'white', borderRadius: s(8), padding: ms(10) },
  EventHeaderText: text(FONT_FAMILY_EN_500, s(14), AppColors.headerColorP),
  EventSubHeaderText: { ...text(FONT_FAMILY_EN_300, s(10), AppColors.headerColorP), marginTop: vs(4) },
  EventScheduleContainer: { flexDirection: 'row', justifyContent: 'space-between' },
  EventTimeContainer: { ...row, marginTop: vs(8) },
  EventTimeIcon: square(s(14)),
  EventTimeText: { ...text(FONT_FAMILY_EN_300, s(11), AppColors.headerColorP), marginLeft: s(4) },
  EventButtonContiner: { ...rowApart, marginTop: vs(12) },
  EventBookButtonContiner: { flex: 1, ...centred, marginRight: s(6) },
  EventBookButton: { ...centred, width: '100%', borderRadius: s(8), paddingVertical: vs(10) },
  EventBookButtonText: text(FONT_FAMILY_EN_500, s(12), AppColors.white_pure),
  EventEditTimeButton: { borderWidth: 1, borderColor: AppColors.THEME_PINK, borderRadius: s(8) },
  EventEditTimeIcon: { ...square(s(16)), margin: ms(8) },

  // workshop slot grid
  eventSlotListContainer: { flex: 1, marginHorizontal: s(10), marginTop: vs(8) },
  eventSlotIndicationView: { ...row, justifyContent: 'flex-end' },
  eventHeaderSlotText: { ...text(FONT_FAMILY_EN_400, s(11), AppColors.headerColorP), padding: ms(9) },
  eventSlotNumberView: {
    ...square(s(24)),
    ...centred,
    backgroundColor: AppColors.white_pure,
    borderRadius: s(10),
    marginBottom: vs(7),
  },
  eventSlotNumberText: text(FONT_FAMILY_EN_700, s(13), AppColors.THEME_PINK),
  eventTimerView: rowApart,
  eventTimerText: { ...text(FONT_FAMILY_EN_400, s(12), AppColors.headerColorP), padding: ms(8) },
  eventTimeView: { ...rowCentred, padding: ms(8) },
  eventLivenowImg: square(s(16)),
  eventTimeText: { ...text(FONT_FAMILY_EN_400, s(10), AppColors.red_color), marginLeft: s(3) },
  eventSloteDashedView: {
    flex: 1,
    borderWidth: 0.8,
    borderStyle: 'dashed',
    borderColor: AppColors.dashed_border,
    borderRadius: s(6),
    padding: ms(8),
  },
  eventSloteDateTimeText: { ...text(FONT_FAMILY_EN_300, s(11), AppColors.BLACK), marginLeft: s(4) },
  eventLanguageTagView: { flexDirection: 'row', marginTop: vs(8) },
  eventLanguageTag: { flex: 1, flexDirection: 'column' },
  languageText: { ...text(FONT_FAMILY_EN_400, s(10), AppColors.BLACK), textAlign: 'left' },
  languageDesBox: {
    ...centred,
    backgroundColor: AppColors.dashed_border,
    borderRadius: s(6),
    padding: ms(5),
    marginTop: vs(4),
  },
  languageDesText: text(FONT_FAMILY_EN_300, s(9), AppColors.BLACK),
  eventSlotBottomView: { flexDirection: 'row' },
  eventSlotBottomSub: { flex: 1, justifyContent: 'center', marginTop: vs(8) },
  eventSlotViewDetailText: {
    ...text(FONT_FAMILY_EN_300, s(10), AppColors.BLACK),
    textDecorationLine: 'underline',
  },
  eventBookNowText: { ...text(FONT_FAMILY_EN_700, s(9), AppColors.white_pure), textAlign: 'center' },

  // testimonials and tiles with a floating label
  FeedbackConatiner: {
    width: s(200),
    height: s(249),
    overflow: 'hidden',
    borderRadius: s(15),
    marginRight: s(14),
  },
  FeedbackContent: {
    position: 'absolute',
    bottom: 30,
    left: s(10),
    color: AppColors.white_pure,
    fontSize: s(10),
    fontWeight: '500',
    lineHeight: s(14),
  },
  specialContainer: {
    width: s(148),
    height: s(166),
    backgroundColor: AppColors.WHITE,
    borderRadius: s(10),
    marginHorizontal: s(7),
    marginBottom: vs(12),
  },
  specialView: { ...centred, position: 'absolute', top: '35%', left: '15%' },
  specialText: { ...text(FONT_FAMILY_EN_700, s(14), AppColors.BLACK), lineHeight: s(16) },
});
