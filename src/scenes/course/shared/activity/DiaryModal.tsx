/*
 * Lists the diary entries of an activity page by page in a window over the screen. useDiaryEntries
 * loads and holds them, DiaryCard edits each one, and the modal connects the two: an edited entry
 * is patched into the loaded list, while a removal is passed up with its course day. The first
 * load shows a spinner in place of the list. Later failures appear inside it, as its empty state
 * or as its footer.
 */
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ModalLayer } from '@/components/overlays/ModalLayer';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import { AppColors, AppFonts, hitSlop } from '@/theme';

import { DiaryCard } from './DiaryCard';
import { useDiaryEntries } from './useDiaryEntries';

interface Props {
  launch: ModuleLaunchParams;
  /**
   * Called by the cross and by the system's way back. The window is always visible while mounted,
   * so the caller closes it by unmounting it.
   */
  onClose(): void;
  /** She has removed an entry of this course day. */
  onRemoved(day: number): void;
}

/** All that she has written about an activity. Only what belongs to her own day can still be changed. */
export function DiaryModal({ launch, onClose, onRemoved }: Props) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const diary = useDiaryEntries(launch.module_key);
  // A missing or empty day becomes NaN, which equals nothing, so no entry can be modified.
  // `Number('')` alone would give 0, which could match an entry whose day is empty too.
  const ownDay = Number(launch.current_day_change_next || NaN);
  // A share of the window with an upper limit: 400 wide gives 368, while 1000 stops at 480.
  // Recomputed when the phone is turned or the window resized.
  const size = { width: Math.min(width * 0.92, 480), maxHeight: Math.min(height * 0.85, 620) };

  // An entry without a key is identified by its place in the list. The empty state tells a failed
  // load from a diary with nothing in it, and the footer shows either the spinner of the next page
  // or its failure, whose button asks for that page again rather than the whole list.
  return (
    <ModalLayer label="Razi Rirad" visible onBack={onClose}>
      <AboveKeyboard style={[styles.veil, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={[styles.panel, size]}>
          <View style={styles.head}>
            <Text style={styles.title} role="heading">
              Razi Rirad
            </Text>
            <Pressable
              role="button"
              aria-label="Close diary"
              hitSlop={hitSlop()}
              style={styles.close}
              onPress={onClose}
            >
              <Text style={styles.cross}>✕</Text>
            </Pressable>
          </View>
          {diary.state === 'loading' ? (
            <Spinner style={styles.middle} size="large" />
          ) : (
            <FlatList
              style={styles.shrinking}
              data={diary.items}
              keyExtractor={(entry, place) => String(entry.user_diary_key ?? place)}
              renderItem={({ item }) => (
                <DiaryCard
                  entry={item}
                  canModify={Number(item.user_course_day) === ownDay}
                  onChanged={(entry) => diary.patch(item, entry)}
                  onRemoved={() => onRemoved(Number(item.user_course_day))}
                />
              )}
              contentContainerStyle={styles.list}
              keyboardShouldPersistTaps="handled"
              onEndReached={() => void diary.more()}
              onEndReachedThreshold={0.35}
              refreshing={diary.isAsking}
              onRefresh={diary.retry}
              ListEmptyComponent={diary.failure ? <Failed onRetry={diary.retry} /> : Empty}
              ListFooterComponent={
                diary.isAskingMore ? <Spinner /> : diary.moreFailure && <Failed onRetry={diary.more} />
              }
            />
          )}
        </View>
      </AboveKeyboard>
    </ModalLayer>
  );
}

/**
 * Handed to the list as a component, not as an element, so it can take no props from here.
 */
function Empty() {
  return (
    <View style={styles.nothing}>
      <Text style={styles.nothingTitle}>No diary entries yet</Text>
      <Text style={styles.nothingText}>When you add entries, they’ll show up here.</Text>
    </View>
  );
}

/**
 * Serves both the first load and the following pages; `onRetry` decides which of them is asked for
 * again.
 */
function Failed({ onRetry }: { onRetry(): void }) {
  return (
    <View style={styles.failed}>
      <Text style={styles.failure} role="alert">
        Unable to load diary right now.
      </Text>
      <Pressable role="button" aria-label="Retry diary load" style={styles.retry} onPress={onRetry}>
        <Text style={styles.retryLabel}>Retry</Text>
      </Pressable>
    </View>
  );
}

/**
 * `shrinking` keeps the list no taller than its entries, yet lets it give way and scroll once the
 * panel reaches its greatest height. `panel` has a least height, so a short diary doesn't collapse
 * the window.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000073' },
  panel: {
    minHeight: 300,
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: AppColors.white_pure,
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingRight: 8, paddingVertical: 8 },
  title: { flex: 1, fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 18, color: AppColors.DARL_GRAY },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cross: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 18, color: AppColors.LIGHT_GRAY },
  middle: { margin: 80 },
  shrinking: { flexGrow: 0, flexShrink: 1 },
  list: { gap: 10, padding: 16, paddingTop: 4 },
  nothing: { alignItems: 'center', gap: 6, paddingVertical: 60 },
  nothingTitle: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 16, color: AppColors.DARL_GRAY },
  nothingText: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 13, color: AppColors.LIGHT_GRAY },
  failed: { alignItems: 'center', gap: 14, paddingVertical: 60 },
  failure: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 15, color: AppColors.DARL_GRAY },
  retry: {
    minWidth: 110,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: AppColors.THEME_PINK,
  },
  retryLabel: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 15, color: AppColors.white_pure },
});
