/*
 * Draws one programme from the texts and picture in faceOf and the buttons in the offer, and
 * reports each press upward as a CourseAction. It decides nothing about what an action does: the
 * parent gets the action's name through onPress and acts on it. The look depends on the programme
 * being her own, on a pause, and on which edges meet a neighbouring card.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/programmes';
import { AppColors, facesOf, lifted, scale as s } from '@/theme';
import { HomeScreenStyle as sheet } from '@/theme/sheets/HomeScreenStyle';

import { faceOf, type CardOffer, type CourseAction, type CourseType } from './cards';

interface Props {
  type: CourseType;
  language: Language;
  /**
   * The buttons appear in the order given here. With ['explore', 'switch'] the first is outlined
   * and the second filled; with ['explore'] alone that single button is filled, so a card has a
   * filled button either way.
   */
  offer: CardOffer;
  /** Her own programme. */
  isOwn: boolean;
  /** Which of its edges touch the next card. */
  joins: { above: boolean; below: boolean };
  onPress(action: CourseAction): void;
}

/**
 * 'switch' is left out on purpose: its label comes from getString in her language and takes that
 * language's face. The labels here are English and are drawn in the English face. A new action
 * needs an entry here or a branch like the one for 'switch'.
 */
const labels = {
  explore: 'Explore',
  dashboard: 'Access Plan Dashboard',
  resume: 'Resume App',
  download: 'Download App',
  helpline: 'Helpline',
};

/** One programme. A tap beside its buttons explores it. */
export function CourseCard({ type, language, offer, isOwn, joins, onPress }: Props) {
  const { offer_title, offer_des, left_image } = faceOf[type];
  const { w400, w700 } = facesOf(language);
  // A Pressable counts as one accessible element by default and would swallow the buttons inside
  // it, so the outer one opts out. Screen readers then reach the heading, the text and each button
  // by themselves.
  return (
    <Pressable
      accessible={false}
      focusable={false}
      onPress={() => onPress('explore')}
      style={[
        styles.card,
        isOwn && styles.own,
        joins.above && styles.joinedAbove,
        joins.below && styles.joinedBelow,
      ]}
    >
      <View style={styles.picture}>
        <Image source={pictures[left_image]} style={styles.fill} />
      </View>
      {offer.isPaused && (
        <LinearGradient colors={['#6FB4FA', '#3E7FCB']} style={[sheet.coursesBadgeView, styles.badge]}>
          <Image source={pictures.ic_badges} style={styles.badgeMark} />
          <Text style={sheet.coursesBadgeText}>Paused</Text>
        </LinearGradient>
      )}
      <Text role="heading" aria-level={2} style={[styles.title, { fontFamily: w700 }]}>
        {getString(language, offer_title)}
      </Text>
      <Text style={[styles.text, { fontFamily: w400 }]}>{getString(language, offer_des)}</Text>
      <View style={styles.buttons}>
        {offer.buttons.map((action) => (
          <ActionButton
            key={action}
            label={action === 'switch' ? getString(language, action) : labels[action]}
            fontFamily={facesOf(action === 'switch' ? language : 'english').w500}
            isPlain={action === 'explore' && offer.buttons.length > 1}
            onPress={() => onPress(action)}
          />
        ))}
      </View>
    </Pressable>
  );
}

interface ButtonProps {
  label: string;
  fontFamily: string;
  isPlain: boolean;
  onPress(): void;
}

/**
 * The gradient comes before the label so that the label is painted over it. It fills the button
 * absolutely and takes no room in the layout; overflow 'hidden' on the button cuts it to the
 * rounded corners.
 */
const ActionButton = ({ label, fontFamily, isPlain, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, isPlain && styles.plain, pressed && styles.pressed]}
  >
    {!isPlain && (
      <LinearGradient
        colors={[AppColors.LinerFirst, AppColors.LinerSecound]}
        style={StyleSheet.absoluteFill}
      />
    )}
    <Text style={[styles.label, { fontFamily }, isPlain && styles.plainLabel]}>{label}</Text>
  </Pressable>
);

/**
 * Order counts where the card applies these: joinedAbove comes after own and card, so its
 * marginTop of 0 wins over 4 and 14.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: s(15),
    marginTop: 14,
    padding: 10,
    paddingBottom: 14,
    borderRadius: 20,
    backgroundColor: AppColors.white_pure,
    ...lifted(2, '#00000033'),
  },
  own: { marginTop: 4, backgroundColor: '#FDE9EF' },
  joinedAbove: { marginTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  joinedBelow: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  picture: { aspectRatio: 2.2, overflow: 'hidden', borderRadius: 14 },
  fill: { width: '100%', height: '100%' },
  badge: { top: 18, left: 18, paddingVertical: 6, paddingHorizontal: 10 },
  badgeMark: { width: 14, height: 14 },
  title: { marginTop: 12, marginHorizontal: 4, fontSize: 17, lineHeight: 25, color: AppColors.headerColorP },
  text: { marginTop: 2, marginHorizontal: 4, fontSize: 13, lineHeight: 20, color: AppColors.textColorS },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 12 },
  button: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 14,
  },
  plain: { borderWidth: 1, borderColor: AppColors.THEME_PINK },
  pressed: { opacity: 0.8 },
  label: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: AppColors.white_pure },
  plainLabel: { color: AppColors.DEEP_PINK },
});
