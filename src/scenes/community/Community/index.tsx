/*
 * Puts together the community screen: a toolbar, two tabs and a floating button for writing.
 * useCommunity supplies the member and the categories, while the chosen category is state here, so
 * that both tabs and the button go by the same choice. A category picked in the first tab comes
 * back through setShown and also decides what the second tab lists and where writing leads.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { pillTabs } from '@/components/pages/PillTabs';
import { SafePage } from '@/components/pages/SafePage';
import { TabScreens } from '@/components/pages/TabScreens';
import type { ScreenProps } from '@/core/navigation/routes';
import { Unready } from '@/features/content/Unready';
import { useSpoken } from '@/texts/spoken';
import { AppColors, lifted, scale, verticalScale } from '@/theme';
import { CommunityStyle as sheet } from '@/theme/sheets/CommunityStyle';

import { ALL, isAll, isForYoga, type Shown } from './shown';
import { CommunityAllPost, CommunityYourPost } from './tabs';
import { useCommunity } from '../shared/useCommunity';

/** What members write about one category, or about all, and what she has written herself. */
export default function Community({ navigation, route: { params } }: ScreenProps<'Community'>) {
  const spoken = useSpoken();
  // member is taken out because both tabs and the writing form need it; the rest goes to the first
  // tab alone, and its joined also feeds the view shown in place of the tabs.
  const { member, ...community } = useCommunity(params);
  // The params count for the first render only. Without a category_key in them the screen starts
  // on ALL.
  const [shown, setShown] = useState<Shown>(params?.category_key ? params : ALL);

  // A yoga category leads to the question form. From ALL, MakePost gets category_key undefined, so
  // that a tag is chosen there; another category passes its own key. The button is there before
  // member is, and spreading undefined then adds nothing.
  const _makeaPost = () =>
    isForYoga(shown)
      ? navigation.navigate('AskYogaCommunityQuestion')
      : navigation.navigate('MakePost', {
          ...member,
          category_key: isAll(shown) ? undefined : shown.category_key,
        });
  // Stays undefined until there is a member, so the tabs never mount without one.
  const tab = member && { member, shown, onWrite: _makeaPost };

  return (
    <SafePage style={sheet.MainConatiner}>
      <ToolBarNew titleName="Dodador Community" onLeftImagePress={navigation.goBack} />
      <AboveKeyboard style={styles.page}>
        {tab ? (
          <TabScreens
            look={look}
            pages={{
              'All Post': <CommunityAllPost {...tab} {...community} onChoose={setShown} />,
              'Your Post': <CommunityYourPost {...tab} />,
            }}
          />
        ) : (
          <Unready of={community.joined} />
        )}
      </AboveKeyboard>
      <Pressable role="button" aria-label={spoken('New post')} style={styles.add} onPress={_makeaPost}>
        <LinearGradient colors={[AppColors.LinerFirst, AppColors.LinerSecound]} style={sheet.AddButton}>
          <LineIcon name="plus" size={sheet.AddButtonIcon.width} color={AppColors.white_pure} />
        </LinearGradient>
      </Pressable>
    </SafePage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { marginHorizontal: scale(35), marginTop: verticalScale(12) },
  track: { backgroundColor: AppColors.white_pure },
  add: { position: 'absolute', right: 20, bottom: 20, borderRadius: scale(24), ...lifted(5) },
});

/**
 * Made once outside the component, so TabScreens gets the same object on each render. It has to
 * stand below styles, which it reads while the module loads.
 */
const look = {
  tabBarStyle: [pillTabs.tabBarStyle, styles.bar],
  tabBarIndicatorContainerStyle: [pillTabs.tabBarIndicatorContainerStyle, styles.track],
};
