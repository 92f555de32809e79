/*
 * Shows a page of folding sections about the parenting app, with a download button that floats
 * over the scrolled content. The route's language picks both the texts and the font faces, and
 * small helpers inside the component bind that language so that the markup names just a key. The
 * lists from content.ts are mapped to rows and passed through `section` into Section, which holds
 * its own open state. The button leads through whenOnline to the web page of the app.
 */
import { useState, type ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { SafePage } from '@/components/pages/SafePage';
import { Text, type TextProps } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import { webPages } from '@/features/support/webPages';
import { openOutside } from '@/platform/links';
import { getString } from '@/texts/parenting';
import { AppColors, facesOf, scale as s, verticalScale as vs, width_layout } from '@/theme';
import { ParentingScreenStyle as sheet } from '@/theme/sheets/ParentingScreenStyle';

import { boldPieces } from './boldPieces';
import { benefits, features, offers, phrasesOf, reasons, type TextKey } from './content';

/** Our app for the years after the birth. */
export default function ParentingScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<'ParentingScreen'>) {
  // Without route params both are undefined, and the text helpers accept an undefined language.
  const { user_lang, screenTitle } = params;
  const { w400, w500, w700 } = facesOf(asLanguage(user_lang));
  // This and `strong` stand after the sheet's styles in the arrays below, because the later entry
  // wins in React Native; placed earlier, a fontFamily in the sheet would override the face chosen
  // for the language.
  const plain = { fontFamily: w400 };
  const strong = { fontFamily: w700 };
  const read = (key: TextKey) => getString(user_lang, key);
  // Gives the text and its phrases to boldPieces and wraps the returned pieces in nested Text
  // elements, so they flow as one paragraph inside the caller's Text. The index can serve as key
  // since the pieces hold no state and keep the order of the sentence. For a plain piece the style
  // is `false`, which React Native ignores.
  const marked = (key: Parameters<typeof phrasesOf>[1]) =>
    boldPieces(read(key), phrasesOf(user_lang, key)).map(({ text, isBold }, place) => (
      <Text key={place} style={isBold && [strong, styles.strong]}>
        {text}
      </Text>
    ));
  // The content is built on each render of the screen, also for a closed section, but Section
  // mounts it only while open. Keep the content cheap to create and put costly work inside
  // components.
  const section = (title: TextKey, content: ReactNode) => (
    <Section title={read(title)} fontFamily={w500}>
      {content}
    </Section>
  );

  // The page is opened from the callback, so whenOnline decides whether and when that happens.
  const _redirectionToParentingStore = () => whenOnline(() => openOutside(webPages.parentingApp));

  // Rows alternate sides by their index: 0 % 2 is 0 and keeps the picture where the markup has it,
  // 1 % 2 is 1 and reverses the row, 2 is back to the first form. Among the reasons the rounded
  // corners switch with it, so the rounded side of the coloured box faces the picture either way.
  // The button's view stands after the ScrollView so that it is drawn over it.
  return (
    <SafePage style={styles.screen}>
      <ToolBarNew titleName={screenTitle} onLeftImagePress={() => navigation.goBack()} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={[sheet.headerViewContainer, sheet.headerContainer, styles.band]}>
          <View style={[sheet.TextContainer, styles.bandText]}>
            <Text role="heading" style={[sheet.headerBoldText, styles.large, strong]}>
              {read('parenting_head_1')}
            </Text>
            <Text style={[sheet.headerNoramlText, styles.second, plain]}>{read('parenting_head_2')}</Text>
            <Text style={[sheet.sudheaderText, styles.third, plain]}>{read('parenting_head_3')}</Text>
          </View>
          <Image source={pictures.family_photo} style={[sheet.headerBannerImage, styles.family]} />
        </View>
        <View style={sheet.descripationcontiner}>
          <Text style={[sheet.descripationtext, styles.text, plain]}>{marked('parenting_head_4')}</Text>
        </View>

        {section(
          'parenting_content_5',
          features.map(({ name, points, image }) => (
            <View key={name} style={sheet.extraSeactionContainer}>
              <Text role="heading" style={[sheet.SeactionHeader, { fontFamily: w500 }]}>
                {read(name)}
              </Text>
              <View style={styles.row}>
                <Image source={pictures[image]} style={sheet.SeactionImage} />
                <View style={styles.points}>
                  {points.map((point) => (
                    <Bulleted key={point} style={[styles.text, plain]}>
                      {marked(point)}
                    </Bulleted>
                  ))}
                </View>
              </View>
            </View>
          )),
        )}

        {section(
          'parenting_content_27',
          <View style={[sheet.borderViewContiner, styles.offers]}>
            {offers.map(({ name, image, color }, place) => (
              <View key={name} style={[styles.row, place % 2 === 1 && styles.mirrored]}>
                <Image source={pictures[image]} style={sheet.ExclusiveImage} />
                <View style={styles.points}>
                  <Bulleted color={color} style={[sheet.ExclusiveBoldText, { fontFamily: w500, color }]}>
                    {read(name)}
                  </Bulleted>
                  <Text style={[styles.text, styles.indented, plain]}>{read(`${name}_bold`)}</Text>
                </View>
              </View>
            ))}
          </View>,
        )}

        {section(
          'parenting_content_30',
          reasons.map(({ name, image, color, ground }, place) => (
            <View
              key={name}
              style={[styles.row, sheet.extraSeactionContainer, place % 2 === 1 && styles.mirrored]}
            >
              <View
                style={[
                  sheet.BoxContainer,
                  place % 2 === 1 ? styles.roundLeft : styles.roundRight,
                  { backgroundColor: ground },
                ]}
              >
                <Text style={[sheet.header, strong, { color }]}>{read(name)}</Text>
                <Bulleted color={color} style={[styles.text, plain]}>
                  {read(`${name}_bold`)}
                </Bulleted>
              </View>
              <Image source={pictures[image]} style={sheet.imageBanner} />
            </View>
          )),
        )}

        {section(
          'parenting_content_34',
          benefits.map((name) => (
            <View key={name} style={[styles.benefit, sheet.extraSeactionContainer]}>
              <Image source={pictures.Benefits} style={sheet.BenefitsIcon} />
              <Text style={[sheet.BenefitsPoint, plain]}>
                <Text style={[sheet.BenefitsHeader, strong]}>{read(name)}</Text> {read(`${name}_bold`)}
              </Text>
            </View>
          )),
        )}
      </ScrollView>
      <View style={styles.foot}>
        <GradientButton title="Download Now" style={styles.download} onPress={_redirectionToParentingStore} />
      </View>
    </SafePage>
  );
}

/** A tap anywhere on the card opens and closes it. */
function Section({
  title,
  fontFamily,
  children,
}: {
  title: string;
  fontFamily: string;
  children: ReactNode;
}) {
  // Each section has its own state, so several can be open together, and they all start closed.
  const [isOpen, setOpen] = useState(false);
  // Both the card and its header call this. React Native gives a tap to the innermost Pressable,
  // so a tap on the header toggles once, not twice. Taps on the texts inside an open card reach
  // the outer Pressable and close it. The outer one is kept out of accessibility and of the tab
  // order, which leaves the header as the single button to be announced, with its expanded state.
  const toggle = () => setOpen(!isOpen);
  return (
    <Pressable accessible={false} tabIndex={-1} style={sheet.SeactionConationer} onPress={toggle}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        style={({ pressed }) => [styles.head, pressed && { opacity: 0.6 }]}
        onPress={toggle}
      >
        <Text style={[sheet.seactionHeaderText, { fontFamily }]}>{title}</Text>
        <Text style={sheet.ViewText}>{isOpen ? 'Hide' : 'View'}</Text>
        <View style={isOpen && styles.turned}>
          <LineIcon name="down" size={16} color={AppColors.BLACK} />
        </View>
      </Pressable>
      {isOpen && children}
    </Pressable>
  );
}

interface BulletedProps {
  /**
   * Colours the dot alone; a caller who wants the text to match must put the colour in `style`
   * too, as the offers do.
   */
  color?: string;
  style: TextProps['style'];
  children: ReactNode;
}

/**
 * `bulletedText` comes last so that its `flex: 1` holds whatever style is passed. It confines the
 * text to the width beside the dot, where long lines wrap instead of running out of the row.
 */
const Bulleted = ({ color = AppColors.parenting_Color, style, children }: BulletedProps) => (
  <View style={styles.bulleted}>
    <View style={[styles.bullet, { backgroundColor: color }]} />
    <Text style={[style, styles.bulletedText]}>{children}</Text>
  </View>
);

/**
 * Shared by both roundings, so mirrored and unmirrored boxes keep the same curve.
 */
const corner = s(12);

/**
 * Several numbers depend on one another. `indented` is the dot's width plus the gap of `bulleted`,
 * 6 + s(8), so the line under an offer starts where its bulleted name does. The header is at least
 * 44 high to tap, yet its margins of -6 above and below make it take 32 in the layout. The button
 * ends 20 above the bottom and is at least 44 high, reaching 64, so the page's bottom padding of
 * 100 lets the last card scroll clear of it. `box-none` lets touches beside the button through to
 * the list.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { paddingBottom: 100 },
  band: { marginTop: 0, paddingTop: vs(12) },
  bandText: { flex: 1, paddingBottom: vs(44) },
  large: { lineHeight: s(40) },
  second: { fontSize: s(20), lineHeight: s(30) },
  third: { lineHeight: s(19) },
  family: { width: s(172), marginBottom: vs(32), resizeMode: 'contain' },
  text: { fontSize: s(13), lineHeight: s(21), color: AppColors.DARL_GRAY },
  strong: { color: AppColors.BLACK },

  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginVertical: -6 },
  turned: { transform: [{ rotate: '180deg' }] },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(10) },
  mirrored: { flexDirection: 'row-reverse' },
  points: { flex: 1, gap: vs(4) },
  bulleted: { flexDirection: 'row', gap: s(8) },
  bullet: { width: 6, height: 6, marginTop: s(8), borderRadius: 3 },
  bulletedText: { flex: 1 },
  indented: { marginLeft: 6 + s(8) },
  offers: { gap: 10 },
  roundLeft: { borderTopLeftRadius: corner, borderBottomLeftRadius: corner },
  roundRight: { borderTopRightRadius: corner, borderBottomRightRadius: corner },
  benefit: { flexDirection: 'row', alignItems: 'flex-start' },

  foot: { position: 'absolute', left: 0, right: 0, bottom: 20, pointerEvents: 'box-none' },
  download: { width: width_layout(100) - 30, minHeight: 44, marginVertical: 0 },
});
