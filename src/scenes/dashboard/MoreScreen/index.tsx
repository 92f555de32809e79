/*
 * Shows the last tab as two cards of menu rows, a line for signing in or a log out button, and
 * links to pages outside the app. A pressed row goes to the press function of useMenu, which was
 * given the setter of the dialog state. That one state decides whether the rating or the log out
 * dialog is visible, so the two are not open together, and closing either sets it back to null.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { MenuIcon } from '@/components/illustrations/MenuIcon';
import { Text } from '@/components/Text';
import { bqLogEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import { AppRating } from '@/features/account/AppRating';
import { LogoutDialog } from '@/features/account/LogoutDialog';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { webPages } from '@/features/support/webPages';
import { openOutside } from '@/platform/links';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { MoreScreenStyle as styles } from '@/theme/sheets/MoreScreenStyle';

import { basicInfoList, helpSupportList } from './entries';
import type { MenuDialog, MenuEntry } from '../shared/entries';
import { EntryIcon } from '../shared/EntryIcon';
import { SignInLine } from '../shared/SignInLine';
import { useMenu } from '../shared/useMenu';

/**
 * The icon is also the React key of its link, so no icon may appear twice. The const assertion
 * keeps the names as literal types instead of plain strings.
 */
const social = [
  { icon: 'instagram', label: 'Instagram', address: webPages.instagram },
  { icon: 'facebook', label: 'Facebook', address: webPages.facebook },
  { icon: 'videos', label: 'YouTube', address: webPages.youtube },
  { icon: 'website', label: 'Web site', address: webPages.home },
] as const;

/** The last tab: her account, help, and where else to find us. */
export default function MoreScreen({ navigation }: ScreenProps<'MoreScreen'>) {
  // Needed just for the 'Web site' label; the other three are proper names and are read out as
  // they stand.
  const spoken = useSpoken();
  // This component draws a dialog for 'rating' and for 'logout'; a new name needs its own element
  // at the end of the page.
  const [dialog, setDialog] = useState<MenuDialog | null>(null);
  const isShown = useIsFocused();
  // isGuestUser is compared with false further down instead of being negated. While it is
  // undefined or null, neither the sign-in line nor the log out button is drawn.
  const { info, isGuestUser, press } = useMenu({ isShown, show: setDialog });
  const close = () => setDialog(null);

  useEffect(() => {
    // Runs once per mount because of the empty dependency list, so returning to a tab that stayed
    // mounted logs nothing more. When readUser yields no user, no event is sent.
    void readUser().then((user) => user && bqLogEvent('tab_viewed_more', { flow_name: 'dash_flow' }));
  }, []);

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={own.screen}>
      <TopNavigationNew navigation={navigation} />
      <ScrollView style={styles.MainConatiner}>
        <View style={styles.genralContiner}>
          <Card title="Basic Information" entries={basicInfoList} onPress={press} />
          <View style={own.gap} />
          <Card title="Help & Support" entries={helpSupportList} onPress={press} />
        </View>
        {isGuestUser && <SignInLine />}
        {isGuestUser === false && (
          <Pressable
            role="button"
            style={({ pressed }) => [styles.genralContiner, own.logout, pressed && own.pressed]}
            onPress={() => void whenOnline(() => setDialog('logout'))}
          >
            <Text style={styles.logoutText}>Log Out</Text>
          </Pressable>
        )}
        <View style={styles.IconsConatiner}>
          {social.map(({ icon, label, address }) => (
            <Pressable
              key={icon}
              role="link"
              aria-label={label === 'Web site' ? spoken(label) : label}
              style={({ pressed }) => [styles.IconBackground, pressed && own.pressed]}
              onPress={() => void openOutside(address)}
            >
              <MenuIcon name={icon} size={22} color={AppColors.black_new} />
            </Pressable>
          ))}
        </View>
      </ScrollView>
      <AppRating visible={dialog === 'rating'} language={asLanguage(info.user_lang)} onClose={close} />
      <LogoutDialog visible={dialog === 'logout'} language="english" onClose={close} />
    </SafeAreaView>
  );
}

interface CardProps {
  title: string;
  /**
   * The label serves as the React key, so labels must differ within one card.
   */
  entries: MenuEntry[];
  /**
   * Receives the whole entry and not its press function, because the caller has to supply what
   * that function takes, such as open.
   */
  onPress(entry: MenuEntry): void;
}

/**
 * The dividing line belongs to each row but the first, so the five entries of either list get four
 * lines.
 */
const Card = ({ title, entries, onPress }: CardProps) => (
  <>
    <Text style={styles.genralHeaderText} role="heading">
      {title}
    </Text>
    <View style={[styles.genralCardContiner, own.card]}>
      {entries.map((entry, index) => (
        <View key={entry.label}>
          {index > 0 && <View style={[styles.UnderLine, own.line]} />}
          <Pressable
            role="button"
            style={({ pressed }) => [styles.rowCoantiner, own.row, pressed && own.pressed]}
            onPress={() => onPress(entry)}
          >
            <EntryIcon name={entry.icon} />
            <Text style={[styles.CardText, own.label]}>{entry.label}</Text>
            <Image source={pictures.arrow_right} style={styles.Icon} tintColor={AppColors.light_gray} />
          </Pressable>
        </View>
      ))}
    </View>
  </>
);

/**
 * Where these are combined with the shared sheet they stand later in the style array, and in React
 * Native the later value wins. The zero margins here therefore replace those of the sheet.
 */
const own = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white_pure },
  gap: { height: 16 },
  row: { paddingVertical: 12 },
  card: { paddingVertical: 4 },
  line: { marginTop: 0 },
  label: { flex: 1 },
  logout: {
    alignItems: 'center',
    marginVertical: 0,
    justifyContent: 'center',
    minHeight: 46,
    paddingVertical: 0,
    borderRadius: 12,
    backgroundColor: AppColors.THEME_PINK,
  },
  pressed: { opacity: 0.6 },
});
