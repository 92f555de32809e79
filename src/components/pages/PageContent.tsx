import { createContext, use, useRef, type ReactNode, type RefObject } from 'react';
import { View, type ScrollView } from 'react-native';

type ScrollPageTo = (section: View | null, distance: number) => void;

const Page = createContext<ScrollPageTo>(() => undefined);

/** Scrolls the page around this component until `section` stands `distance` below its top. */
export const useScrollPageTo = (): ScrollPageTo => use(Page);

/** What a scrolling page holds; its sections can scroll it. */
export function PageContent({ page, children }: { page: RefObject<ScrollView | null>; children: ReactNode }) {
  const content = useRef<View>(null);
  const scrollPageTo: ScrollPageTo = (section, distance) => {
    if (!content.current) return;
    section?.measureLayout(content.current, (_x, y) =>
      page.current?.scrollTo({ y: Math.max(y - distance, 0) }),
    );
  };
  return (
    <Page value={scrollPageTo}>
      <View ref={content}>{children}</View>
    </Page>
  );
}
