/*
 * Draws one day as a tile with its picture, title and day number. A locked day only gets another
 * picture style here; the press is passed on in either case, and the parent decides what it does.
 */
import { Image, Pressable } from 'react-native';

import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { ExploreDay } from '@/domain/records/content';
import { facesOf } from '@/theme';
import { ActivityDetailTileStyle as sheet } from '@/theme/sheets/ActivityDetailTileStyle';

/**
 * The word 'null' sent as text counts as no title. Each run of line breaks becomes one space, so
 * 'Deep\r\n\nbreath ' turns into 'Deep breath'.
 */
const oneLine = (title?: string) => (title === 'null' ? '' : (title ?? '').replace(/[\r\n]+/g, ' ').trim());

interface Props {
  item: ExploreDay;
  language?: string;
  isLocked: boolean;
  onPress(): void;
}

/** The activity as it was, or will be, on another day. */
export function PastAndPreviousActivityItem({ item, language, isLocked, onPress }: Props) {
  const { w400, w500 } = facesOf(asLanguage(language));
  const caption = [sheet.detailTitle, { lineHeight: 20 }];
  return (
    <Pressable role="button" style={sheet.viewDetail} onPress={onPress}>
      <Image
        source={{ uri: item.list_thumbnail }}
        style={isLocked ? sheet.imgDetailOpacity : sheet.imgDetail}
      />
      <Text style={[caption, { fontFamily: w500 }]} numberOfLines={2}>
        {oneLine(item.title)}
      </Text>
      <Text style={[caption, { marginTop: 0, fontFamily: w400 }]}>(Day {item.pregnancy_day})</Text>
    </Pressable>
  );
}
