/*
 * Shows a banner whose single button either starts the quiz or opens its result, depending on what
 * the phone has kept under one key. The press goes through `whenOnline` first, and a guest with a
 * kept result is asked to sign in instead of seeing it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ImageBackground, Pressable, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { askSignIn } from '@/core/session/guest';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { AppColors, scale, verticalScale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

import type { SectionProps } from './sections';
import { useKept } from './useKept';

/** Invites a planner to the quiz about her way of living, then shows her its result. English in every language. */
export function QuizBanner({ user, navigation }: SectionProps) {
  // Decides both the button's label and where it leads, so the two agree.
  const itemResultList = useKept(AppKeys.QUIZ_DATA);

  const goToPlannerQuiz = () =>
    whenOnline(() => {
      const user_lang = user.language;
      // Comes before the question about guests: without a result a guest too may take the quiz,
      // and only viewing one calls for signing in.
      if (!itemResultList) return navigation.navigate('QuizPlannerScreen', { user_lang });
      if (user.isGuest) return askSignIn(undefined, 'report');
      // The kept result travels along as a route parameter.
      return navigation.navigate('QuizResultScreen', { itemResultList, user_lang, dataType: 'local' });
    });

  return (
    <ImageBackground
      source={pictures.Planner_banner}
      resizeMode="stretch"
      style={[styles.BannerImageConatiner, own.banner]}
    >
      <Text role="heading" style={[styles.BannerHeaderText, own.title]}>
        LIFESTYLE & WELLNESS PRE-PREGNANCY TEST
      </Text>
      <Text style={styles.BannerDescriptionText}>Holistic Pre-Pregnancy Assessment</Text>
      <Pressable
        role="button"
        style={({ pressed }) => [own.button, pressed && own.pressed]}
        onPress={() => void goToPlannerQuiz()}
      >
        <LinearGradient colors={['#FEA858', '#F78F2E']} style={StyleSheet.absoluteFill} />
        <Text style={styles.BannetButtonText}>{itemResultList ? 'View Result' : 'Begin Evaluation'}</Text>
      </Pressable>
    </ImageBackground>
  );
}

/**
 * Listed after the shared sheet's styles, so these win. In `button`, `overflow` clips the
 * gradient, which fills it absolutely, to the rounded corners.
 */
const own = StyleSheet.create({
  banner: { marginBottom: verticalScale(10) },
  // beside the couple in the picture
  title: { width: '55%', fontSize: scale(16) },
  button: {
    alignSelf: 'flex-start',
    minHeight: 44,
    justifyContent: 'center',
    marginLeft: scale(20),
    overflow: 'hidden',
    borderRadius: scale(16),
    backgroundColor: AppColors.accent6,
  },
  pressed: { opacity: 0.85 },
});
