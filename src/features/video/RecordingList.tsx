/*
 * Loads the recordings of a category, filters them by the search text and plays the chosen one
 * above the list. A press on a recording with a link marks it and opens the link in useVideoLink,
 * from which LinkPlayer gets it. A press on one without a link can lead to the sign-in or to the
 * pause dialog instead. The player is closed from outside the list as well, when the tab loses
 * focus or STOP_VIDEO is sent.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { TextInputWithSearch } from '@/components/fields/TextInputWithSearch';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Text, TextInput } from '@/components/Text';
import { EventBus } from '@/core/events';
import { askSignIn } from '@/core/session/guest';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage } from '@/domain/language';
import type { SessionItem } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { isPaused } from '@/domain/userInfo';
import NoData from '@/features/content/NoData';
import { Unready } from '@/features/content/Unready';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, lifted, scale } from '@/theme';
import { YogaRecordingStyle as sheet } from '@/theme/sheets/YogaRecordingStyle';

import { LinkPlayer } from './LinkPlayer';
import { searchRecordings, useRecordings } from './useRecordings';
import { useVideoLink } from './useVideoLink';

/**
 * With none of these set, a refusal is shown like other failures, a press on a locked recording
 * has no effect, and the chosen card looks like the rest.
 */
export interface RecordingOptions {
  /** 1: the server refuses a category that has no recordings, and she can report that. */
  refused?: 0 | 1;
  /** A recording without a link tells a guest to sign in, or her that her course is paused. */
  asksSignIn?: boolean;
  tellsPause?: boolean;
  /** White cards under a white search box; that of the recording chosen last stands out. */
  marksPlaying?: boolean;
  /** Milliseconds before the first request. */
  opening?: number;
  /** The key of the recording that opens by itself. */
  playFirst?: Num;
}

interface Props extends RecordingOptions {
  categoryKey?: Num;
  user: DashboardUser;
}

/** The recordings of a category to search and to play. The player stands above them until she leaves the tab. */
export function RecordingList({ categoryKey, user: { info, isGuest }, ...options }: Props) {
  const spoken = useSpoken();
  const { refused = 0, asksSignIn, tellsPause, marksPlaying, playFirst, opening } = options;
  const player = useVideoLink();
  const [chosen, setChosen] = useState<SessionItem>();
  // Without an item the mark is taken away, but a video that is already open stays. An item
  // without a link is marked and leaves the player alone too.
  const choose = (item?: SessionItem) => {
    setChosen(item);
    if (item?.url) player.open(item.url);
  };
  // Keys are compared as texts, so 12 finds '12'. The recording goes to choose and not to play, so
  // one without a link brings up no dialog by itself.
  const loaded = useRecordings(categoryKey, opening, (items) => {
    if (playFirst !== undefined) choose(items.find(({ key }) => String(key) === String(playFirst)));
  });
  const [search, setSearch] = useState('');
  const { w400, w500 } = facesOf(asLanguage(info.user_lang));

  const isFocused = useIsFocused();
  // An effect event sees the player of the latest render, so the effects below needn't list it and
  // don't run again when it changes.
  const close = useEffectEvent(() => player.close());
  // The work is in the cleanup, which runs when focus is lost or when the list is unmounted while
  // in focus. Gaining focus closes nothing.
  useEffect(() => (isFocused ? () => close() : undefined), [isFocused]);
  useEffect(() => EventBus.on(AppKeys.STOP_VIDEO, () => close()), []);

  // A recording with a link is chosen at once; just the dialogs for a locked one wait for
  // whenOnline.
  const play = (item: SessionItem) => {
    if (item.url) return choose(item);
    return whenOnline(() => {
      // Comes before the pause, so a guest is asked to sign in even if tellsPause is set as well.
      // Without asksSignIn a guest goes on to the check of the pause.
      if (isGuest && asksSignIn) return void askSignIn();
      if (tellsPause && isPaused(info)) EventBus.emit(AppKeys.live_class_events, { name: 'pause_dialog' });
    });
  };

  // Must stand before the general check below, which would take this failure too. Without a
  // current_day there is nothing to hand to NoData, so the refusal falls through to Unready.
  if (refused === 1 && loaded.state === 'failed' && loaded.failure?.why === 'refused' && info.current_day) {
    return <NoData statusCode={1} currentDay={info.current_day} segment="seesion" />;
  }
  // Returns come after all the hooks, since React needs the same hooks in the same order on each
  // render.
  if (loaded.state === 'loading' || loaded.state === 'failed') return <Unready of={loaded} />;
  // The player stands outside the FlatList, so it neither scrolls away nor changes when the search
  // does. The search box is handed over as an element, not as a component made anew on each
  // render, so it keeps its focus while she types. With "handled", a tap on a card counts at once
  // even if the keyboard is open.
  return (
    <AboveKeyboard style={sheet.MainConatiner}>
      <LinkPlayer link={player.link} />
      <FlatList
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        data={searchRecordings(loaded.value ?? [], search)}
        keyExtractor={({ key }, index) => String(key ?? index)}
        ListHeaderComponent={
          marksPlaying ? (
            <TextInputWithSearch
              placeHolder="search"
              label={spoken('Search')}
              placeholderTextColor={AppColors.LIGHT_GRAY}
              value={search}
              onChangeText={setSearch}
              styleMain={[sheet.SerachBar, styles.search, styles.raised]}
              styleTextInput={[sheet.SearchBarText, styles.input]}
              passImageStyle={styles.magnifier}
            />
          ) : (
            <View style={[sheet.SerachBar, styles.search]}>
              <LineIcon name="search" size={20} color={AppColors.Search} />
              <TextInput
                style={[sheet.SearchBarText, styles.input]}
                placeholder="Search"
                aria-label={spoken('Search')}
                placeholderTextColor={AppColors.Search}
                value={search}
                onChangeText={setSearch}
              />
            </View>
          )
        }
        ListEmptyComponent={<Text style={styles.none}>Data Not Available</Text>}
        renderItem={({ item }) => {
          // Compares the objects themselves and not their keys, so the mark lasts as long as the
          // list holds the very object that was chosen.
          const isChosen = item === chosen;
          // Later styles win, so the pink of the chosen card must follow the white of markable. A
          // card without a link stays faint and carries a lock, but can still be pressed, as that
          // press may explain why it is locked.
          return (
            <Pressable
              role="button"
              aria-pressed={isChosen}
              onPress={() => void play(item)}
              style={({ pressed }) => [
                sheet.cardContainer,
                styles.card,
                marksPlaying && styles.markable,
                marksPlaying && isChosen && styles.playing,
                (pressed || !item.url) && styles.faint,
              ]}
            >
              <Image
                source={{ uri: item.thumbnail_image }}
                resizeMethod="resize"
                resizeMode="contain"
                style={sheet.image}
              />
              <View style={[sheet.contentContainer, styles.texts]}>
                <Text style={[sheet.titleText, styles.title, { fontFamily: w500 }]}>{item.title}</Text>
                {marksPlaying && <View style={styles.rule} />}
                <Text style={[sheet.timeText, styles.subtitle, { fontFamily: w400 }]}>{item.sub_title}</Text>
              </View>
              {!item.url && <Image source={pictures.ic_day_lock} style={styles.lock} />}
            </Pressable>
          );
        }}
      />
    </AboveKeyboard>
  );
}

/**
 * A markable card already has its border, in white. The chosen one only changes the colours, so it
 * keeps its size and the list doesn't shift.
 */
const styles = StyleSheet.create({
  list: { paddingTop: 10, paddingBottom: 30 },
  search: { minHeight: 48, paddingLeft: scale(12) },
  raised: { paddingRight: scale(12), backgroundColor: AppColors.white_pure },
  magnifier: { width: 20, height: 20 },
  input: { flex: 1, width: 'auto', minHeight: 44 },
  none: {
    paddingVertical: 50,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    color: AppColors.LIGHT_GRAY,
  },
  card: { alignItems: 'center', marginHorizontal: scale(15), overflow: 'hidden' },
  markable: {
    borderWidth: 1.5,
    borderColor: AppColors.white_pure,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  playing: { borderColor: AppColors.THEME_PINK, backgroundColor: AppColors.LIGHT_PINK },
  faint: { opacity: 0.5 },
  texts: { gap: 4, marginHorizontal: scale(12), marginVertical: 8 },
  lock: { position: 'absolute', top: 8, right: 8, width: 20, height: 20 },
  title: { width: 'auto', marginLeft: 0, lineHeight: scale(19) },
  rule: { width: 40, height: 1, backgroundColor: AppColors.DARL_GRAY },
  subtitle: { lineHeight: scale(18) },
});
