/*
 * Draws the drawer menu beside the dashboard: a greeting, the entry rows that apply to her, a
 * sign-in line or a logout button, and a footer. A press on a row goes to press from useMenu,
 * which is given closeDrawer and show as its ways back into this component. From show, a request
 * either reaches a sheet through its ref or lands in the dialog state, which the overlays at the
 * bottom compare with their own name. Two small hooks feed it: one rereads a stored note as the
 * drawer opens or closes, the other writes a changed name into the global user info.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { MenuIcon } from '@/components/illustrations/MenuIcon';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { EventBus } from '@/core/events';
import { getGlobal, setGlobal } from '@/core/globalState';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import type { Navigation } from '@/core/navigation/routes';
import { announce } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage } from '@/domain/language';
import { AppRating } from '@/features/account/AppRating';
import { LogoutDialog } from '@/features/account/LogoutDialog';
import { PartnerSheet, type PartnerSheetRef } from '@/features/account/PartnerSheet';
import { CourseCompletion } from '@/features/programme/CourseCompletion';
import { PauseResume } from '@/features/programme/PauseResume';
import { keep, kept } from '@/lib/kept';
import { AppColors } from '@/theme';
import { SideMenuStyle as styles } from '@/theme/sheets/SideMenuStyle';

import { BookingSheet } from './BookingSheet';
import { sideMenu } from './entries';
import { EntryRow } from './EntryRow';
import { Footer } from './Footer';
import type { MenuDialog } from '../shared/entries';
import { SignInLine } from '../shared/SignInLine';
import { useMenu } from '../shared/useMenu';

interface Props {
  navigation: Navigation;
}

/** Beside the tabs: her account, her course, and the ways to us. */
export default function SideMenu({ navigation }: Props) {
  // One value serves the four overlays driven by state (pause, completion, rating, logout), so two
  // of them can't be visible together; null means none.
  const [dialog, setDialog] = useState<MenuDialog | null>(null);
  const partner = useRef<PartnerSheetRef>(null);
  const booking = useRef<BottomSheetRef>(null);
  // Besides hiding the list from screen readers while the drawer is shut, this sets off the reread
  // of the note and is passed on to useMenu.
  const isShown = useDrawerStatus() === 'open';
  const update_quality = useKeptQuality(isShown);
  useNewName();

  // closeDrawer is optional on the navigation object; where it is absent, the call does nothing.
  const closeDrawer = () => navigation.closeDrawer?.();
  const closeDialog = () => setDialog(null);
  const show = (wanted: MenuDialog) => {
    // The partner and booking sheets open through their refs and never enter dialog, so
    // closeDialog has no effect on them. The optional calls do nothing while a ref is still empty.
    if (wanted === 'partner') partner.current?.press();
    else if (wanted === 'booking') booking.current?.show();
    else setDialog(wanted);
  };
  // The logout button needs isGuestUser to be exactly false, and the sign-in line needs it truthy;
  // with undefined, neither is drawn.
  const { info, isGuestUser, press } = useMenu({ isShown, close: closeDrawer, show });
  const language = asLanguage(info.user_lang);

  return (
    <SafeAreaView edges={['top', 'left', 'bottom']} style={own.menu}>
      <ScrollView aria-hidden={!isShown}>
        <View style={styles.container}>
          <Text style={styles.header_text} role="heading">
            {info.full_name ? `Hey, ${info.full_name}` : 'Hey,'}
          </Text>
        </View>
        <View style={[styles.fram_box, own.entries]}>
          {sideMenu
            .filter(({ isFor }) => isFor?.(info, { update_quality }) ?? true)
            .map((entry) => (
              <EntryRow key={entry.label} entry={entry} info={info} onPress={press} />
            ))}
        </View>
        {isGuestUser && <SignInLine />}
        {isGuestUser === false && <LogoutButton onPress={() => void whenOnline(() => setDialog('logout'))} />}
        <Footer
          agent={info.agent_info}
          onConnect={(agent_key) =>
            void whenOnline(() => {
              // Both steps stand inside the whenOnline callback, so the drawer stays as it is if
              // the callback doesn't run.
              closeDrawer();
              openOverDashboard('ReferalAboutUs', { agent_key });
            })
          }
        />
      </ScrollView>

      <PartnerSheet ref={partner} />
      <BookingSheet
        ref={booking}
        onClose={() => booking.current?.close()}
        onChoose={(screen) =>
          void whenOnline(() => {
            // Closes the sheet first, so that it isn't still standing open when she comes back
            // from the chosen screen.
            booking.current?.close();
            openOverDashboard(screen, { isFromScreen: 'menu', user_key: info.user_key });
          })
        }
      />
      <PauseResume isInMenu visible={dialog === 'pause'} onClose={closeDialog} onChanged={closeDrawer} />
      <CourseCompletion
        info={info}
        visible={dialog === 'completion'}
        onClose={() => void whenOnline(closeDialog)}
        onCompleted={closeDialog}
        reload={() => {
          // Unlike onCompleted, which just clears the dialog, this shuts the drawer and announces
          // the completion, and leaves dialog as it is.
          closeDrawer();
          announce.completionInMenu();
        }}
      />
      <AppRating visible={dialog === 'rating'} language={language} onClose={closeDialog} />
      <LogoutDialog
        visible={dialog === 'logout'}
        language={language}
        onClose={closeDialog}
        onLeaving={() => void keep(AppKeys.selected_pregnancy_status_intermidiate, 'yes')}
      />
    </SafeAreaView>
  );
}

/** The phone's note that her wishes for the baby are settled, as it stands when the menu opens. */
function useKeptQuality(isShown: boolean) {
  const [note, setNote] = useState('');
  // isShown is a dependency just to repeat the read, so a note stored while the menu was shut is
  // picked up at the next opening. Until the first read resolves, the note is an empty string. The
  // void keeps the promise from being returned, since React takes an effect's return value for its
  // cleanup.
  useEffect(() => void kept(AppKeys.UPDATE_QUALITY).then(setNote), [isShown]);
  return note;
}

/** A name changed in her account stands here at once. */
function useNewName() {
  // The result of EventBus.on is returned as the effect's cleanup, so the arrow must keep its
  // expression body. The handler reads userInfo when the event comes, not at mount, which is why
  // the empty dependency list doesn't leave it with an old copy; the spread keeps the other
  // fields.
  useEffect(
    () =>
      EventBus.on(AppKeys.NAME_UPDATE, ({ name }) =>
        setGlobal({ userInfo: { ...getGlobal('userInfo'), full_name: name } }),
      ),
    [],
  );
}

const LogoutButton = ({ onPress }: { onPress(): void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.logout_button, pressed && own.pressed]}
  >
    <LinearGradient colors={[AppColors.LinerFirst, AppColors.LinerSecound]} style={styles.redius}>
      <View style={[styles.buttonText_conatiner, own.logout]}>
        <MenuIcon name="logout" size={20} color={AppColors.WHITE} />
        <Text style={styles.logout_text}>Logout</Text>
      </View>
    </LinearGradient>
  </Pressable>
);

const own = StyleSheet.create({
  menu: { flex: 1, backgroundColor: AppColors.white_pure },
  entries: { marginBottom: 16 },
  logout: { minHeight: 46 },
  pressed: { opacity: 0.85 },
});
