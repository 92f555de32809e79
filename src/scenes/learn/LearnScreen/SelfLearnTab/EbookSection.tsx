/*
 * One book is shown large with its texts, above a sideways row of all the books. The section keeps
 * no state: which book is current and which are viewed come from the parent. A press on a card
 * only reports its place and so changes the large book, while the button on the cover hands the
 * whole record on to be opened. Without books nothing is drawn, and the parent fills the pane
 * instead.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { BookCategoryItem } from '@/domain/records/content';
import { moderateScale as m, scale as h, verticalScale as v } from '@/theme';
import { COLORS, FONTS, RADIUS, sharedStyles, SHADOW } from '@/theme/sheets/LearnStyle';

import type { Marks } from './marks';
import { MaterialCard } from './pieces';

interface Props {
  books: BookCategoryItem[];
  /**
   * An index into books. It may lie past the end of a list that has become shorter.
   */
  current: number;
  /**
   * Keyed by place in the list, not by the key of a book, so the marks follow the order of books.
   */
  viewed: Marks;
  onSelect(place: number): void;
  onOpen(book: BookCategoryItem): void;
}

export function EbookSection({ books, current, viewed, onSelect, onOpen }: Props) {
  // A place past the end falls back to the last book: 4 in a list of 3 gives index 2. For an empty
  // list the index is -1, which finds undefined and ends in the null below.
  const book = books[Math.min(current, books.length - 1)];
  if (!book) return null;

  return (
    <View>
      <View style={styles.cover}>
        {book.thumbnail_image ? (
          <Image source={{ uri: book.thumbnail_image }} style={StyleSheet.absoluteFill} />
        ) : (
          <LineIcon name="book" size={32} color={COLORS.pink600} />
        )}
        <Pressable
          role="button"
          style={({ pressed }) => [styles.open, pressed && { opacity: 0.8 }]}
          onPress={() => onOpen(book)}
        >
          <Text style={styles.openText}>Open e‑book</Text>
        </Pressable>
      </View>
      <Text numberOfLines={1} style={[sharedStyles.text13Bold, styles.title]}>
        {book.header_text || 'E‑book'}
      </Text>
      {!!book.middle_text && <Text style={[sharedStyles.text12Gray, styles.line]}>{book.middle_text}</Text>}
      {!!book.footer_text && <Text style={[sharedStyles.text12Gray, styles.line]}>{book.footer_text}</Text>}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {books.map(({ key, thumbnail_image, header_text }, place) => (
          <MaterialCard
            key={key ?? place}
            width={h(112)}
            height={h(112)}
            picture={thumbnail_image}
            icon={<LineIcon name="book" size={22} color={COLORS.gray400} />}
            title={header_text}
            isSelected={place === current}
            mark={!!viewed[place] && { text: 'Viewed', color: COLORS.blue600 }}
            onPress={() => onSelect(place)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The picture fills the cover absolutely, so it is overflow 'hidden' that cuts it to the round
 * corners. The cover centres its children, which places the button over the picture, or under the
 * icon when there is no picture.
 */
const styles = StyleSheet.create({
  cover: {
    height: v(165),
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.lg,
    backgroundColor: COLORS.gray100,
  },
  open: {
    minWidth: h(150),
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: h(20),
    borderWidth: 1,
    borderColor: COLORS.white,
    borderRadius: RADIUS.full,
    backgroundColor: COLORS.black50,
    ...SHADOW.medium,
  },
  openText: { fontFamily: FONTS.medium, fontSize: m(13), color: COLORS.white },
  title: { marginTop: v(10), lineHeight: m(21) },
  line: { lineHeight: m(19) },
  row: { gap: h(8), paddingTop: v(10), paddingRight: h(40) },
});
