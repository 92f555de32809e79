/*
 * Chooses between a player, a still picture and nothing at all, with hasPlayer deciding first.
 */
import { Image, StyleSheet } from 'react-native';

import type { ActivityDetailItem } from '@/domain/records/content';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { AppColors, height_layout } from '@/theme';

import { hasPlayer } from './media';

interface Props {
  item: ActivityDetailItem;
  /** Handed over by another screen. */
  isGiven: boolean;
}

/** The item's video, or its picture. */
export function MediaHeader({ item, isGiven }: Props) {
  if (hasPlayer(item, isGiven)) return <LinkPlayer link={item.file_url} share={0.29} />;
  // Leaving early keeps an item without a picture from showing an empty coloured block.
  if (!item.detail_thumbnail_image) return null;
  return <Image source={{ uri: item.detail_thumbnail_image }} style={styles.picture} resizeMode="stretch" />;
}

/**
 * Together with the stretch mode, the picture fills this box whatever its proportions.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: height_layout(28), backgroundColor: AppColors.LIGHT_PINK },
});
