/*
 * Styles a feed: an input box and chips on top, then cards for posts and comments, then a field
 * for writing. Horizontal sizes mostly go through `s` and vertical gaps through `vs`, so the two
 * axes may scale differently; squares pass one `s` value for both sides and keep their shape. In
 * the card's header the name and the category can both shrink, so a long one does not push the
 * other out. PostTime's automatic left margin pushes it to the far end of its row.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { rowApart, square, text } from './fragments';

/**
 * Medium is for the user name alone; the other text styles use light. A category label needs its
 * `overflow: 'hidden'`, since iOS otherwise draws a Text's background past the rounded corners.
 * ListConatiner sets a border width but no colour, so without one added beside it React Native
 * draws black.
 */
const { FONT_FAMILY_EN_300: light, FONT_FAMILY_EN_500: medium } = AppFonts;

/** The community's lists of posts, with their comments and the chips of the categories. */
export const PostStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  ScreenView: { flex: 1 },

  // above the list
  HeaderInputConatiner: {
    justifyContent: 'center',
    minHeight: 44,
    marginHorizontal: s(20),
    marginBottom: vs(14),
    paddingVertical: vs(10),
    paddingHorizontal: s(12),
    borderRadius: s(24),
    backgroundColor: AppColors.white_pure,
  },
  HeaderInputText: text(light, ms(14), AppColors.accent24),
  safetyNoteView: { paddingHorizontal: s(20), marginBottom: vs(13) },
  safetyNoteText: text(light, s(12), AppColors.LIGHT_GRAY),
  ListConatiner: {
    justifyContent: 'center',
    minWidth: 44,
    minHeight: 44,
    marginRight: s(6),
    paddingVertical: vs(8),
    paddingHorizontal: s(14),
    borderWidth: 1,
    borderRadius: s(24),
  },
  ListText: { ...text(light, s(12), AppColors.headerColorP), textAlign: 'center' },

  // a post, and a comment
  PostConatiner: {
    marginHorizontal: s(20),
    marginBottom: vs(14),
    padding: ms(12),
    borderRadius: s(12),
    backgroundColor: AppColors.white_pure,
  },
  PostHeaderConatiner: { ...rowApart, gap: s(8) },
  PostUserName: { ...text(medium, s(14), AppColors.LinerSecound), flexShrink: 1 },
  PostCategory: {
    ...text(light, s(12), AppColors.BLACK),
    flexShrink: 1,
    paddingVertical: vs(6),
    paddingHorizontal: s(14),
    overflow: 'hidden',
    borderRadius: s(24),
    backgroundColor: AppColors.accent28,
  },
  PostComment: { ...text(light, s(12), AppColors.headerColorP), lineHeight: s(16), marginTop: vs(14) },
  PostBannerImage: { ...square(s(250)), alignSelf: 'center', marginTop: vs(10), resizeMode: 'contain' },
  PostBottom: { ...rowApart, marginTop: vs(14) },
  Icons: { ...square(s(16)), resizeMode: 'contain' },
  IconsText: { ...text(light, s(12), AppColors.headerColorP), marginLeft: s(4) },
  PostTime: { ...text(light, s(10), AppColors.headerColorP), marginLeft: 'auto' },
  deleteConatiner: { padding: ms(6), borderRadius: s(24), backgroundColor: AppColors.LinerSecound },
  deleteIcon: square(s(12)),

  // her own comment
  SendConatiner: {
    ...rowApart,
    marginTop: vs(14),
    paddingHorizontal: s(12),
    borderRadius: s(24),
    backgroundColor: AppColors.white_pure,
    ...lifted(20, AppColors.light_gray),
  },
  SendText: { ...text(light, s(14), AppColors.accent24), lineHeight: s(18), width: '75%' },
  sendIcon: square(s(18)),
});
