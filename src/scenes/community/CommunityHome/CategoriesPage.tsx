/*
 * Lists the community's categories as cards under a header that the calling screen supplies, and
 * opens the community at the one pressed. The categories come from useCommunity and appear once
 * joined is ready. With opensPressedPost set, a second path runs without a press on a card: when
 * there are categories, the key stored for a pressed notification is read, cleared, looked up in
 * the list and opened by the same handler as a card.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Vacant } from '@/components/pages/Vacant';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { Navigation } from '@/core/navigation/routes';
import { itsMessage } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import { SharedKeys } from '@/domain/appKeys';
import type { CommunityCategory } from '@/domain/records/content';
import { pressedCategory } from '@/features/community/community';
import { Unready } from '@/features/content/Unready';
import { keep } from '@/lib/kept';
import { osName } from '@/platform/device';
import { verticalScale } from '@/theme';
import { CommunityHomeStyle } from '@/theme/sheets/CommunityHomeStyle';
import { HomeScreenStyle } from '@/theme/sheets/HomeScreenStyle';

import { CategoryCard } from './CategoryCard';
import { useCommunity } from '../shared/useCommunity';

interface Props {
  header: ReactNode;
  navigation: Navigation;
  /** A pressed notification about a post opens its category. */
  opensPressedPost?: boolean;
}

/** The entrance to the members' community: what they talk about. */
export function CategoriesPage({ header, navigation, opensPressedPost = false }: Props) {
  const { member, categories, joined } = useCommunity(undefined, itsMessage);

  // The category's fields come after the member's, so they win where names are equal. alias has to
  // go along, because the community screen tells the yoga category by it, and safety_note because
  // it is shown there.
  const handleCommunityClick = ({ category_key, alias, safety_note }: CommunityCategory) =>
    void whenOnline(() => navigation.navigate('Community', { ...member, category_key, alias, safety_note }));

  // An effect event reads the categories and member of the latest render, so the effect below need
  // not depend on them. As dependencies, each new array would start its timer again.
  const openPressed = useEffectEvent(async () => {
    const pressed = await pressedCategory();
    // Also when its category is gone: the home screen would send her here again and again.
    await keep(SharedKeys.communityPost, '');
    if (!pressed) return;
    // Both keys become text first, so that 12 from one side matches '12' from the other. Without a
    // match she stays on the list.
    const category = categories.find(({ category_key }) => String(category_key) === String(pressed));
    if (category) handleCommunityClick(category);
  });
  // Reduced to a boolean so that the effect runs when it flips, not when the list grows from 3 to
  // 5 categories.
  const isReady = opensPressedPost && categories.length > 0;
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => void openPressed(), 1000);
    // Unmounting within that second cancels the timer before openPressed has run, so the stored
    // key is still there for the next visit.
    return () => clearTimeout(timer);
  }, [isReady]);

  // Runs once per mount, under the same name for both entrances. void makes the effect return
  // undefined, since React takes a returned value for a cleanup function.
  useEffect(() => void analyticsForScreen('CommunityHome', 'registerscreen', osName), []);

  return (
    <SafeAreaView style={CommunityHomeStyle.MainConatiner}>
      {header}
      <Unready of={joined} />
      {joined.state === 'ready' && (
        <FlatList
          contentContainerStyle={styles.list}
          data={categories}
          keyExtractor={({ category_key }, index) => String(category_key ?? index)}
          ListHeaderComponent={
            <View style={[HomeScreenStyle.offeringTextMainView, styles.head]}>
              <View role="heading">
                <Text style={HomeScreenStyle.offeringTextHeadingNormal}>YOUR SUPPORT</Text>
                <Text style={[HomeScreenStyle.offeringTextHeadingBold, styles.indented]}>CIRCLE</Text>
              </View>
              <Text style={[HomeScreenStyle.offeringTextSubNormal, styles.text]}>
                Share experiences, ask questions, and connect with others on the same path.
              </Text>
            </View>
          }
          renderItem={({ item, index }) => (
            <CategoryCard
              category={item}
              isPictureLeft={index % 2 === 0}
              onPress={() => handleCommunityClick(item)}
            />
          )}
          ListEmptyComponent={<Vacant text="Data Not Available" />}
        />
      )}
    </SafeAreaView>
  );
}

/**
 * flexGrow lets the content fill the list's height even when there are few cards or only the empty
 * text.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 20 },
  head: { alignItems: 'flex-start', marginBottom: verticalScale(20) },
  indented: { marginLeft: 10 },
  text: { lineHeight: 21, textAlign: 'left' },
});
