/*
 * Wraps its children in a scroll view with the platform's pull-to-refresh control. It keeps no
 * loading state of its own: a pull calls `onRefresh`, and the spinner follows `refreshing`, which
 * the owner must set to true for the load and to false after it.
 */
import { useRef, type ReactNode } from 'react';
import { RefreshControl, ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { AppColors } from '@/theme';

import { PageContent } from './PageContent';

export interface RefreshableProps {
  refreshing: boolean;
  onRefresh(): void;
  onScroll?(): void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page that scrolls, and loads anew when she pulls it down from its top. */
export function Refreshable({
  refreshing,
  onRefresh,
  onScroll,
  contentContainerStyle,
  children,
}: RefreshableProps) {
  // Handed to `PageContent` as well, so that the content has a way to the scroll view around it.
  const page = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={page}
      nestedScrollEnabled
      scrollEventThrottle={100}
      onScroll={onScroll}
      contentContainerStyle={contentContainerStyle}
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={onRefresh}
          colors={[AppColors.THEME_PINK]}
          tintColor={AppColors.THEME_PINK}
        />
      }
    >
      <PageContent page={page}>{children}</PageContent>
    </ScrollView>
  );
}
