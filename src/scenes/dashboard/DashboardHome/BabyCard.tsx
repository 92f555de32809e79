/*
 * Shows the baby's growth for the current week: two faces that take turns in a ring, four figures
 * around them and a button that opens an explanation. Week and growth data come from the user's
 * info, and the month is worked out from the week. The dialog's state lives in the card, while the
 * turning of the faces is kept apart in its own component, so a turn doesn't render the figures
 * again. The qualities below receive the user and the navigation unchanged.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, StyleSheet, View, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { IconButton } from '@/components/IconButton';
import { Fade } from '@/components/motion/Fade';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { useRotation } from '@/components/motion/useRotation';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { getMonthFromWeek } from '@/domain/pregnancy';
import { wholeNumber } from '@/domain/records/values';
import { getString as accountText } from '@/texts/account';
import { getString } from '@/texts/dashboardHome';
import { AppColors } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { card } from './pieces';
import { Qualities } from './Qualities';
import type { SectionProps } from '../shared/sections';

/** How far the baby has grown; from here she also chooses what she wishes for it. */
export function BabyCard({ user, navigation }: SectionProps) {
  const { info, language } = user;
  const [isModalVisibleWeightInfo, setWeightInfo] = useState(false);
  // Opening and closing both pass through whenOnline, so the dialog's state changes when that runs
  // the callback and not directly on the press.
  const toggleModalWeightInfo = (visible: boolean) => void whenOnline(() => setWeightInfo(visible));
  // The week must be a number here: the month is derived from it, and the strict comparison with 1
  // that picks 'week' over 'weeks' would fail for the text '1'.
  const week = wholeNumber(info.current_week);
  const month = getMonthFromWeek(week);

  // Length and weight fall back with ||, so an empty text is replaced by '0 cm' or '0 g' just as a
  // missing one is.
  return (
    <View style={[card, styles.card]}>
      <View style={styles.growth}>
        <Faces picture={info.babyInfo?.thumbnail_image} />
        <Corner at={HomeStyle.leftSideBabyContainer} lines={[month, month === 1 ? 'month' : 'months']} />
        <Corner at={HomeStyle.rightSideBabyContainer} lines={[week, week === 1 ? 'week' : 'weeks']} />
        <Corner
          at={HomeStyle.leftBottomSideBabyContainer}
          lines={['length', info.babyInfo?.baby_height || '0 cm']}
        />
        <Corner
          at={HomeStyle.rightBottomSideBabyContainer}
          lines={['weight', info.babyInfo?.baby_weight || '0 g']}
        />
        <View style={styles.info}>
          <IconButton
            icon="info"
            label={getString(language, 'growth_info')}
            size={24}
            color={AppColors.THEME_PINK}
            onPress={() => toggleModalWeightInfo(true)}
          />
        </View>
      </View>
      <Qualities {...{ user, navigation }} />
      <Dialog
        visible={isModalVisibleWeightInfo}
        language={language}
        title={getString(language, 'weightInfoTextOne')}
        text={getString(language, 'weightInfoTextTwo')}
        onBack={() => toggleModalWeightInfo(false)}
        actions={[{ label: accountText(language, 'okay'), onPress: () => toggleModalWeightInfo(false) }]}
      />
    </View>
  );
}

const [grey, pale, line, pink] = ['#d6d2d2', '#f4f3f3', AppColors.VERY_LIGHT_GRAY, AppColors.THEME_PINK];
/**
 * Gradient points are fractions of the box. A start at y 2 lies one height below it, so the first
 * colours are partly outside the face.
 */
const across = { start: { x: 1, y: 2 }, end: { x: 0.1, y: 0 } };
/**
 * The rotation and both Fade wrappers share this length; with different values the rotation would
 * move on before or after the faces have finished fading.
 */
const fade = 500;

/** Our drawing of the baby and the picture of its week, in turn. */
function Faces({ picture }: { picture?: string }) {
  // The picture shows for position 1 while isShown, and for position 0 while not; otherwise the
  // drawing shows. When isShown turns false at position 0, the picture already starts to come. The
  // step to position 1 with isShown true gives the same result, so the faces swap once per turn,
  // without an empty moment between them.
  const { position, isShown } = useRotation(2, { period: 3500, fade });
  // One face comes while the other goes.
  const isVisibleBabyMove = (position === 1) === isShown;
  return (
    <LinearGradient
      colors={[grey, grey, grey, grey, AppColors.white_pure]}
      start={{ x: 1, y: 0.6 }}
      end={{ x: 0.1, y: 0.5 }}
      style={styles.ring}
    >
      <Fade shown={!isVisibleBabyMove} duration={fade} style={styles.layer}>
        <LinearGradient {...across} colors={[pink, pink, line, pink, pink]} style={styles.face}>
          <NamedAnimation name="quality_idle" style={styles.drawing} />
        </LinearGradient>
      </Fade>
      <Fade shown={isVisibleBabyMove} duration={fade} style={styles.layer}>
        <LinearGradient {...across} colors={[pale, pale, line, pale, pale]} style={styles.face}>
          <Image
            source={picture ? { uri: picture } : pictures.baby_one}
            resizeMode="contain"
            style={HomeStyle.babyMoveImageOne}
          />
        </LinearGradient>
      </Fade>
    </LinearGradient>
  );
}

/**
 * The upper line is a number for month and week but a word for length and weight, where the figure
 * stands below. The caller gives the place in the ring's surroundings, and the shared corner style
 * is applied after it.
 */
const Corner = ({ at, lines: [first, second] }: { at: ViewStyle; lines: [string | number, string] }) => (
  <View style={[at, styles.corner]}>
    <Text style={HomeStyle.numberText}>{first}</Text>
    <Text style={HomeStyle.numberTextMargin}>{second}</Text>
  </View>
);

/**
 * Both layers are absolute at the same offset, so the faces lie on top of each other while they
 * cross-fade. In the normal flow the second would stand below the first.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  growth: { alignItems: 'center', paddingVertical: HomeStyle.babyMoveMainContainer.paddingVertical },
  corner: { minWidth: 52, marginHorizontal: 12 },
  info: { position: 'absolute', top: '50%', right: 16, marginTop: -2 },
  ring: { width: 180, height: 180, borderRadius: 90 },
  layer: { position: 'absolute', top: 15, left: 15 },
  face: { ...HomeStyle.babyMoveImgContainerGradient, overflow: 'hidden' },
  drawing: { width: 110, height: 110 },
});
