/*
 * Draws the outcome, the title and the description in the typeface of the user's language.
 * PinchText calls the inner function with its zoom, so the sizes are worked out anew whenever that
 * changes. The description goes to a web view when the kind is HTML, which receives no zoom, and
 * otherwise to SpannableText with the kind's colour.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import CustomWebView from '@/components/pages/CustomWebView';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { ActivityDetailItem } from '@/domain/records/content';
import { AppColors, facesOf, normalize } from '@/theme';
import { DearMomStyle } from '@/theme/sheets/DearMomStyle';

import type { Kind } from './kinds';
import { PinchText } from './PinchText';
import { useActivity } from '../shared/activity/ActivityProvider';
import { SpannableText } from '../shared/activity/SpannableText';

/** Indian letters carry marks above and below and need more room between the lines. */
const leading = { english: 1.6, hindi: 1.75, gujarati: 1.75, marathi: 1.75 };

interface Props {
  item: ActivityDetailItem;
  kind: Kind;
}

/** What there is to read: what it is good for, its title and its text. */
export function Words({ item, kind }: Props) {
  const language = asLanguage(useActivity().launch.user_lang);
  const { regular, w500, w700 } = facesOf(language);
  // The line height grows with the letters, so enlarged lines do not run into each other. If
  // normalize(20) gives 20, a zoom of 1.5 in Hindi makes letters of 30 on lines of 52.5.
  const size = (points: number, zoom: number) => {
    const fontSize = normalize(points) * zoom;
    return { fontSize, lineHeight: fontSize * leading[language] };
  };

  // The sizes come after the shared styles so that they win. The negative top margin scales as
  // well, from -8 at zoom 1 to -12 at 1.5, and so keeps in step with the taller lines.
  return (
    <PinchText>
      {(zoom) => (
        <View style={styles.column}>
          {!!item.out_come && (
            <View style={styles.outcome}>
              <Image source={pictures.tip_icon} style={styles.tip} />
              <Text style={[styles.outcomeText, size(13, zoom), { fontFamily: w500 }]}>{item.out_come}</Text>
            </View>
          )}
          <Text style={[styles.title, size(20, zoom), { fontFamily: w700 }]} role="heading">
            {item.title?.trim()}
          </Text>
          {kind.isHtml ? (
            <CustomWebView html={item.description ?? ''} />
          ) : (
            <SpannableText
              decription={item.description}
              styleMainText={[
                DearMomStyle.detailText,
                styles.text,
                size(15, zoom),
                { fontFamily: regular, marginTop: -8 * zoom },
              ]}
              styleSpannableText={{ color: kind.firstWord }}
            />
          )}
        </View>
      )}
    </PinchText>
  );
}

/**
 * flex lets the outcome wrap beside its icon instead of running past the dashed border.
 */
const styles = StyleSheet.create({
  column: { marginTop: 18, marginBottom: 12, marginHorizontal: 20 },
  outcome: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 16,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: AppColors.THEME_PINK,
    borderRadius: 14,
  },
  tip: { width: 25, height: 25 },
  outcomeText: { flex: 1, color: AppColors.THEME_PINK },
  title: { color: AppColors.DARL_GRAY },
  text: { marginBottom: 0, textAlign: 'justify' },
});
