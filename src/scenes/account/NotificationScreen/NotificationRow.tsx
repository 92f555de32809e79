/*
 * Draws one notification as a pressable row with title, optional short text and date, and sets it
 * apart when unread. It keeps no state: whether it is read comes from the item, and what a press
 * does is up to the parent.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { showMoment } from '@/domain/day';
import type { NotificationItem } from '@/domain/records/content';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { NotificationStyle } from '@/theme/sheets/NotificationStyle';

/** One notification; what she has not read yet stands out. */
export function NotificationRow({ item, onPress }: { item: NotificationItem; onPress(): void }) {
  const spoken = useSpoken();
  // Number makes 0 and "0" alike, and null counts as unread too. A missing is_read becomes NaN,
  // which equals nothing, so such a row is shown as read.
  const isUnread = Number(item.is_read) === 0;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, isUnread && styles.unread, pressed && styles.pressed]}
    >
      <View style={styles.head}>
        <Text style={[NotificationStyle.headTextNotification, styles.title]}>{item.title}</Text>
        {isUnread && <View style={styles.dot} role="img" aria-label={spoken('Unread')} />}
      </View>
      {!!item.short_description && (
        <Text style={[NotificationStyle.headTextNotificationSub, styles.text]}>{item.short_description}</Text>
      )}
      <Text style={NotificationStyle.headTextNotificationBottom}>
        {showMoment(item.created_date, 'DD MMM, YYYY hh:mm a')}
      </Text>
    </Pressable>
  );
}

/**
 * In the row's style list unread comes after row, so its background replaces the plain one;
 * pressed changes only the opacity and keeps either colour.
 */
const styles = StyleSheet.create({
  row: { padding: 14, borderRadius: 14, backgroundColor: AppColors.WHITE },
  unread: { backgroundColor: AppColors.THEME_LIGHT },
  pressed: { opacity: 0.7 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, lineHeight: 22 },
  text: { fontSize: 13, lineHeight: 20 },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: AppColors.THEME_PINK },
});
