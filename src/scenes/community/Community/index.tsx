import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';

import { getAllPost, getPostCatagories, getYourPost } from '@/api';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { SafePage } from '@/components/pages/SafePage';
import { TabScreens } from '@/components/pages/TabScreens';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { QuestionList } from '@/features/community/QuestionList';
import { Unready } from '@/features/content/Unready';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, lifted, scale } from '@/theme';

import { CategoryChips } from './CategoryChips';
import { PostList } from './PostList';
import { ALL, isForYoga, type Shown } from './shown';
import { useCommunity } from '../shared/useCommunity';

/** What members write about one category, or about all, and what she has written herself. */
export default function Community({ navigation, route: { params } }: ScreenProps<'Community'>) {
  const spoken = useSpoken();
  const { member, categories, joined } = useCommunity(params);
  const [shown, setShown] = useState<Shown>(params?.category_key ? params : ALL);
  const { token = '', user_key = '' } = member ?? {};
  const { category_key = '', safety_note } = shown;
  const isYoga = isForYoga(shown);

  const _makeaPost = () =>
    isYoga
      ? navigation.navigate('AskYogaCommunityQuestion')
      : navigation.navigate('MakePost', {
          ...member,
          category_key: shown === ALL ? undefined : category_key,
        });

  const entry = (
    <Pressable role="button" style={styles.entry} onPress={_makeaPost}>
      <LineIcon name="pencil" size={18} color={AppColors.THEME_PINK} />
      <Text style={styles.entryText}>Write/post something</Text>
    </Pressable>
  );

  const allPosts = (
    <View style={styles.page}>
      {entry}
      {!!safety_note && (
        <Text style={styles.note}>
          <Text style={styles.strong}>Note : </Text>
          {safety_note}
        </Text>
      )}
      <CategoryChips categories={categories} shown={shown} onChoose={setShown} />
      {joined.state === 'failed' && <Unready isSection of={joined} />}
      {isYoga ? (
        <QuestionList owned={false} canAsk={false} />
      ) : (
        <PostList
          key={category_key}
          token={token}
          ask={(page) =>
            shown === ALL ? getAllPost(token, page) : getPostCatagories(category_key, token, page)
          }
        />
      )}
    </View>
  );

  const yourPosts = (
    <View style={styles.page}>
      {entry}
      <View style={styles.gap} />
      {isYoga ? (
        <QuestionList owned canAsk={false} />
      ) : (
        <PostList isOwn token={token} ask={(page) => getYourPost(user_key, page)} />
      )}
    </View>
  );

  return (
    <SafePage style={styles.screen}>
      <ToolBarNew titleName="Dodador Community" onLeftImagePress={navigation.goBack} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        {member ? (
          <TabScreens pages={{ 'All Post': allPosts, 'Your Post': yourPosts }} />
        ) : (
          <Unready of={joined} />
        )}
      </KeyboardAvoidingView>
      <Pressable role="button" aria-label={spoken('New post')} style={styles.add} onPress={_makeaPost}>
        <LinearGradient colors={[AppColors.LinerFirst, AppColors.LinerSecound]} style={styles.plus}>
          <LineIcon name="plus" color={AppColors.white_pure} />
        </LinearGradient>
      </Pressable>
    </SafePage>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_700: bold } = AppFonts;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  gap: { height: 10 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 46,
    marginHorizontal: 20,
    paddingHorizontal: 16,
    borderRadius: 23,
    backgroundColor: AppColors.white_pure,
  },
  entryText: { fontFamily: regular, fontSize: 14, color: AppColors.LIGHT_GRAY },
  note: {
    marginTop: 10,
    marginHorizontal: 20,
    fontFamily: regular,
    fontSize: scale(12),
    lineHeight: scale(18),
    color: AppColors.LIGHT_GRAY,
  },
  strong: { fontFamily: bold, color: AppColors.BLACK },
  add: { position: 'absolute', right: 20, bottom: 20, borderRadius: 26, ...lifted(5) },
  plus: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center', borderRadius: 26 },
});
