/*
 * Draws one entry of the day as a card that opens on a tap, with a heart laid over its corner. It
 * keeps no state: the item says whether it is liked, and both presses go to the caller. The heart
 * stands beside the Pressable and not inside it, so liking a practice does not open it as well.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { LikeHeart } from '@/components/LikeHeart';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { ActivityDetailItem } from '@/domain/records/content';
import { isOn } from '@/domain/records/values';
import { facesOf } from '@/theme';
import { ModuleLandingStyleList as sheet } from '@/theme/sheets/ModuleLandingStyleList';

interface Props {
  item: ActivityDetailItem;
  language?: string;
  onPress(): void;
  onLike(): void;
}

/** One practice of the day, with a heart of its own. */
export function ItemCard({ item, language, onPress, onLike }: Props) {
  // Serves both the card and the heart's `of`; it stays undefined when the item has no title.
  const title = item.title?.trim();
  // The title and the suitable time follow the course language, while the duration keeps the face
  // of the sheet.
  const { w400, w700 } = facesOf(asLanguage(language));
  return (
    <View style={sheet.cardContainer}>
      <Pressable role="button" style={styles.open} onPress={onPress}>
        <Image
          source={{ uri: item.list_thumbnail }}
          resizeMethod="resize"
          style={[sheet.image, styles.picture]}
        />
        <View style={styles.texts}>
          <Text style={[sheet.titleText, styles.title, { fontFamily: w700 }]}>{title}</Text>
          <View style={styles.times}>
            <Text style={sheet.timeText}>{item.duration}</Text>
            <Text style={[sheet.anytimeText, { fontFamily: w400 }]}>{item.suitable_time}</Text>
          </View>
        </View>
      </Pressable>
      <LikeHeart of={title} isLiked={isOn(item.is_love_it)} size={22} style={styles.like} onPress={onLike} />
    </View>
  );
}

/**
 * The heart is taken out of the row, so the title alone makes room for it. The picture's automatic
 * height lets it grow with the texts, from 92 upwards.
 */
const styles = StyleSheet.create({
  open: { flex: 1, flexDirection: 'row' },
  picture: { height: 'auto', minHeight: 92 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 8, paddingVertical: 12, paddingHorizontal: 12 },
  // keeps clear of the heart
  title: { marginRight: 32, lineHeight: 23 },
  times: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  like: { position: 'absolute', top: 2, right: 2 },
});
