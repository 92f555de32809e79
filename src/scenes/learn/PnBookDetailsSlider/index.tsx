/*
 * Shows a book as pictures to page through, and shares the one in view. The route's params go to
 * useBookPages, whose answer becomes `pages`, and `index` is the one position that the pager, the
 * buttons and the share press read. The pager reports its moves through `onIndex`, so both ways of
 * turning stay in step. Sharing has two stages: the picture is prepared while the Loader shows,
 * and the share sheet opens after a pause.
 */
import { useEffect, useState } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { dodadorBookDetailsAPI } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMainBook } from '@/components/bars/ToolBarMainBook';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { ImagePages } from '@/components/pictures/ImagePager';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { BookParams } from '@/core/navigation/params';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAnswer } from '@/core/useAnswer';
import { usePress } from '@/core/usePress';
import { Unready } from '@/features/content/Unready';
import { downloadPage } from '@/features/support/support';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { pictureToShare } from '@/platform/sharePicture';
import { useSpoken } from '@/texts/spoken';
import { PnBookDetailsStyle as sheet } from '@/theme/sheets/PnBookDetailsStyle';

/** The page slides in before its work begins. */
const settling = 500;

/**
 * Line breaks inside the backticks are part of the shared text, so indenting these lines would
 * show in the message.
 */
const message = `Tavomi App: World’s #1 Activity Based Personalized Daily Dodador Plan for the baby. Daily 12 activities for 360 degree development of child.

Download link: ${downloadPage}`;

/**
 * A param that was left out becomes an empty string, so the request gets strings either way.
 */
const useBookPages = ({ book_key = '', user_lang = '', user_type = '' }: BookParams) =>
  useAnswer(
    (token) => dodadorBookDetailsAPI(token, book_key, user_lang, user_type),
    ({ data }) => data,
    { opening: settling, alsoOffline: true },
  );

/** Shares the page that is shown, with a word about the app. */
function useShare(url: string | undefined) {
  // `busy` covers only the preparation, because the sheet is opened from a timer after the pressed
  // callback has returned.
  const { busy, press } = usePress();
  const later = useLater();
  const _shareImage = () =>
    void press(async () => {
      const about = { title: 'Share', subject: 'Kindora', message };
      // Without a url `open` is falsy at once, and a failed preparation is turned into null; both
      // end in `tell`. Success gives a function that opens the sheet.
      const open = url && (await pictureToShare({ url, ...about }).catch(() => null));
      const tell = () => fireSnackbar('Unable to share image');
      // The 500 ms let the Loader go before the sheet comes up. This call runs outside the awaited
      // part, so it needs a catch of its own.
      if (open) later(settling, () => open().catch(tell));
      else tell();
    });
  return { isLoadingShare: busy, _shareImage };
}

/** One book, page by page. */
export default function PnBookDetailsSlider({
  navigation,
  route: { params = {} },
}: ScreenProps<'PnBookDetailsSlider'>) {
  const spoken = useSpoken();
  const loaded = useBookPages(params);
  const [index, setIndex] = useState(0);
  // While there is no value the list is empty, `pages[0]` is undefined and useShare gets no url,
  // so a press on share ends in the snackbar.
  const pages = loaded.value ?? [];
  const { isLoadingShare, _shareImage } = useShare(pages[index]?.thumbnail_image);
  useEffect(() => void analyticsForScreen('pnbook_slider', 'pnbook_slider', osName), []);

  // With three pages, index 0 shows Next alone, 1 shows both buttons and 2 shows Prev alone; a
  // single page shows neither. Leaving a button out is what keeps `index` between 0 and the last
  // page.
  return (
    <SafeAreaView style={sheet.container}>
      <ToolBarMainBook
        titleName={params.book_title}
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
        rightSecondImage={pictures.ic_share_image}
        rightSecondLabel={spoken('Share')}
        onRightSecondImagePress={_shareImage}
      />
      <Unready of={loaded} empty="Data Not Available" />
      {pages.length > 0 && (
        <View style={sheet.bgContainerSlider}>
          <ImagePages
            images={pages.map(({ thumbnail_image }) => thumbnail_image)}
            index={index}
            onIndex={setIndex}
            atTop={Platform.OS === 'ios'}
          />
          <View style={styles.buttons}>
            {index > 0 && <Turn label="< Prev" onPress={() => setIndex(index - 1)} />}
            {index < pages.length - 1 && (
              <View style={styles.next}>
                <Turn label="Next >" onPress={() => setIndex(index + 1)} />
              </View>
            )}
          </View>
        </View>
      )}
      <Loader isLoading={isLoadingShare} />
    </SafeAreaView>
  );
}

/**
 * Knows nothing of the bounds: the caller must not render it where there is no page to turn to.
 */
const Turn = ({ label, onPress }: { label: string; onPress(): void }) => (
  <Pressable
    role="button"
    style={({ pressed }) => [sheet.prevButtonView, styles.button, pressed && { opacity: 0.85 }]}
    onPress={onPress}
  >
    <Text style={sheet.arrowFont}>{label}</Text>
  </Pressable>
);

/**
 * The automatic margin keeps Next at the right even when Prev is absent. The row's `minHeight`
 * holds its space when it has no button.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', minHeight: 44, marginHorizontal: 12, marginVertical: 12 },
  button: { minHeight: 44, justifyContent: 'center', borderWidth: 0 },
  next: { marginLeft: 'auto' },
});
