/*
 * Offers two ways out of the onboarding: booking a workshop seat, or going straight to the
 * dashboard. The user record decides the language of the texts and which bullets are shown, and it
 * goes on to the booking screen together with the name, which is read on its own. Both exits run
 * through whenOnline; the dashboard one also stores two marks before it navigates. While the
 * record is loading, the loader is on.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { goToDashboardDrawer } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { useJoinedMoms } from '@/features/workshops/useJoinedMoms';
import { keep } from '@/lib/kept';
import { getString } from '@/texts/startChooser';
import { height_layout, width_layout } from '@/theme';
import { OnboardingChooseStyle as styles } from '@/theme/sheets/OnboardingChooseStyle';

import { bookingParams } from './bookingParams';
import { useOnboardInfo } from '../shared/useOnboardInfo';

/**
 * Text keys of the bullets in the first tile. Any user type other than 'planner', a missing one
 * included, gets the pregnant list. `as const` keeps the entries literal, which `text` needs to
 * accept them as keys.
 */
const bullets = {
  planner: [
    'intermidiate_one_option_planner_1',
    'intermidiate_one_option_planner_2',
    'intermidiate_one_option_planner_3',
  ],
  pregnant: ['intermidiate_one_option_1', 'intermidiate_one_option_2', 'intermidiate_one_option_4'],
} as const;
/**
 * Matched to the bullets by index, so a fourth bullet would need a fourth icon here.
 */
const icons = [pictures.workshop_book, pictures.workshop_calendar, pictures.workshop_activity];

/** The last step of the onboarding: a seat in a live workshop, or straight on to the dashboard. */
export default function OnboardingChooseStartScreen({
  navigation,
}: ScreenProps<'OnboardingChooseStartScreen'>) {
  const { value: info, state } = useOnboardInfo();
  const full_name = useFullName();
  const joinedMom = useJoinedMoms('@my_value_onboard');
  // Lets a press on the first tile scroll the page back to its top. The ref is null until the list
  // is mounted, hence the optional call.
  const list = useRef<ScrollView>(null);
  // The key type is taken from getString itself, so a misspelt key fails to compile. Before the
  // record is there, the language passed on is undefined.
  const text = (key: Parameters<typeof getString>[1]) => getString(info?.user_lang, key);

  // The parameters are built only when whenOnline runs the callback, from the record and name of
  // the render that was pressed. A null record still gives a full set, made of the defaults.
  const _redirectToWorkshop = () =>
    void whenOnline(() => navigation.navigate('BookWorkshopNew', bookingParams(info, full_name)));

  // Shared by the skip link at the top and the link in the second tile, so both leave the same
  // marks behind. Nothing is stored unless whenOnline runs the callback.
  const _redirectToDashboard = () =>
    void whenOnline(() => {
      // Neither write is awaited, so the navigation starts without waiting for the storage.
      void keep(AppKeys.intermidiate_new, 'yes');
      void keep(AppKeys.onboardingchoose_option, 'yes');
      goToDashboardDrawer(navigation);
    });

  return (
    <SafeAreaView style={styles.container}>
      <View style={styles.header}>
        <Text style={styles.greeting}>
          <Text style={styles.name}>{full_name},</Text> {text('intermidiate_head_small_text')}
        </Text>
        <Link title="skip" onPress={_redirectToDashboard} />
      </View>
      <ScrollView ref={list} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text style={styles.head} role="heading">
          {text('intermidiate_head_bold_text')}
        </Text>
        <Text style={styles.info}>{text('onboarding_info_text_1')}</Text>

        <Tile step="Step 1" onPress={() => list.current?.scrollTo({ y: 0 })}>
          <Text style={styles.ribbon}>MOST RECOMMENDED</Text>
          <Text style={styles.title}>{text('intermidiate_one_title')}</Text>
          <Text style={styles.description}>{text('intermidiate_one_description')}</Text>
          <Image source={pictures.expert_badge} style={own.expert} />
          {bullets[info?.user_type === 'planner' ? 'planner' : 'pregnant'].map((key, index) => (
            <View key={key} style={styles.bullet}>
              <Image source={icons[index]} style={styles.bulletIcon} />
              <Text style={styles.bulletText}>{text(key)}</Text>
            </View>
          ))}
          <GradientButton title="Book My Seat" style={own.book} onPress={_redirectToWorkshop} />
          <View style={styles.badges}>
            <Text style={styles.badge}>✔ {joinedMom} moms joining today</Text>
            <Text style={styles.badge}>✔ Limited seats left</Text>
          </View>
        </Tile>

        <Tile step="Step 2">
          <Text style={styles.caption}>{text('choose_step_two')}</Text>
          <Link title="Go to next screen" onPress={_redirectToDashboard} />
        </Tile>

        <View style={styles.reassurance}>
          <View style={own.animation}>
            <NamedAnimation name="reassurance" autoPlay loop style={{ flex: 1 }} />
          </View>
          <Text style={styles.reassuranceText}>{text('mumma_bottom_text_preg')}</Text>
        </View>
      </ScrollView>
      <Loader isLoading={state === 'loading'} />
    </SafeAreaView>
  );
}

/**
 * Reads the stored user once, on mount. The name is empty until then and stays empty when there is
 * no user or no name, so the screen renders without waiting for it.
 */
function useFullName(): string {
  const [fullName, setFullName] = useState('');
  useEffect(() => {
    void readUser().then((user) => setFullName(user?.full_name ?? ''));
  }, []);
  return fullName;
}

/** A press beside its buttons does what `onPress` says, and looks like nothing. */
function Tile({ step, onPress, children }: { step: string; onPress?: () => void; children: ReactNode }) {
  // Not accessible as a whole, so that a screen reader finds the buttons and links inside instead
  // of one merged element. A press on one of those goes to the inner control and not to the tile.
  // Without `onPress`, as in the second tile, a press beside them does nothing.
  return (
    <Pressable accessible={false} focusable={false} style={styles.tile} onPress={onPress}>
      {children}
      <Text style={styles.step}>{step}</Text>
    </Pressable>
  );
}

/**
 * Text alone would be a small target; the minimum of 44 by 44 in its style keeps even a short word
 * such as "skip" easy to hit.
 */
function Link({ title, onPress }: { title: string; onPress(): void }) {
  return (
    <Pressable role="link" onPress={onPress} style={own.link}>
      <Text style={styles.link}>{title}</Text>
    </Pressable>
  );
}

/**
 * `expert` is positioned absolutely in the tile, so the badge takes no room in the flow and the
 * texts and bullets do not move for it.
 */
const own = StyleSheet.create({
  link: { minWidth: 44, minHeight: 44, justifyContent: 'center', alignSelf: 'center', paddingLeft: 12 },
  expert: { position: 'absolute', top: 30, right: 14, width: 72, height: 72 },
  book: { marginTop: 18, marginBottom: 14 },
  animation: { height: height_layout(5), width: width_layout(10), marginRight: 8 },
});
