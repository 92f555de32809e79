/*
 * Styles a splash screen: two flexible areas share the height left by the middle image, which
 * keeps it centred.
 */
import { StyleSheet } from 'react-native';

import { AppColors, facesOf, normalize } from '@/theme';
import { face } from '@/theme/face';

import { centred, text } from './fragments';

/**
 * Used by welcomeText; the Hindi and PfefferMediaeval faces are fetched where needed.
 */
const { regular } = facesOf('english');

/**
 * The subtitle names no family, so its italic comes from the system font.
 */
export const SplashStyle = StyleSheet.create({
  containerView: { flex: 1, ...centred, backgroundColor: AppColors.WHITE },
  upperLogoTextView: { flex: 1, ...centred },
  bottomWelcomeTextView: { flex: 1, ...centred },
  middleAnimatedImgView: { alignItems: 'center' },

  welcomeText: text(regular, normalize(15), AppColors.LIGHT_GRAY),
  quorvelText: text(face('PfefferMediaeval'), normalize(30), AppColors.DARL_GRAY),
  dodadorText: { ...text(facesOf('hindi').regular, normalize(25), AppColors.THEME_PINK), marginBottom: 20 },
  splashSubtitleText: { fontSize: normalize(15), color: AppColors.DARL_GRAY, fontStyle: 'italic' },
});
