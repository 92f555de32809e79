import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, height_layout, lifted, normalize } from '@/theme';

import { centred, text } from './fragments';
import { toolPage } from './toolPieces';

/** Where the level of a game is chosen. */
export const GamesStyle = StyleSheet.create({
  rootContainer: toolPage,
  container: { flex: 1, justifyContent: 'center', gap: 20, padding: 20 },
  levelSelectionHead: {
    ...text(AppFonts.FONT_FAMILY_BOLD, normalize(25), AppColors.THEME_PINK),
    textAlign: 'center',
  },
  levelViewBtn: {
    ...centred,
    height: height_layout(15),
    borderRadius: 10,
    backgroundColor: AppColors.white_pure,
    ...lifted(5),
  },
  levelText: text(AppFonts.FONT_FAMILY_REGULAR, normalize(18), AppColors.BLACK),
});
