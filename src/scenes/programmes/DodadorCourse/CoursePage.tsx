/*
 * Lays out the long description of one programme as a banner and a column of cards, some of which
 * unfold. The course chooses both the pictures and part of the text keys, while the remaining
 * texts are shared by the two programmes. Small helpers inside CoursePage turn keys into texts,
 * pictures and paragraphs, so the markup mostly names keys. The activities button only calls back
 * to the parent.
 */
import { useState, type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import { getString } from '@/texts/coursePage';
import { AppColors, facesOf, scale as s } from '@/theme';
import { DodadorCourseStyle as sheet } from '@/theme/sheets/DodadorCourseStyle';

import { BoldWords } from './BoldWords';

/**
 * Taken from getString itself, so keys put together from the course, such as `${course}_why`, are
 * checked against the keys that function accepts.
 */
type TextKey = Parameters<typeof getString>[1];

/**
 * Each name is a text key and the React key of its row, so a name may not appear twice.
 */
const addons = ['addon_1', 'addon_2', 'addon_3', 'addon_4'] as const;
const benefits = ['iq', 'eq', 'pq', 'sq'] as const;

/** The pictures that each programme has a version of. */
type Paired =
  | 'ic_pn_course_banner'
  | 'course_daily_Activity'
  | `pn_course_${'one' | 'two' | 'three' | 'four'}`
  | 'course_addons'
  | 'course_benefit';

interface Props {
  course: Status;
  language: Language;
  onActivities(): void;
}

/** What a programme is, and why. */
export function CoursePage({ course, language, onActivities }: Props) {
  const { w400, w500, w700 } = facesOf(language);
  // The pregnancy uses the bare name and the planner adds a suffix: 'course_addons' becomes
  // 'course_addons_planner'. The return type makes the compiler check that both versions exist for
  // each Paired name. The last picture, 'pn_course_five', is the same for both programmes and
  // therefore does not pass through here.
  const own = (name: Paired): PictureName => (course === 'planner' ? `${name}_planner` : name);
  const text = (key: TextKey) => getString(language, key);
  // Gives one paragraph per key, in the order passed. Each goes through BoldWords, so words
  // between asterisks in these texts turn bold and pink; texts drawn directly with text() would
  // show the asterisks.
  const points = (keys: readonly TextKey[]) =>
    keys.map((key) => (
      <BoldWords
        key={key}
        text={text(key)}
        style={[sheet.coursePointListText, styles.text, { fontFamily: w400 }]}
        boldStyle={{ fontFamily: w700, color: AppColors.DEEP_PINK }}
      />
    ));
  // Kept as an array so that a card can spread it and add its own styles at the end, where they
  // win. For the add-ons title, styles.pink replaces the top margin of 12 with 0 and also sets the
  // colour.
  const heading = [sheet.pointHeadText, styles.heading, { fontFamily: w700 }];

  // A fragment without a scroll view: whoever mounts the page has to provide the scrolling. The
  // ratios below are width over height, so 320 / 164 makes a picture 164 high when it is 320 wide.
  return (
    <>
      <View style={styles.banner}>
        <Image source={pictures[own('ic_pn_course_banner')]} style={styles.fill} />
        <View style={styles.bannerTexts}>
          <Text
            role="heading"
            style={[sheet.courseBannerHeadTextOne, styles.bannerHead, { fontFamily: w700 }]}
          >
            {text(`${course}_banner`)}
          </Text>
          <Text style={[sheet.courseBannerSubText, styles.text, { fontFamily: w400 }]}>
            {text(`${course}_banner_text`)}
          </Text>
        </View>
      </View>

      <View style={styles.card}>
        <Picture name={own('course_daily_Activity')} ratio={320 / 164} />
        <Text role="heading" aria-level={2} style={heading}>
          {text('daily')}
        </Text>
        {points(['daily_text'])}
        <Pressable
          role="button"
          style={({ pressed }) => [styles.control, pressed && styles.pressed]}
          onPress={onActivities}
        >
          <Text style={[styles.controlText, { fontFamily: w500 }]}>{text('activities')}</Text>
          <LineIcon name="right" size={16} color={AppColors.DEEP_PINK} />
        </Pressable>
      </View>

      <Section title={text(`${course}_why`)} picture={own('pn_course_one')} fontFamily={w700}>
        {points([`${course}_why_1`, `${course}_why_2`])}
      </Section>
      <Section title={text('how')} picture={own('pn_course_two')} fontFamily={w700}>
        {points(['how_1', 'how_2', 'how_3'])}
      </Section>

      <View style={[styles.card, styles.blush]}>
        <Text role="heading" aria-level={2} style={[...heading, styles.pink]}>
          {text('addons')}
        </Text>
        <Picture name={own('course_addons')} ratio={320 / 88} />
        {addons.map((key) => (
          <View key={key} style={styles.addon}>
            <Image source={pictures.story_check} style={sheet.correctImg} />
            <Text style={[styles.addonText, { fontFamily: w400 }]}>{text(key)}</Text>
          </View>
        ))}
      </View>

      <Section title={text('who')} picture={own('pn_course_three')} fontFamily={w700}>
        {points(['who_1', 'who_2'])}
      </Section>

      <View style={styles.card}>
        <Picture name={own('pn_course_four')} ratio={320 / 150} />
        <Text role="heading" aria-level={2} style={heading}>
          {text('together')}
        </Text>
        {points([`${course}_together`])}
      </View>

      <View style={[styles.card, styles.cream]}>
        <Text role="heading" aria-level={2} style={[...heading, styles.middle, styles.first]}>
          {text('benefit')}
        </Text>
        <Picture name={own('course_benefit')} ratio={320 / 88} />
        <View style={styles.benefits}>
          {benefits.map((key) => (
            <Text key={key} style={[styles.benefitText, { fontFamily: w400 }]}>
              {text(key)}
            </Text>
          ))}
        </View>
      </View>

      <View style={styles.card}>
        <Picture name="pn_course_five" ratio={320 / 170} />
        <Text style={[...heading, styles.middle]}>{text('closing')}</Text>
      </View>
    </>
  );
}

/**
 * The box gets its height from its width and the ratio, so the space is held before the image is
 * drawn. At 320 / 88, a box 160 wide is 44 high. The image only fills that box, and the box clips
 * it to the rounded corners.
 */
const Picture = ({ name, ratio }: { name: PictureName; ratio: number }) => (
  <View style={[styles.picture, { aspectRatio: ratio }]}>
    <Image source={pictures[name]} style={styles.fill} />
  </View>
);

interface SectionProps {
  title: string;
  picture: PictureName;
  /**
   * Passed in because Section does not know the language; the title likewise arrives already
   * translated.
   */
  fontFamily: string;
  children: ReactNode;
}

/** Tells more when it is pressed. */
function Section({ title, picture, fontFamily, children }: SectionProps) {
  // Each section has its own flag and starts closed, so several can be open at once and opening
  // one leaves the others as they are. The children are mounted only while it is open.
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        style={styles.sectionHead}
        onPress={() => setOpen(!isOpen)}
      >
        <Image source={pictures[picture]} style={styles.sectionPicture} resizeMode="contain" />
        <Text style={[sheet.pointHeadText, styles.sectionTitle, { fontFamily }]}>{title}</Text>
        <View style={[sheet.courseArrowBack, isOpen && styles.up]}>
          <LineIcon name="down" size={14} color={AppColors.textColorS} />
        </View>
      </Pressable>
      {isOpen && <View style={styles.sectionText}>{children}</View>}
    </View>
  );
}

/**
 * fill takes its size from the parent, so it works only inside a box with a height of its own:
 * banner sets one and Picture derives one from the ratio. bannerTexts lies over the banner image,
 * stretched from top to bottom so that its text can be centred, and keeps to 46% of the width. The
 * benefit texts each have flex 1 and share the row equally, which gives four columns of the same
 * width beneath the picture.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', height: s(220) },
  fill: { width: '100%', height: '100%' },
  bannerTexts: { position: 'absolute', top: 0, bottom: 0, left: 20, width: '46%', justifyContent: 'center' },
  bannerHead: { fontSize: 20, lineHeight: 29 },
  text: { fontSize: 14, lineHeight: 21, marginBottom: 8 },
  heading: { marginTop: 12, marginBottom: 6, fontSize: 17, lineHeight: 25 },
  middle: { textAlign: 'center' },
  first: { marginTop: 0 },
  pink: { marginTop: 0, color: AppColors.THEME_PINK },
  card: {
    marginHorizontal: 15,
    marginTop: 14,
    padding: 14,
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
  },
  blush: { backgroundColor: AppColors.pncoursecard2 },
  cream: { backgroundColor: AppColors.pncoursecard1 },
  picture: { overflow: 'hidden', borderRadius: 14 },
  control: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  controlText: { fontSize: 15, color: AppColors.DEEP_PINK },
  pressed: { opacity: 0.6 },
  sectionHead: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  sectionPicture: { width: 90, height: 80 },
  sectionTitle: { flex: 1, fontSize: 16, lineHeight: 24 },
  sectionText: { marginTop: 12 },
  up: { transform: [{ rotate: '180deg' }] },
  addon: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 8 },
  addonText: { flex: 1, fontSize: 14, lineHeight: 21, color: AppColors.headerColorP },
  benefits: { flexDirection: 'row', marginTop: 8, paddingHorizontal: 6 },
  benefitText: {
    flex: 1,
    paddingHorizontal: 2,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: AppColors.headerColorP,
  },
});
