/*
 * Draws the bottom tabs and moves between them. A press sets the highlighted tab and navigates,
 * while an event on the bus only changes the highlight or the live mark. The highlight is
 * therefore local state that can differ from the navigator's, and code that switches tabs has to
 * do both parts.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Image, Pressable, View, type ImageSourcePropType } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { EventBus } from '@/core/events';
import type { TabRoute } from '@/core/navigation/routes';
import { AppKeys } from '@/domain/appKeys';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { AppColors, width_layout } from '@/theme';
import { BottomBarStyle as styles } from '@/theme/sheets/BottomBarStyle';

import { LiveMark } from './LiveMark';

interface Tab {
  /**
   * Serves as the target of the navigation, as the React key and as the value compared with
   * `selectedTab`.
   */
  route: TabRoute;
  /**
   * May differ from the route: `Shop` reads "Learn". It is drawn only while the tab is not
   * selected, but names the button for screen readers in both states.
   */
  label: string;
  icon: ImageSourcePropType;
  selectedIcon: ImageSourcePropType;
  /**
   * Needed where both icons are the same picture, as for `Shop`, so that colour tells the states
   * apart. Without it no tint is applied.
   */
  tint?: { plain: string; selected: string };
}

/**
 * The order here is the order on the screen, from left to right.
 */
const tabs: Tab[] = [
  {
    route: 'Shop',
    label: 'Learn',
    icon: pictures.ic_learning_main,
    selectedIcon: pictures.ic_learning_main,
    tint: { plain: AppColors.accent12, selected: AppColors.white_pure },
  },
  {
    route: 'Course',
    label: 'Programs',
    icon: pictures.ic_bottom_course,
    selectedIcon: pictures.ic_bottom_course_a,
  },
  { route: 'Home', label: 'Home', icon: pictures.ic_bottom_home, selectedIcon: pictures.ic_bottom_home_a },
  {
    route: 'Session',
    label: 'Session',
    icon: pictures.ic_bottom_community,
    selectedIcon: pictures.ic_bottom_community_a,
  },
  { route: 'More', label: 'More', icon: pictures.ic_bottom_more, selectedIcon: pictures.ic_bottom_more_a },
];

interface Props {
  navigation: BottomTabBarProps['navigation'];
}

/** The five tabs. It keeps its own selection: who selects a tab from code says so on the event bus. */
export function BottomBar({ navigation }: Props) {
  // Starts at the same tab as `initialRouteName` in `drawerWithTabs`; change the two together, or
  // the wrong button is lit at first. A name from the bus that matches no tab leaves every button
  // unlit.
  const [selectedTab, setSelectedTab] = useState<string>('Home');
  const [isLiveIndicator, setLiveIndicator] = useState(false);

  const handleTabPress = (route: TabRoute) => {
    setSelectedTab(route);
    navigation.navigate(route);
  };

  // Under a screen that was pushed over the tabs, back goes back one screen.
  useHardwareBack(() => selectedTab !== 'Home' && navigation.isFocused() && handleTabPress('Home'));

  // Subscribes once for the life of the bar. The state setters are stable, so the empty dependency
  // list leaves no stale values in the handlers.
  useEffect(() => {
    const stop = [
      EventBus.on(AppKeys.bottom_tab_state, ({ tabName }) => setSelectedTab(tabName)),
      EventBus.on(AppKeys.live_indicator, ({ event }) => setLiveIndicator(event === 'live')),
    ];
    // Each `on` hands back its own release function; without these calls, a bar that is mounted
    // again would leave the old handlers on the bus.
    return () => stop.forEach((release) => release());
  }, []);

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={{ backgroundColor: AppColors.WHITE }}>
      <LinearGradient colors={['#F6F6F600', AppColors.WHITE, AppColors.WHITE]} style={styles.container}>
        <View style={styles.BottomButtonConatiner}>
          <View style={styles.leftButtons} role="tablist">
            {tabs.map((tab) => (
              <TabButton
                key={tab.route}
                tab={tab}
                selected={tab.route === selectedTab}
                live={tab.route === 'Session' && isLiveIndicator}
                onPress={() => handleTabPress(tab.route)}
              />
            ))}
          </View>
        </View>
      </LinearGradient>
    </SafeAreaView>
  );
}

function TabButton({
  tab,
  selected,
  live,
  onPress,
}: {
  tab: Tab;
  selected: boolean;
  live: boolean;
  onPress(): void;
}) {
  // Selection wins over the live mark: with `live` true, an unselected Session tab shows the mark
  // and its label, and a selected one shows just its icon on the gradient.
  return (
    <Pressable
      style={styles.courseButton}
      role="tab"
      aria-label={tab.label}
      aria-selected={selected}
      onPress={onPress}
    >
      {selected ? (
        <LinearGradient
          colors={[AppColors.LinerFirst, AppColors.LinerSecound]}
          style={styles.roundPinkBottomBtn}
        >
          <Image source={tab.selectedIcon} style={styles.icon} tintColor={tab.tint?.selected} />
        </LinearGradient>
      ) : (
        <>
          {live ? (
            <LiveMark size={width_layout(25 / 3.75)} />
          ) : (
            <Image source={tab.icon} style={styles.icon} tintColor={tab.tint?.plain} />
          )}
          <Text style={styles.buttontext}>{tab.label}</Text>
        </>
      )}
    </Pressable>
  );
}
