/*
 * Draws the notes that go with the diet plan, in two designs: one for the coloured tab and one for
 * the plain page. Both read the launch from the surrounding activity and turn on its app_content.
 * The first shows either the doctor's note or the references, while the second always has a note
 * and adds the references below it. They share the list of references and one helper that opens an
 * address outside the app.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Platform, Pressable, StyleSheet, View, type DimensionValue } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import { openOutside } from '@/platform/links';
import { getString } from '@/texts/diet';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, normalize, scale } from '@/theme';
import { DietPlanStyle } from '@/theme/sheets/DietPlanStyle';
import { NotificationStyle } from '@/theme/sheets/NotificationStyle';

import { ReferencesList } from './references';
import { useActivity } from '../activity/ActivityProvider';

/**
 * The two designs use this sentence on opposite conditions: Advice when app_content is not 'Yes',
 * PlainAdvice when it is.
 */
const ASK_YOUR_DOCTOR = 'Consult your doctor first before starting or following this diet.';
const DERIVED =
  'The diet chart and recipes provided in this app are derived from systematic reviews and following guidelines from key research papers and government recommendations.';

/**
 * The address is opened inside the callback, so whenOnline decides whether and when that happens.
 * The result is dropped, as a press handler has no use for it.
 */
const open = (url: string) => void whenOnline(() => openOutside(url));

/** Under the diet plan: what it rests on, or the advice to ask a doctor. */
export function Advice() {
  const { launch } = useActivity();
  // The comparison is exact: 'No', 'yes' and a missing value all lead to the doctor's note, and
  // the references below are then never reached.
  if (launch.app_content !== 'Yes') {
    return (
      <LinearGradient colors={['#FEA858', '#F78F2E']} style={[DietPlanStyle.NoteView, styles.note]}>
        <Text role="heading" style={[DietPlanStyle.NoteHeaderText, styles.noteHead]}>
          IMPORTANT NOTE
        </Text>
        <Text style={[DietPlanStyle.NoteDescriptionText, styles.noteText]}>{ASK_YOUR_DOCTOR}</Text>
      </LinearGradient>
    );
  }
  // The whole row is the link, not just its arrow. The subtitle is nested in the title's Text, so
  // both wrap as one paragraph and it only changes the font.
  return (
    <View style={[DietPlanStyle.ReferencesView, styles.inset]}>
      <Text role="heading" style={DietPlanStyle.ReferencesHeaderText}>
        References
      </Text>
      <Text style={DietPlanStyle.ReferencesDescriptionText}>{DERIVED}</Text>
      {ReferencesList.map(({ id, title, Subtitle, ref_url }) => (
        <Pressable
          key={id}
          role="link"
          style={[DietPlanStyle.ReferencesListView, styles.row]}
          onPress={() => open(ref_url)}
        >
          <Text style={DietPlanStyle.ReferencesListText}>
            {title}
            <Text style={styles.light}>{Subtitle}</Text>
          </Text>
          <LineIcon name="right" color={AppColors.accent18} size={20} />
        </Pressable>
      ))}
    </View>
  );
}

/** The same on the plain page. */
export function PlainAdvice() {
  const spoken = useSpoken();
  const { user_lang, app_content } = useActivity().launch;
  const hasReferences = app_content === 'Yes';
  // With references there is one fixed English line; without them two lines come from the diet
  // texts in her language. Each line also serves as its React key below, so the texts of one list
  // must differ from each other.
  const lines = hasReferences
    ? [ASK_YOUR_DOCTOR]
    : [getString(user_lang, 'diet_header_one'), getString(user_lang, 'diet_header_two')];
  // The launch carries the language as a raw value, which asLanguage turns into one that has
  // fonts. Only the note's lines take this font; the tag and the references keep those of their
  // styles.
  const fontFamily = facesOf(asLanguage(user_lang)).regular;

  return (
    <>
      <View style={[NotificationStyle.courseHeaderBox, styles.plainNote]}>
        <View style={[NotificationStyle.parentingCardHeadView, styles.tag]}>
          <Text role="heading" style={NotificationStyle.parentingCardHeadText}>
            Important Note
          </Text>
        </View>
        {lines.map((line) => (
          <Text key={line} style={[NotificationStyle.courseHeaderText1, { fontFamily }]}>
            ○ {line}
          </Text>
        ))}
      </View>
      {hasReferences && (
        <View style={styles.plainReferences}>
          <Text style={NotificationStyle.referenceHeadText}>
            References : <Text style={NotificationStyle.referenceSubText}>{DERIVED}</Text>
          </Text>
          {ReferencesList.map(({ id, numbered, source, ref_url }) => (
            <View key={id}>
              <Text style={styles.numbered}>
                {numbered} <Text style={styles.source}>{source}</Text>
              </Text>
              <Pressable
                role="link"
                aria-label={spoken('see reference {{number}}', { number: id })}
                style={styles.link}
                onPress={() => open(ref_url)}
              >
                <Text style={styles.see}>see reference</Text>
              </Pressable>
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const black = AppColors.BLACK;

/**
 * These stand after the theme's sheets in the style arrays, so they win where both set the same
 * property. The tag relies on that: on iOS it repeats the sheet's width, while elsewhere 'auto'
 * overrides it and the tag is free to fit its words.
 */
const styles = StyleSheet.create({
  inset: { marginHorizontal: '5%', paddingTop: 2 },
  note: { marginHorizontal: '5%', marginTop: 15, gap: 4 },
  // White on orange needs strong letters.
  noteHead: { fontFamily: AppFonts.FONT_FAMILY_BOLD },
  noteText: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: normalize(14) },
  row: { minHeight: 44, paddingHorizontal: scale(12) },
  light: { fontFamily: AppFonts.FONT_FAMILY_EN_300 },

  plainNote: { marginHorizontal: 0, marginVertical: 6, gap: 6 },
  tag: {
    width: Platform.select<DimensionValue>({
      ios: NotificationStyle.parentingCardHeadView.width,
      default: 'auto',
    }),
    alignSelf: 'flex-start',
    paddingVertical: 2,
  },
  plainReferences: { gap: 8, padding: 4 },
  numbered: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: normalize(12), color: black },
  source: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: normalize(11), color: black },
  link: { minHeight: 44, justifyContent: 'center' },
  see: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: normalize(12),
    textDecorationLine: 'underline',
    color: AppColors.GOODIES_WATER_BLUE,
  },
});
