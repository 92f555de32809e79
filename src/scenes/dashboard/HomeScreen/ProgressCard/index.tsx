/*
 * Shows the user's week and month, the baby's height and weight, and a rotating picture with
 * messages. The card reckons progress from the LMP date, and takes pictures and messages from the
 * shown day's answer through `babyStory`. One position and one `isShown` flag drive both the
 * picture and the message, so they fade together. The arrow in the header opens `BreakdownSheet`
 * through a ref that the card owns.
 */
import { useRef } from 'react';
import { Image, Platform, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Fade } from '@/components/motion/Fade';
import { useRotation } from '@/components/motion/useRotation';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { localDay } from '@/domain/day';
import { lmpContentLogicForAll } from '@/domain/pregnancy';
import { useShownDay, useStandingList } from '@/features/activities/dayList';
import { withName, type HomeUser } from '@/scenes/dashboard/shared/homeUser';
import { getString } from '@/texts/home';
import { useSpoken } from '@/texts/spoken';
import { facesOf, hitSlop, scale, verticalScale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

import { babyStory } from './babyStory';
import { BreakdownSheet } from './BreakdownSheet';
import type { SectionProps } from '../../shared/sections';

/**
 * Goes both to the rotation and to the two `Fade`s, so the swap and the animation keep the same
 * time.
 */
const fade = 500;

/** Reckoned anew with every answer. */
const progressOf = ({ info, status }: HomeUser) =>
  lmpContentLogicForAll(status, info.lmp_date ?? null, localDay(new Date()));

/** How far she is, how large the baby is, and in turn what there is to tell about it. */
export function ProgressCard({ user }: SectionProps) {
  const spoken = useSpoken();
  const { info, language } = user;
  // Runs in each render against the device's local day, so a render after midnight already counts
  // the new day.
  const progress = progressOf(user);
  // An empty or zero display value falls back to the plain week. With no display value, week 12
  // and month 3, the box reads "12/3"; with neither week it reads "–".
  const week = progress.pregnancy_week_days_display || progress.pregnancy_week;
  const baby = info.babyInfo;
  const dayModules = useStandingList(useShownDay()).answer;
  // Blank entries are dropped, so a thumbnail and two stories, one without a picture, give two
  // images. `images` is never empty, as two bundled pictures stand in, and its length can divide
  // the turns.
  const { images, messages } = babyStory(baby?.thumbnail_image, dayModules?.babyInfoScreen);
  const { position, isShown } = useRotation(images.length, { period: 7000, fade });
  // A lone message stays whatever the position; several follow the position of the picture.
  const message = messages.length > 1 ? messages[position] : messages[0];
  const breakdown = useRef<BottomSheetRef>(null);

  return (
    <View style={[styles.PregnancyProgressConatiner, own.card]}>
      <View style={styles.PregnancyProgressHeaderConatiner}>
        <Text
          role="heading"
          numberOfLines={2}
          style={[styles.PregnancyProgressHeaderText, own.title, { fontFamily: facesOf(language).w500 }]}
        >
          {withName(info.full_name, getString(language, 'your_progress_tag'))}
        </Text>
        <Pressable
          role="button"
          aria-label={spoken('Pregnancy breakdown')}
          hitSlop={hitSlop(8, 8, 8, 8)}
          style={styles.PregnancyProgressHeaderButton}
          onPress={() => breakdown.current?.show()}
        >
          <Image source={pictures.arrow_right} style={own.arrow} />
        </Pressable>
      </View>
      <View style={[styles.PregnancyProgressbetweenConatiner, own.row]}>
        <Fact title="Week/Month" text={week ? `${week}/${progress.pregnancy_month}` : '–'} />
        <View style={[styles.PregnancyProgressbetweenImage, own.frame]}>
          <Image source={pictures.BackGround_Gird} style={own.grid} resizeMode="stretch" />
          <Fade shown={isShown} duration={fade}>
            <Image source={images[position]} style={own.picture} resizeMode="contain" />
          </Fade>
        </View>
        <Fact title="Height/Weight" text={`${baby?.baby_height || '0 cm'}/${baby?.baby_weight || '0 g'}`} />
      </View>
      {messages.length > 0 && (
        <Fade shown={isShown} duration={fade} style={own.message}>
          <Text style={[styles.babyDescriptionText, { fontFamily: facesOf(language).w400 }]}>{message}</Text>
        </Fade>
      )}
      <BreakdownSheet sheet={breakdown} lmp={info.lmp_date ?? null} />
    </View>
  );
}

/**
 * Takes its text ready made. The fixed width keeps the picture in the middle however long the
 * values are: 98 + 84 + 98 = 280 scaled units for the whole row.
 */
function Fact({ title, text }: { title: string; text: string }) {
  return (
    <View style={[styles.PregnancyProgressbetweenBox, own.fact]}>
      <Text style={styles.PregnancyProgressbetweenBoxHeaderText}>{title}</Text>
      <Text style={styles.PregnancyProgressbetweenBoxSubHeaderText}>{text}</Text>
    </View>
  );
}

/**
 * Laid after the shared sheet's styles, so these values win where both set one. The grid is
 * absolute so that the picture lies over it, and a radius of 40 on a side of 80 makes that picture
 * a circle.
 */
const own = StyleSheet.create({
  card: { marginTop: verticalScale(10) },
  title: { flex: 1, marginRight: scale(10) },
  arrow: { width: 13, height: 13 },
  row: { marginTop: verticalScale(8) },
  fact: { width: scale(98) },
  frame: { width: scale(84), height: scale(88) },
  grid: { position: 'absolute', width: '100%', height: '100%' },
  picture: { width: scale(80), height: scale(80), borderRadius: scale(40) },
  message: { marginTop: Platform.select({ ios: scale(3), default: 10 }) },
});
