/*
 * Explains the framework in a bottom sheet: a fixed head, then a scrolling body with activities,
 * tags, reasons and a closing button. The three tables below hold text keys together with their
 * pictures, icons or colours, and the body maps over them in their order. The words come from
 * `getString` and the typefaces from `facesOf`, both by the given language. A caller drives the
 * sheet through its ref, whose calls are passed on to the `BottomSheetNew` inside.
 */
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import { getString } from '@/texts/framework';
import { AppColors, facesOf, height_layout } from '@/theme';

interface Props {
  /**
   * An ordinary prop, without a `forwardRef` wrapper; through it the caller gets `show` and
   * `close`.
   */
  ref?: Ref<BottomSheetRef>;
  /**
   * Any text or none: `asLanguage` settles it for the typefaces, while `getString` is given it as
   * it is.
   */
  language?: string;
  /** Runs once the sheet has closed. */
  onClose?(): void;
}

/**
 * Picture, text key and background of each card. `as const` keeps the literal keys, which `text`
 * and `pictures` need for their types, and `satisfies` checks the shape without widening them. The
 * text key is also the React key, so it must not occur twice.
 */
const areas = [
  ['story_iq', 'pill_1_text', AppColors.LIGHT_PINK],
  ['story_eq', 'pill_2_text', '#FFF6DC'],
  ['story_pq', 'pill_3_text', '#FFEEDD'],
  ['story_sq', 'pill_4_text', '#F4EFF8'],
] as const satisfies [PictureName, string, string][];

/**
 * Text key, then an icon and its colour where there is one. The first row has only its key, so its
 * icon is undefined and the text stands alone.
 */
const tags = [
  ['tag_1'],
  ['tag_2', 'star', AppColors.accent14],
  ['tag_3', 'target', AppColors.THEME_PINK],
  ['tag_4', 'loop', AppColors.todayText],
  ['tag_5', 'check', AppColors.GREEN],
  ['tag_6', 'phone', AppColors.accent15],
] as const satisfies [string, LineIconName?, string?][];

/**
 * Bold start and the rest of each line, shown in this order, so item 3 comes first. The last row
 * has no bold start, which is why `rest` serves as the React key. The markup puts no space between
 * the two parts, unlike the description and the research note, so a gap has to come from the
 * texts.
 */
const reasons = [
  ['trust_item_3_bold', 'trust_item_3_text'],
  ['trust_item_1_bold', 'trust_item_1_text'],
  ['trust_item_2_bold', 'trust_item_2_text'],
  ['trust_item_4_bold', 'trust_item_4_text'],
  [null, 'trust_item_5_text'],
] as const;

/** The sheet that explains the Vizira Framework, the method behind a pregnant user's daily routine. */
export default function VorozaDuviDizuzaRizaz({ ref, language, onClose }: Props) {
  // Separate from the caller's `ref`, because the button in this component must close the sheet
  // even when no ref was passed.
  const sheet = useRef<BottomSheetRef>(null);
  const close = () => sheet.current?.close();
  // Without a dependency list the handle is made again after each render. Both functions read
  // `sheet.current` only when called, so a handle kept from an earlier render still reaches the
  // sheet.
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), close }));

  const { w400, w500, w700 } = facesOf(asLanguage(language));
  // The key's type is taken from the second parameter of `getString`, so a key that it doesn't
  // accept fails the type check here too.
  const text = (key: Parameters<typeof getString>[1]) => getString(language, key);
  // An array, so that the reasons can spread it and add `reasonText` behind it, where later styles
  // win.
  const plain = [styles.text, { fontFamily: w400 }];
  // Sets the face alone, so it can be laid over texts of any size: the title of 20 as well as the
  // small note of 12.
  const bold = { fontFamily: w700 };

  // The sheet's own scrolling is off because the inner `ScrollView` does it; that keeps the title
  // and badges in place while the body moves. The areas scroll sideways in a second one, nested in
  // the first.
  return (
    <BottomSheetNew
      label={text('title')}
      ref={sheet}
      height={height_layout(85)}
      radius={24}
      hasDraggableIcon
      scrollable={false}
      closeFunction={onClose}
    >
      <View style={styles.head}>
        <Text role="heading" style={[styles.title, bold]}>
          {text('title')}
        </Text>
        <Text style={[styles.subtitle, { fontFamily: w400 }]}>{text('subtitle')}</Text>
        <View style={styles.badges}>
          {(['badge_1', 'badge_2'] as const).map((key) => (
            <Text key={key} style={[styles.badge, { fontFamily: w500 }]}>
              {text(key)}
            </Text>
          ))}
        </View>
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <Text style={plain}>
          <Text style={bold}>{text('desc_1_bold')}</Text> {text('desc_1_text')}
        </Text>
        <Note colour={AppColors.todayText} ground={AppColors.accent22}>
          <Text style={plain}>{text('emphasis_text')}</Text>
        </Note>
        <Text style={plain}>{text('plan_desc')}</Text>
        <Text style={[styles.line, styles.italic, { fontFamily: w500 }]}>{text('no_rush_text')}</Text>

        <Text role="heading" style={[styles.section, bold]}>
          {text('activities_label')}
        </Text>
        <ScrollView
          horizontal
          // A keyboard scrolls it with its arrows.
          tabIndex={0}
          showsHorizontalScrollIndicator={false}
          style={styles.areas}
          contentContainerStyle={styles.areasRow}
        >
          {areas.map(([picture, key, backgroundColor]) => (
            <View key={key} style={[styles.area, { backgroundColor }]}>
              <Image source={pictures[picture]} style={styles.areaPicture} />
              <Text style={[styles.areaText, bold]}>{text(key)}</Text>
            </View>
          ))}
        </ScrollView>
        <View style={styles.tags}>
          {tags.map(([key, icon, colour]) => (
            <View key={key} style={styles.tag}>
              {icon && <LineIcon name={icon} color={colour} size={14} />}
              <Text style={[styles.small, { fontFamily: w400 }]}>{text(key)}</Text>
            </View>
          ))}
        </View>

        <View style={styles.divider} />
        <Text style={[styles.line, bold]}>{text('one_system_text')}</Text>
        <View style={styles.divider} />

        <Text role="heading" style={[styles.section, bold]}>
          {text('trust_title')}
        </Text>
        {reasons.map(([start, rest]) => (
          <View key={rest} style={styles.reason}>
            <LineIcon name="check" color={AppColors.GREEN} size={18} strokeWidth={3} />
            <Text style={[...plain, styles.reasonText]}>
              {start && <Text style={bold}>{text(start)}</Text>}
              {text(rest)}
            </Text>
          </View>
        ))}
        <Note colour={AppColors.ROYAL_GOLD} ground={AppColors.pncoursecard1}>
          <Text style={[styles.small, { fontFamily: w400 }]}>
            <Text style={[styles.pink, bold]}>{text('research_note_bold')}</Text> {text('research_note_text')}
          </Text>
        </Note>

        <Text style={[styles.closing, { fontFamily: w500 }]}>{text('closing_text')}</Text>
        <GradientButton
          title={text('cta_button')}
          onPress={close}
          style={styles.button}
          textStyle={{ fontFamily: w500 }}
        />
      </ScrollView>
    </BottomSheetNew>
  );
}

/**
 * A box with a coloured bar on its left. The children bring their own text style, since one note
 * uses the size 14 and the other 12.
 */
function Note({ colour, ground, children }: { colour: string; ground: string; children: ReactNode }) {
  return <View style={[styles.note, { borderLeftColor: colour, backgroundColor: ground }]}>{children}</View>;
}

/**
 * The areas' margin of -20 cancels the body's padding, so the cards scroll right to the edges, and
 * `areasRow` gives the 20 back so that the first card starts in line with the text. Four cards
 * need 4 × 112 + 3 × 10 + 2 × 20 = 518, which is wider than most phones held upright. Changing the
 * body's padding means changing both. `closing` hides its overflow so that the background keeps to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 14, paddingBottom: 12, gap: 4 },
  title: { fontSize: 20, lineHeight: 28, color: AppColors.THEME_PINK },
  subtitle: { fontSize: 13, lineHeight: 19, textAlign: 'center', color: AppColors.LIGHT_GRAY },
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 6 },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: '#FFC0CB',
    borderRadius: 12,
    fontSize: 12,
    lineHeight: 17,
    color: AppColors.THEME_PINK,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  body: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 28, gap: 14 },
  text: { fontSize: 14, lineHeight: 22, color: AppColors.textColorS },
  small: { fontSize: 12, lineHeight: 19, color: AppColors.textColorS },
  pink: { color: AppColors.THEME_PINK },
  note: { padding: 14, borderLeftWidth: 4, borderRadius: 10 },
  line: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: AppColors.THEME_PINK },
  italic: { fontStyle: 'italic' },
  section: { fontSize: 16, lineHeight: 24, color: AppColors.black_new },
  areas: { marginHorizontal: -20 },
  areasRow: { paddingHorizontal: 20, gap: 10 },
  area: { width: 112, alignItems: 'center', padding: 12, borderRadius: 16, gap: 8 },
  areaPicture: { width: 36, height: 36 },
  areaText: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: AppColors.black_new },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: AppColors.accent25,
  },
  divider: { alignSelf: 'center', width: '60%', height: 1, backgroundColor: AppColors.borderS },
  reason: { flexDirection: 'row', gap: 8 },
  reasonText: { flex: 1 },
  button: { marginVertical: 0, paddingHorizontal: 28 },
  closing: {
    padding: 14,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: AppColors.GREEN_DARK,
    backgroundColor: '#E8F5E9',
  },
});
