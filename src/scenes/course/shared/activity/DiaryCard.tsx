/*
 * Shows one diary entry and lets her edit or remove it in place. The card switches between reading
 * and editing by its draft alone, and sends both kinds of change to the server itself. It keeps no
 * copy of the saved entry: after a success it tells its parent, which has to pass the new entry
 * back or take the card away. While either request runs, the buttons of both are disabled.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { removeDiaryData, updateDiaryData } from '@/api';
import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Spinner } from '@/components/Spinner';
import { Text, TextInput } from '@/components/Text';
import { useAccountCall } from '@/core/session/session';
import { twoDigits } from '@/domain/clock';
import type { DiaryEntry } from '@/domain/records/content';
import { AppColors, AppFonts } from '@/theme';

import { Counter, maxLength } from './Counter';

/** Hour and minute on the phone's clock: "1:05 PM". */
export function formatTime(created_at?: string): string {
  const time = new Date(created_at ?? '');
  // A timestamp that can't be parsed gives an empty text instead of "NaN:NaN", and the card's line
  // then leaves the time out together with its dot.
  if (Number.isNaN(time.getTime())) return '';
  const minutes = twoDigits(time.getMinutes());
  // `|| 12` covers midnight and noon, where the remainder is 0: 0:05 becomes "12:05 AM", 12:05
  // "12:05 PM" and 13:05 "1:05 PM".
  return `${time.getHours() % 12 || 12}:${minutes} ${time.getHours() < 12 ? 'AM' : 'PM'}`;
}

const ifOffline = () => fireSnackbar('No internet connection. Please try again later.');

interface Props {
  entry: DiaryEntry;
  /**
   * Governs the Edit and Remove buttons; an edit that is already open isn't closed when this turns
   * false.
   */
  canModify: boolean;
  onChanged(entry: DiaryEntry): void;
  onRemoved(): void;
}

export function DiaryCard({ entry, canModify, onChanged, onRemoved }: Props) {
  // Null means reading. Any string means editing, even an empty one, so the checks below compare
  // with null rather than test for truth.
  const [draft, setDraft] = useState<string | null>(null);
  // Two separate calls, so that the spinner appears on the button that was pressed.
  const update = useAccountCall({ ifOffline, fallback: 'Failed to update diary. Please try again.' });
  const remove = useAccountCall({ ifOffline, fallback: 'Failed to remove entry.' });
  const isBusy = update.busy || remove.busy;

  // Saves the trimmed text but compares the untrimmed draft afterwards: " hi " is stored as "hi",
  // and the field closes if it still holds " hi ". The field stays editable during the request, so
  // `draft` here is the text as it was when she pressed.
  const saveEdit = async () => {
    const diary_text = draft?.trim();
    // A text of nothing but spaces counts as empty and is never sent.
    if (!diary_text) return fireSnackbar('Please enter some text before updating.');
    const saved = await update.run(({ token }) => updateDiaryData(entry.user_diary_key, diary_text, token));
    // After a failure the draft stays open, so she can press Update again without retyping.
    if (!saved) return;
    // The parent has to replace the entry before the field closes, or the old text would show
    // again.
    onChanged({ ...entry, diary_text });
    // What she has written on meanwhile stays.
    setDraft((now) => (now === draft ? null : now));
  };
  const removeEntry = async () => {
    // The parent hears of the removal after the server has accepted it; a failed one leaves the
    // card as it is.
    if (await remove.run(({ token }) => removeDiaryData(entry.user_diary_key ?? '', token))) onRemoved();
  };

  return (
    <View style={styles.card}>
      <Text style={styles.when}>
        {[entry.user_course_day && `Day ${entry.user_course_day}`, formatTime(entry.created_at)]
          .filter(Boolean)
          .join(' • ')}
      </Text>
      {draft === null ? (
        <Text style={styles.text}>{entry.diary_text || '—'}</Text>
      ) : (
        <>
          <TextInput
            style={styles.field}
            value={draft}
            onChangeText={setDraft}
            placeholder="Write your note…"
            placeholderTextColor={AppColors.LIGHT_GRAY}
            aria-label="Write your note…"
            maxLength={maxLength}
            multiline
            autoFocus
          />
          <Counter text={draft} />
        </>
      )}
      {draft !== null && (
        <View style={styles.actions}>
          <Action label="Cancel" disabled={isBusy} onPress={() => setDraft(null)} />
          <Action label="Update" disabled={isBusy} busy={update.busy} onPress={saveEdit} />
        </View>
      )}
      {draft === null && canModify && (
        <View style={styles.actions}>
          <Action
            icon="pencil"
            label="Edit"
            spoken="Edit entry"
            disabled={isBusy}
            onPress={() => setDraft(entry.diary_text ?? '')}
          />
          <Action
            icon="bin"
            label="Remove"
            spoken="Remove entry"
            color={AppColors.ERROR_COLOR}
            disabled={isBusy}
            busy={remove.busy}
            onPress={removeEntry}
          />
        </View>
      )}
    </View>
  );
}

interface ActionProps {
  icon?: LineIconName;
  label: string;
  /**
   * Read by screen readers instead of the label, which is too short to say what it acts on.
   * Without it the visible text is read.
   */
  spoken?: string;
  color?: string;
  disabled: boolean;
  /**
   * Swaps icon and label for a spinner; it doesn't block presses, which is what `disabled` is for.
   */
  busy?: boolean;
  onPress(): void;
}

function Action({ icon, label, spoken, color = AppColors.DARL_GRAY, disabled, busy, onPress }: ActionProps) {
  return (
    <Pressable role="button" aria-label={spoken} disabled={disabled} style={styles.action} onPress={onPress}>
      {busy ? (
        <Spinner size="small" color={color} />
      ) : (
        <>
          {icon && <LineIcon name={icon} size={16} color={color} />}
          <Text style={[styles.label, { color }]}>{label}</Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: 14, paddingBottom: 8, borderRadius: 14, backgroundColor: AppColors.LIGHT_PINK },
  when: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 12,
    lineHeight: 18,
    color: AppColors.LIGHT_GRAY,
  },
  text: {
    paddingBottom: 6,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 15,
    lineHeight: 23,
    color: AppColors.DARL_GRAY,
  },
  field: {
    minHeight: 100,
    padding: 12,
    borderRadius: 10,
    textAlignVertical: 'top',
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 15,
    lineHeight: 23,
    color: AppColors.DARL_GRAY,
    backgroundColor: AppColors.white_pure,
  },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 4 },
  action: {
    minWidth: 76,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14 },
});
