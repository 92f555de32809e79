/*
 * Lists the books as cards, opens the pressed one in the slider and lets the reader change the
 * language of the list. The books, the reader and the language come from useBooks; the screen
 * itself keeps only whether the dialog is open. `language` picks the fonts of the cards, marks the
 * tile in the dialog and travels with a pressed book to its pages. A choice in the dialog closes
 * it and is handed to `changeLanguage`.
 */
import { useEffect, useState } from 'react';
import { Image, Platform, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainBook } from '@/components/bars/ToolBarMainBook';
import { Refreshable } from '@/components/pages/Refreshable';
import { Vacant } from '@/components/pages/Vacant';
import { Text } from '@/components/Text';
import { analyticsForEvent, analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import type { Language } from '@/domain/language';
import type { BookCategoryItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { osName } from '@/platform/device';
import { vibrate } from '@/platform/vibration';
import { useSpoken } from '@/texts/spoken';
import { AppColors, facesOf, lifted } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { LanguageDialog } from './LanguageDialog';
import { useBooks } from './useBooks';

/** The books of the programme, each a set of pictures with their texts. */
export default function PnBookHome({ navigation }: ScreenProps<'Pnbook'>) {
  const spoken = useSpoken();
  const { shelf, reader, language, books, ...state } = useBooks();
  const [isModalVisibleLanguage, setModalLanguage] = useState(false);
  useEffect(() => void analyticsForScreen('pnbook_home', 'pnbook_home', osName), []);

  // The dialog is closed inside the callback, so a choice made without a connection leaves it open
  // with the old language still marked.
  const _changeLanguage = (wanted: Language) =>
    void whenOnline(() => {
      setModalLanguage(false);
      state.changeLanguage(wanted);
    });

  // A book without `header_text` opens with an empty title and is logged under an empty name.
  const _categoryClickEventListner = ({ key, header_text = '' }: BookCategoryItem) => {
    vibrate();
    // The slider builds its request from `book_key`, `user_lang` and `user_type`, and shows
    // `book_title` in its bar. Passing the language of this list keeps the pages in line with the
    // card that was pressed.
    navigation.navigate('PnBookDetailsSlider', {
      book_key: key,
      book_title: header_text,
      current_day: reader.current_day,
      user_lang: language,
      user_type: reader.user_type,
    });
    // Not awaited and sent after the navigation, so logging does not hold up the page.
    void analyticsForEvent('pn_book', header_text, osName);
  };

  // The list mounts only once `shelf` is ready. With no books the Refreshable is still there
  // around the notice, so she can pull to ask again. A book without an `id` is keyed by its place
  // in the list.
  return (
    <SafeAreaView style={styles.page}>
      <ToolBarMainBook
        titleName="Dodador Book"
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
        rightSecondImage={pictures.language_translation}
        rightSecondLabel={spoken('Change language')}
        onRightSecondImagePress={() => void whenOnline(() => setModalLanguage(true))}
      />
      <Unready of={shelf} />
      {shelf.state === 'ready' && (
        <Refreshable
          refreshing={state.refreshing}
          onRefresh={() => void state.onRefresh()}
          contentContainerStyle={styles.list}
        >
          {books.length === 0 && <Vacant text="Data Not Available" />}
          {books.map((book, place) => (
            <Book
              key={book.id ?? place}
              book={book}
              language={language}
              onPress={() => _categoryClickEventListner(book)}
            />
          ))}
        </Refreshable>
      )}
      <LanguageDialog
        visible={isModalVisibleLanguage}
        current={language}
        onClose={() => setModalLanguage(false)}
        onChoose={_changeLanguage}
      />
    </SafeAreaView>
  );
}

/**
 * The whole card is one button. On Android `resizeMethod="resize"` scales the picture down before
 * it is decoded, which saves memory when large covers are shown at 104 by 104.
 */
function Book({ book, language, onPress }: { book: BookCategoryItem; language: Language; onPress(): void }) {
  // The faces follow the language of the list and stand last in the style arrays, so they win over
  // a family set in HomeStyle.
  const { w400, w700 } = facesOf(language);
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.card, pressed && { opacity: 0.85 }]}
      onPress={onPress}
    >
      <Image
        source={{ uri: book.thumbnail_image }}
        resizeMethod="resize"
        resizeMode="cover"
        style={styles.cover}
      />
      <View style={styles.texts}>
        <Text style={[HomeStyle.headTextPnBook, styles.title, { fontFamily: w700 }]}>{book.header_text}</Text>
        <Text style={[HomeStyle.headTextPnBookSub, styles.text, { fontFamily: w400 }]}>
          {book.middle_text}
        </Text>
        <View style={styles.line} />
        <Text style={[styles.text, styles.foot, { fontFamily: w400 }]}>{book.footer_text}</Text>
      </View>
    </Pressable>
  );
}

/**
 * `paddingVertical` overrides `padding` above and below: a card has 15 there on iOS and 10
 * elsewhere, with 10 at the sides on both. `cover` has a fixed size and a tint, so the texts do
 * not move when the picture arrives. `flex: 1` on `texts` makes long lines wrap within the card
 * instead of running past its edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  list: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 6, paddingBottom: 24 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 12,
    padding: 10,
    paddingVertical: Platform.select({ ios: 15, default: 10 }),
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  cover: { width: 104, height: 104, borderRadius: 12, backgroundColor: AppColors.LIGHT_PINK },
  texts: { flex: 1 },
  title: { lineHeight: 25 },
  text: { lineHeight: 21 },
  line: { height: 1, marginVertical: 7, backgroundColor: AppColors.OFF_WHITE },
  foot: { fontSize: 13, color: AppColors.LIGHT_GRAY },
});
