/*
 * Styles the form from the picture box through the caption to the post button, then the message
 * box over a half-transparent black layer. The chosen picture is s(285) wide but capped at its
 * parent's width, so the card's margins and padding cannot make it spill out. The caption box has
 * a fixed height, and textAlignVertical starts its text at the top on Android. Both buttons have
 * an unscaled minimum height of 44.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { centred, square, text } from './fragments';

const { FONT_FAMILY_EN_300: light, FONT_FAMILY_EN_400: regular } = AppFonts;

/** The form of a new post, and its message box. */
export const MakePostStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  ScreenViewConatiner: {
    marginVertical: vs(12),
    marginHorizontal: s(20),
    padding: ms(14),
    borderRadius: s(14),
    backgroundColor: AppColors.white_pure,
  },
  TitleText: { ...text(regular, s(16), AppColors.LinerSecound), lineHeight: s(18) },

  // the picture
  UploadImageConatiner: {
    ...centred,
    paddingVertical: vs(20),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: AppColors.LinerFirst,
    borderRadius: s(16),
  },
  UploadImageIcon: square(s(32)),
  UploadImageText: { ...text(regular, s(12), AppColors.headerColorP), marginTop: vs(8), textAlign: 'center' },
  UploadImageFull: { width: s(285), maxWidth: '100%', height: vs(145), resizeMode: 'contain' },
  CloseButton: {
    paddingVertical: vs(4),
    paddingHorizontal: s(5),
    borderRadius: s(16),
    backgroundColor: AppColors.LinerSecound,
  },
  CloseIcon: square(s(16)),

  // the caption
  input: {
    ...text(light, s(14), AppColors.accent24),
    width: '100%',
    height: vs(100),
    marginTop: vs(38),
    paddingVertical: vs(10),
    paddingHorizontal: s(12),
    borderRadius: s(12),
    textAlignVertical: 'top',
    backgroundColor: AppColors.white_pure,
    ...lifted(20, AppColors.light_gray),
  },
  PostButton: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: vs(28),
    marginBottom: 0,
    paddingVertical: 0,
    paddingHorizontal: 0,
    borderRadius: s(16),
  },
  PostButtonText: {
    ...text(regular, s(14), AppColors.white_pure),
    paddingVertical: vs(12),
    paddingHorizontal: s(64),
  },

  // the message box
  modalOverlay: { ...centred, flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  modalContainer: {
    ...centred,
    width: s(300),
    paddingVertical: vs(18),
    paddingHorizontal: s(16),
    borderRadius: s(16),
    backgroundColor: AppColors.white_pure,
  },
  modalMessage: {
    ...text(regular, s(16), AppColors.headerColorP),
    marginBottom: vs(20),
    textAlign: 'center',
  },
  modalButton: {
    minHeight: 44,
    marginVertical: 0,
    paddingVertical: vs(12),
    paddingHorizontal: s(48),
    borderRadius: s(16),
  },
  modalButtonText: text(regular, s(16), AppColors.white_pure),
});
