/*
 * Shows the banner from the user's info while its day lasts, and plays its video in a layer above
 * the page. An effect asks `isDue`, which keeps the banner's mark and first time in `LocalStore`,
 * and puts the banner into `due` if it may be shown. Rendering reads only that checked banner, so
 * nothing appears before the store has answered.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { SharedKeys } from '@/domain/appKeys';
import type { TopBanner as Banner } from '@/domain/records/user';
import { videoLink } from '@/domain/videoLink';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { LocalStore } from '@/platform/stores';
import { useSpoken } from '@/texts/spoken';
import { AppColors, scale } from '@/theme';

import type { SectionProps } from '../shared/sections';

const DAY = 24 * 60 * 60 * 1000;

/** Each banner has one day, counted from when she first had it. */
async function isDue({ when_to_show }: Banner): Promise<boolean> {
  // Turned into text because the stored mark is compared as text: 7 and "7" count as the same
  // banner.
  const mark = String(when_to_show ?? '');
  if (mark && (await LocalStore.get(SharedKeys.when_to_show_status)) === mark) {
    // The stored time isn't renewed while the mark matches, so the day doesn't slide with each
    // visit. First seen at 09:00, the banner is due until 08:59 the next day and over at 09:00. An
    // unreadable time gives NaN, which also counts as over.
    const since = new Date(await LocalStore.get(SharedKeys.when_to_show_time)).getTime();
    return Date.now() - since < DAY;
  }
  // A new mark replaces the last one, as only one is remembered.
  await LocalStore.set(SharedKeys.when_to_show_status, mark);
  await LocalStore.set(SharedKeys.when_to_show_time, new Date().toISOString());
  return true;
}

/** A picture that opens its video. */
export function TopBanner({ user: { info } }: SectionProps) {
  const spoken = useSpoken();
  const banner = info.topBanner;
  const [due, setDue] = useState<Banner | null>(null);
  const [isOpen, setOpen] = useState(false);
  // Runs again when the banner object changes. The cleanup clears `wanted`, so a late answer for
  // an earlier banner, or after unmounting, changes nothing. If the store fails, `due` stays as it
  // was.
  useEffect(() => {
    if (!banner) return;
    let wanted = true;
    isDue(banner).then(
      (is) => wanted && setDue(is ? banner : null),
      () => undefined,
    );
    return () => {
      wanted = false;
    };
  }, [banner]);

  // Both are tested, since `due` can still hold a banner that the latest info no longer has.
  if (!banner || !due) return null;
  const { thumbnail_image, media_url } = due;
  // The player is mounted only for the type "video" with a link that `videoLink` can read.
  const hasVideo = due.data_types === 'video' && videoLink(media_url) !== null;
  const close = () => setOpen(false);
  return (
    <>
      <Pressable
        role="button"
        aria-label={spoken('Watch the video')}
        style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
        onPress={() => setOpen(true)}
      >
        <Image
          source={thumbnail_image ? { uri: thumbnail_image } : pictures.GIF1E}
          resizeMode="contain"
          style={styles.picture}
        />
      </Pressable>
      <ModalLayer label={spoken('Video')} visible={isOpen} onBack={close}>
        <View style={styles.veil}>
          <View style={styles.player}>
            {hasVideo && <LinkPlayer link={media_url} share={0.25} />}
            <GradientButton title="Close" style={styles.close} onPress={close} />
          </View>
        </View>
      </ModalLayer>
    </>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: 'center', marginVertical: 6 },
  pressed: { opacity: 0.85 },
  picture: { width: scale(320), height: scale(100), borderRadius: scale(16) },
  veil: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: '#252525CC' },
  player: { overflow: 'hidden', borderRadius: 20, backgroundColor: AppColors.white_pure },
  close: { minHeight: 44, marginVertical: 14 },
});
