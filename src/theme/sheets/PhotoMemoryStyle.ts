/*
 * Builds the styles of a photo feature in four parts: a page of thumbnails, a black camera view, a
 * black editor and an album. The local objects hold what several entries share; where one is
 * spread, the keys written after it win. The scale and layout helpers run once, when the module
 * loads, so these sizes do not follow a later change of the window. In the album a picture is 42%
 * wide with 4% on both sides: 42 + 4 + 4 = 50, so two fill a row.
 */
import { StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  height_layout,
  lifted,
  scaleFont,
  scaleSize as s,
  verticalScale,
  width_layout,
} from '@/theme';

import { centred, disc, row, rowApart, rowCentred, square, text } from './fragments';
import { cardGrey, toolCard, toolContent, toolPage } from './toolPieces';

/**
 * Here `bold` is FONT_FAMILY_EN_700, not the FONT_FAMILY_BOLD that other sheets use.
 */
const { FONT_FAMILY_REGULAR: regular, FONT_FAMILY_EN_700: bold } = AppFonts;
/**
 * The editor's two buttons invert each other with these: reset has white_pure text on DARL_GRAY,
 * save has DARL_GRAY text on white_pure.
 */
const { BLACK, DARL_GRAY, LIGHT_GRAY, white_pure } = AppColors;
/**
 * Shared by the page title and the fill of the "view more" label, so both change together.
 */
const gold = '#DBAC36';

/**
 * Takes its size from the parent, which therefore needs a size of its own. Rounded corners come
 * from the parent too: imageContainer clips with `overflow: 'hidden'`.
 */
const fill = { width: '100%', height: '100%' } as const;
/**
 * Pins both side edges and leaves the vertical place to each user. The colour bar spans 0 to 60
 * and the text area starts at `top: 60`, so those two numbers must move together.
 */
const overlay = { position: 'absolute', left: 0, right: 0 } as const;
/**
 * Colour buttons narrow the sides to 5: their margins leave 5 + 5 = 10 between neighbours, so the
 * touch areas meet without overlapping.
 */
const slop = { top: 10, right: 10, bottom: 10, left: 10 };
/**
 * `left: undefined` must follow the overlay spread: it cancels `left: 0`, so `right` alone places
 * the button. Save sits at 15 and is 80 wide, ending at 95; reset at 105 leaves a gap of 10.
 */
const editorButton = {
  ...centred,
  ...overlay,
  left: undefined,
  top: 15,
  width: 80,
  height: 35,
  borderRadius: 8,
};
/**
 * Serves both the page without memories and the album without images.
 */
const empty = { flex: 1, ...centred, padding: s(24) };

/** Photos of the growing bump: the page, the camera, the editor and the album. */
export const PhotoMemoryStyle = StyleSheet.create({
  // the page
  container: toolPage,
  contentContainer: toolContent,
  titleText: { ...text(bold, scaleFont(18), gold), textAlign: 'center' },
  babySizeDetailsContainer: { ...toolCard(300, cardGrey), flexDirection: 'row', justifyContent: 'center' },
  babyBumpImage: { width: s(90), height: '80%' },
  infoContainer: { ...centred, gap: s(12) },
  cameraButton: {
    ...square(s(60)),
    ...centred,
    borderRadius: s(16),
    backgroundColor: cardGrey,
    ...lifted(3),
  },
  sideTextContainer: { position: 'absolute', right: 0, transform: [{ rotate: '270deg' }] },
  sideText: text(regular, scaleFont(14), LIGHT_GRAY),
  imageMainContainer: { alignSelf: 'stretch', marginTop: s(24) },
  rowImagesContainer: { ...row, gap: s(10) },
  ScrollView: { paddingHorizontal: s(16) },
  imageContainer: {
    width: s(70),
    height: s(105),
    overflow: 'hidden',
    borderWidth: 0.5,
    borderRadius: s(8),
    borderColor: '#c2c2c2',
    backgroundColor: cardGrey,
  },
  image: fill,
  viewMoreContainer: { alignItems: 'center', marginTop: s(16) },
  viewMoreText: {
    ...text(bold, scaleFont(14), white_pure),
    overflow: 'hidden',
    borderRadius: 22,
    paddingVertical: 14,
    paddingHorizontal: 24,
    backgroundColor: gold,
  },
  noMemoryContainer: empty,
  noMemoryText: { ...text(regular, scaleFont(14), LIGHT_GRAY), textAlign: 'center' },

  // the camera
  cameraContainer: { flex: 1, backgroundColor: BLACK },
  preview: { flex: 1 },
  actionButtonsContainer: { ...overlay, bottom: verticalScale(30), ...rowCentred },
  flashButtonContainer: { position: 'absolute', top: s(16), right: s(16) },
  flashModeButton: disc(s(50)),
  captureButton: { ...disc(s(70)), backgroundColor: white_pure },
  backButton: { ...disc(48), position: 'absolute', top: s(16), left: s(11) },
  chooseFromGalleryContainer: { ...centred, position: 'absolute', left: s(24), minHeight: 44 },

  // the editor
  filterScreenContainer: { flex: 1, backgroundColor: BLACK },
  container1: { width: width_layout(100), height: height_layout(104) },
  attachment: { width: width_layout(100), height: height_layout(87) },
  imageContainerFilter: { flex: 1 },
  imageFilter: fill,
  imageOverlay: { ...square(60), position: 'absolute', top: 0, left: 0, opacity: 0.6 },
  actionButton: { ...disc(s(44)), marginHorizontal: s(6) },
  cropButtonContainer: { ...centred, minHeight: 44 },
  buttonText: text(regular, scaleFont(14), white_pure),
  buttonIcon: { ...square(s(24)), tintColor: white_pure },
  resetButton: { ...editorButton, right: 105, backgroundColor: DARL_GRAY },
  saveButton: { ...editorButton, right: 15, backgroundColor: white_pure },
  saveButtonText: text(bold, scaleFont(14), DARL_GRAY),
  editTextContainer: { ...overlay, top: 60, height: height_layout(80) },
  selectColorContainer: { ...overlay, ...rowCentred, top: 0, height: 60 },
  colorButton: { ...disc(30), marginHorizontal: 5 },
  hitSlopColorButton: { ...slop, left: 5, right: 5 },
  stickerPickerContainer: { flex: 1, padding: s(12), backgroundColor: white_pure },
  stickerItemStyle: { ...square(s(70)), margin: s(6) },
  stickerActionTitle: text(bold, scaleFont(15), DARL_GRAY),
  resetActionTitle: text(bold, scaleFont(15), AppColors.red_color),
  hitSlop: slop,

  // the album
  storiesContainer: toolPage,
  allImageContainer: { paddingBottom: 12 },
  imageContainerStories: { width: '42%', height: 260, marginHorizontal: '4%', marginVertical: 12 },
  imageStories: { width: '103%', height: '102%', borderWidth: 0.6, borderColor: '#bfbdbd' },
  actionContainer: { ...rowApart, position: 'absolute', top: 8, left: 8, right: 8 },
  actionButtonStories: centred,
  buttonIconStories: { ...disc(36), backgroundColor: '#7c7c7c' },
  noImageContainer: empty,
  noImageText: { ...text(regular, scaleFont(15), LIGHT_GRAY), textAlign: 'center' },
});
