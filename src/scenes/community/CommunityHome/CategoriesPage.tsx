import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Vacant } from '@/components/pages/Vacant';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { Navigation } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { SharedKeys } from '@/domain/appKeys';
import type { CommunityCategory } from '@/domain/records/content';
import { pressedCategory } from '@/features/community/community';
import { Unready } from '@/features/content/Unready';
import { keep } from '@/lib/kept';
import { osName } from '@/platform/device';
import { AppColors, AppFonts, scale } from '@/theme';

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
  const { member, categories, joined } = useCommunity();

  const open = ({ category_key, alias, safety_note }: CommunityCategory) =>
    void whenOnline(() => navigation.navigate('Community', { ...member, category_key, alias, safety_note }));

  const openPressed = useEffectEvent(async () => {
    const pressed = await pressedCategory();
    await keep(SharedKeys.communityPost, '');
    if (!pressed) return;
    const category = categories.find(({ category_key }) => String(category_key) === String(pressed));
    if (category) open(category);
  });
  const isReady = opensPressedPost && categories.length > 0;
  useEffect(() => {
    if (isReady) void openPressed();
  }, [isReady]);

  useEffect(() => void analyticsForScreen('CommunityHome', 'registerscreen', osName), []);

  return (
    <SafeAreaView style={styles.screen}>
      {header}
      <Unready of={joined} />
      {joined.state === 'ready' && (
        <FlatList
          contentContainerStyle={styles.list}
          data={categories}
          keyExtractor={({ category_key }, index) => String(category_key ?? index)}
          ListHeaderComponent={
            <View style={styles.head}>
              <Text role="heading" style={styles.heading}>
                YOUR SUPPORT{'\n'}
                <Text style={styles.strong}>CIRCLE</Text>
              </Text>
              <Text style={styles.text}>
                Share experiences, ask questions, and connect with others on the same path.
              </Text>
            </View>
          }
          renderItem={({ item, index }) => (
            <CategoryCard category={item} isPictureLeft={index % 2 === 0} onPress={() => open(item)} />
          )}
          ListEmptyComponent={<Vacant text="Data Not Available" />}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  list: { flexGrow: 1, gap: 12, paddingHorizontal: scale(15), paddingBottom: 32 },
  head: { paddingTop: 16, paddingBottom: 8 },
  heading: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: scale(20),
    lineHeight: scale(27),
    color: AppColors.headerColorP,
  },
  strong: { fontFamily: AppFonts.FONT_FAMILY_EN_700, color: AppColors.THEME_PINK },
  text: {
    marginTop: 6,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: scale(13),
    lineHeight: 21,
    color: AppColors.textColorS,
  },
});
