/*
 * Lists an item's reference videos as tiles and plays the pressed one in a window above the page.
 * The link held by useVideoLink steers it all: the window is visible while there is a link, and
 * close is the way out for both the back action and the button. The title is kept beside it in
 * this component's own state.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { ReferenceVideo } from '@/domain/records/content';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useVideoLink } from '@/features/video/useVideoLink';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf } from '@/theme';
import { ModuleLandingStyle as sheet } from '@/theme/sheets/ModuleLandingStyle';

import type { PartProps } from './part';
import { SectionTitle } from './SectionTitle';
import { useActivity } from '../shared/activity/ActivityProvider';

/** Videos that show how others cook the recipe. */
export function ReferenceVideos({ item }: PartProps) {
  const spoken = useSpoken();
  const { user_lang } = useActivity().launch;
  const { link, open, close } = useVideoLink();
  // Closing does not clear the title; it is out of sight without a link, and the next video that
  // opens replaces it.
  const [title, setTitle] = useState<string>();
  const videos = item.refrerencevideo ?? [];
  const { w500 } = facesOf(asLanguage(user_lang));
  // An item without videos shows no heading either. The check has to follow the hooks above, which
  // must run on every render.
  if (!videos.length) return null;

  const watch = (video: ReferenceVideo) => {
    // The title changes only if open accepts the address, so a refused one leaves the state as it
    // was. A video without a title sets undefined, and the window then shows no heading.
    if (open(video.video_url)) setTitle(video.title);
  };

  // A video's key is used even when it is 0; only a null or missing key falls back to the place in
  // the list. One window serves all the tiles, which is why it stands outside the list.
  return (
    <View style={styles.section}>
      <SectionTitle text="Reference video" />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        nestedScrollEnabled
        contentContainerStyle={styles.list}
        data={videos}
        keyExtractor={(video, place) => String(video.key ?? place)}
        renderItem={({ item: video }) => (
          <Pressable
            role="button"
            style={({ pressed }) => [sheet.referenceVideoItemView, styles.tile, pressed && styles.pressed]}
            onPress={() => watch(video)}
          >
            <Text style={[sheet.referenceVideoTitle, styles.title, { fontFamily: w500 }]}>{video.title}</Text>
            <View style={[sheet.seeVideoView, styles.watch]}>
              <Text style={[sheet.referenceVideoWatchText, styles.watchText]}>click to watch</Text>
            </View>
          </Pressable>
        )}
      />
      <ModalLayer label={spoken('Video')} visible={!!link} onBack={close}>
        <View style={styles.veil}>
          <View style={styles.window}>
            {!!title && <Text style={[styles.windowTitle, { fontFamily: w500 }]}>{title}</Text>}
            <LinkPlayer link={link} share={0.26} />
            <Pressable role="button" style={styles.close} onPress={close}>
              <Text style={styles.closeText}>Close</Text>
            </Pressable>
          </View>
        </View>
      </ModalLayer>
    </View>
  );
}

/**
 * The veil fills the layer and centres the window, and its padding keeps the window off the
 * screen's edges. The tiles have a least height and spread their content, so the watch label sits
 * at the bottom even under a short title.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  list: { gap: 10, paddingHorizontal: 20 },
  tile: { maxWidth: 220, minHeight: 88, justifyContent: 'space-between', borderRadius: 14 },
  pressed: { opacity: 0.7 },
  title: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: AppColors.DARL_GRAY },
  watch: { borderRadius: 10, paddingVertical: 3, paddingHorizontal: 12 },
  watchText: { fontSize: 12, lineHeight: 18 },
  veil: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: AppColors.modelBackground },
  window: { gap: 12, padding: 14, borderRadius: 20, backgroundColor: AppColors.white_pure },
  windowTitle: { fontSize: 16, lineHeight: 26, textAlign: 'center', color: AppColors.DARL_GRAY },
  close: {
    alignSelf: 'center',
    minWidth: 120,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: AppColors.THEME_PINK,
  },
  closeText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 15,
    lineHeight: 24,
    color: AppColors.white_pure,
  },
});
