/*
 * Lets her switch the daily water reminders on and pick their hours, grouped by part of the day.
 * `useWaterReminders` holds the state and does the storing and scheduling, while this screen maps
 * it to a switch, chips and a Save button. Pressing chips changes only the selection in memory;
 * Save makes it take effect and then leaves the screen. Turning the switch off needs no Save.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Switch } from '@/components/fields/Switch';
import { GradientButton } from '@/components/GradientButton';
import { fireToast } from '@/components/overlays/snackbar';
import { SafePage } from '@/components/pages/SafePage';
import { Text } from '@/components/Text';
import { leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { useLater } from '@/lib/useLater';
import { AppColors, AppFonts, width_layout } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';

import { names, slots, timesOf, type Slot } from './times';
import { useWaterReminders } from './useWaterReminders';
import { WaterColors } from '../shared/water/colors';

/**
 * Typed by `Slot`, so a slot added to `slots` won't compile until it has a heading here.
 */
const headings: Record<Slot, string> = {
  morning: 'Morning Time',
  afternoon: 'Afternoon Time',
  evening: 'Evening Time',
  night: 'Night Time',
};

/** The hours at which she is reminded to drink, every day. */
export default function SetRemiderScreen({ navigation, route }: ScreenProps<'SetRemiderScreen'>) {
  const { isOn, selection, toggleSwitch, choose, save } = useWaterReminders();
  const later = useLater();

  // The order matters: the hours are stored and scheduled first, then success is announced, and
  // the screen is left last.
  const handleSave = async () => {
    // False means the hours couldn't be stored. She then stays on the screen with her selection
    // intact and can press Save again.
    if (!(await save())) return;
    fireToast('Success', 'Reminder Set successfully!');
    // The wait of 700 ms lets the toast appear over this screen before the navigation starts.
    later(700, () => leave(navigation, route));
  };

  // `isOn` decides between the hours and the picture, and Save also needs at least one chosen
  // hour. If she takes back her last hour, Save disappears, so an empty selection isn't saved from
  // here; the switch is the way to end the reminders. The slots follow the order of `names`,
  // morning to night.
  return (
    <SafePage style={styles.page}>
      <ToolBarNew titleName="Set Reminder" onLeftImagePress={() => navigation.goBack()} />
      <View style={styles.card}>
        <Text style={styles.cardText}>Set Reminder</Text>
        <Switch
          label="Set Reminder"
          isOn={isOn}
          onColor="#76EE59"
          offColor="#767577"
          onToggle={toggleSwitch}
        />
      </View>
      <Text style={styles.status}>
        {isOn
          ? "Reminders are active : We'll keep you updated on your water intake."
          : "Reminders are disabled : You won't receive water intake notifications."}
      </Text>
      {isOn ? (
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.title} role="heading">
            Select Your Notification Time
          </Text>
          {names.map((slot) => (
            <View key={slot} style={styles.slot}>
              <Text style={styles.heading}>{headings[slot]}</Text>
              <View style={styles.chips}>
                {slots[slot].map((time) => (
                  <Chip
                    key={time}
                    time={time}
                    isChosen={selection[slot].includes(time)}
                    onPress={() => choose(slot, time)}
                  />
                ))}
              </View>
            </View>
          ))}
        </ScrollView>
      ) : (
        <Image source={pictures.notificationVector} style={styles.off} />
      )}
      {isOn && timesOf(selection).length > 0 && (
        <View style={styles.save}>
          <GradientButton
            title="Save"
            style={[LanguageStyle.profileButton, styles.button]}
            textStyle={LanguageStyle.profileButtonText}
            onPress={() => void handleSave()}
          />
        </View>
      )}
    </SafePage>
  );
}

/**
 * A chip keeps no state of its own: `isChosen` comes from the selection, and a press only reports
 * back.
 */
interface ChipProps {
  time: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * A checkbox and not a radio button, because several hours of one slot can be chosen together.
 * `aria-checked` gives a screen reader the state that the others see by colour.
 */
const Chip = ({ time, isChosen, onPress }: ChipProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isChosen}
    aria-label={time}
    style={[styles.chip, isChosen && { backgroundColor: WaterColors.primary }]}
    onPress={onPress}
  >
    <Text style={[styles.chipText, isChosen && { color: AppColors.white_pure }]}>{time}</Text>
  </Pressable>
);

/**
 * Shared by the card text, the title and the slot headings, which each add only their size.
 */
const bold = { fontFamily: AppFonts.FONT_FAMILY_BOLD, color: AppColors.DARL_GRAY };

/**
 * `save` floats over the list, 24 above the bottom edge, so `content` has a bottom padding of 110
 * to let the last chips scroll clear of the button. The chips wrap onto new rows and keep a height
 * of at least 44, which leaves enough room for a finger.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 14,
    backgroundColor: WaterColors.tertiary,
  },
  cardText: { ...bold, fontSize: 16 },
  status: {
    margin: 16,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.LIGHT_GRAY,
  },
  off: { width: 250, height: 250, marginTop: 40, alignSelf: 'center' },
  content: { gap: 20, paddingHorizontal: 16, paddingBottom: 110 },
  title: { ...bold, fontSize: 17 },
  slot: { gap: 10 },
  heading: { ...bold, fontSize: 14 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    minWidth: 70,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: WaterColors.tertiary,
  },
  chipText: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.BLACK },
  save: { position: 'absolute', left: 0, right: 0, bottom: 24 },
  button: { width: width_layout(90) },
});
