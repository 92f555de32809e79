/*
 * Draws a heading and the two tabs that switch between the activities and the live classes, with a
 * blinking note under a tab that has news. It does not keep the choice itself: the open tab comes
 * in as isUspTabActivity and a press reports the wanted value through onChange. The parent has to
 * pass that value back in before the switch shows.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { getString } from '@/texts/dashboardHome';
import { AppColors, AppFonts, facesOf, normalize } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { Blink } from './pieces';
import type { HomeUser } from '../shared/homeUser';
import { useNewActivity } from '../shared/useNewActivity';

interface Props {
  user: HomeUser;
  /**
   * True opens "Activities", false "Live Classes"; with one boolean, exactly one tab is open.
   */
  isUspTabActivity: boolean;
  /** A class is live. */
  isLive: boolean;
  /**
   * Called at each press, also on the tab that is open already, so it may get the value that the
   * parent holds.
   */
  onChange(isUspTabActivity: boolean): void;
}

/** "Activities" or "Live Classes", each with what is new in it. */
export function TabSwitch({ user: { day, language, status }, isUspTabActivity, isLive, onChange }: Props) {
  // Goes by the user's own day; a day chosen elsewhere on the page does not reach this component.
  const isNewActivityAdded = useNewActivity(day);
  return (
    <>
      <Text
        role="heading"
        style={[
          HomeStyle.allActivityTimelineHeadText,
          styles.heading,
          { fontFamily: facesOf(language).w700 },
        ]}
      >
        {getString(language, status === 'pregnant' ? 'usp_message' : 'usp_message_planner')}
      </Text>
      <View role="tablist" style={styles.tabs}>
        <Tab label="Activities" isOpen={isUspTabActivity} onPress={() => onChange(true)}>
          {isNewActivityAdded && <Text style={styles.news}>New activities ready!</Text>}
        </Tab>
        <Tab label="Live Classes" isOpen={!isUspTabActivity} onPress={() => onChange(false)}>
          {isLive && <Text style={HomeStyle.liveNowTextRed}>⦿ Live now</Text>}
        </Tab>
      </View>
    </>
  );
}

interface TabProps {
  label: string;
  isOpen: boolean;
  onPress(): void;
  /** Blinks under the label. */
  children: ReactNode;
}

/**
 * The callers pass a condition as children, which is false when there is no news. The check then
 * leaves Blink out, so that no empty element takes up the gap under the label.
 */
const Tab = ({ label, isOpen, onPress, children }: TabProps) => (
  <Pressable
    role="tab"
    aria-selected={isOpen}
    style={[isOpen && HomeStyle.uspTabView, styles.tab]}
    onPress={onPress}
  >
    <Text style={[HomeStyle.uspTabText, isOpen && styles.open]}>{label}</Text>
    {children && <Blink>{children}</Blink>}
  </Pressable>
);

const styles = StyleSheet.create({
  heading: { marginTop: 20, marginHorizontal: 20, lineHeight: normalize(23) },
  tabs: {
    flexDirection: 'row',
    gap: 5,
    marginHorizontal: 12,
    marginVertical: 12,
    padding: 5,
    borderRadius: 18,
    backgroundColor: AppColors.NEW_WHITE,
  },
  tab: {
    flex: 1,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingVertical: 6,
    paddingHorizontal: 5,
  },
  open: { color: AppColors.THEME_PINK },
  news: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: normalize(11), color: AppColors.LIGHT_GRAY },
});
