/*
 * Builds a stack navigator whose first screen is a list of buttons, followed by a screen for each
 * table entry and the dashboard's own screens. The language lives in one module-level live value:
 * the list sets it, and each mounted screen reads it. On opening, the list also loads the stored
 * language and the user's info.
 */
import { useNavigation, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/Text';
import { useGlobal } from '@/core/globalState';
import { loadUserInfo } from '@/core/session/session';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage, LANGUAGES, type Language } from '@/domain/language';
import { kept } from '@/lib/kept';
import { keepLanguage } from '@/lib/language';
import { LiveValue, useLive } from '@/lib/liveValue';
import { AppColors, AppFonts } from '@/theme';

import { unconnected, unopened } from './table';
import { Button, Section } from '../Gallery/pieces';
import { dashboardScreens } from '../navigation/DashboardNavigatorNew';
import { lazyScreen } from '../navigation/lazyScreen';

type Props = NativeStackScreenProps<ParamListBase>;

const Stack = createNativeStackNavigator<ParamListBase>();
/**
 * Shared by the list and the mounted screens without a provider. It says English until the stored
 * choice has been read.
 */
const picked = new LiveValue<{ language: Language }>({ language: 'english' });

/**
 * Runs once at module level. Making these components during rendering would give new types each
 * time, and React would remount the open screen and lose its state.
 */
const rows = Object.entries(unconnected).map(([name, { load }]) => {
  const Screen = lazyScreen(load);
  function Mounted(props: object) {
    // Subscribing in the wrapper gives a screen the current language as a prop, so the screen
    // needn't know about the live value.
    const { language } = useLive(picked);
    // The props are typed as a bare object to suit the navigator, so the cast recovers navigation.
    // Calling open('MusicList') navigates to the route of that name.
    const open = (other: string) => (props as Props).navigation.navigate(other);
    return <Screen {...props} {...{ language, open }} />;
  }
  // Without as const the pair would widen to an array of mixed values, and name and component
  // would lose their own types below.
  return [name, Mounted] as const;
});

/** Lists what nothing in the app opens, and mounts it inside the app, for whoever is signed in on this phone. */
export default function Unconnected() {
  // Route names must be unique within a navigator, so no table entry or dashboard screen may be
  // called List or share a name with another. Registering the dashboard screens here lets the
  // mounted ones navigate to them by name.
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="List" component={List} />
      {[...rows, ...dashboardScreens].map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}

/**
 * Draws two groups of buttons: entries of unconnected are opened by route name, while those of
 * unopened are functions that do the navigating themselves.
 */
function List({ navigation }: Props) {
  const { language } = useLive(picked);
  // Handed to the functions in unopened, which receive a navigation object rather than a route
  // name.
  const root = useNavigation();
  const user = useGlobal('userInfo');
  useEffect(() => {
    // The stored value passes through asLanguage before it is used, because what comes from
    // storage is not yet typed as a Language.
    void kept(AppKeys.SELECTED_LANGUAGE).then((stored) => picked.set({ language: asLanguage(stored) }));
    // Not awaited: the list appears at once, and the line about the user follows the global value
    // when that changes.
    void loadUserInfo({ memory: 'no', endsOn: [] });
  }, []);

  // Sets the live value first, so buttons and screens change at once, and stores the choice
  // without waiting for the write.
  const pick = (name: Language) => {
    picked.set({ language: name });
    void keepLanguage(name);
  };

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.languages}>
        {LANGUAGES.map((name) => (
          <Button key={name} label={name} chosen={name === language} onPress={() => pick(name)} />
        ))}
      </View>
      <Text style={styles.who}>{user ? `Signed in as ${user.full_name}` : 'Nobody is signed in'}</Text>
      <ScrollView>
        <Section title="Built, but not connected">
          <View style={styles.rows}>
            {Object.entries(unconnected).map(([name, { title }]) => (
              <Button key={name} label={title} onPress={() => navigation.navigate(name)} />
            ))}
          </View>
        </Section>
        <Section title="Routes that nothing opens">
          <View style={styles.rows}>
            {Object.entries(unopened).map(([title, open]) => (
              <Button key={title} label={title} onPress={() => open(root)} />
            ))}
          </View>
        </Section>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.NEW_WHITE },
  languages: { flexDirection: 'row', justifyContent: 'center', gap: 6, padding: 8 },
  who: { textAlign: 'center', fontFamily: AppFonts.FONT_FAMILY_REGULAR, color: AppColors.LIGHT_GRAY },
  rows: { gap: 8, paddingHorizontal: 12, paddingBottom: 24 },
});
