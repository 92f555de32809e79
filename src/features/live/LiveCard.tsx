/*
 * Shows one live session as a card with a blinking label, a title, a join button and, where it
 * applies, a button for watching on a television. `liveItem` supplies the title, the kind and the
 * joining, so the card itself only arranges them and passes on the item, the user and the name of
 * the screen.
 */
import { StyleSheet, View } from 'react-native';

import { Blinking } from '@/components/motion/Blinking';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { isWatchOnTvOffered } from '@/domain/liveClasses';
import type { LiveSessionItem } from '@/domain/records/classes';
import { WatchOnTv } from '@/features/classes/WatchOnTv';
import { AppColors, AppFonts } from '@/theme';

import { joinLive, kindOf, titleOf } from './liveItem';

interface Props {
  item: LiveSessionItem;
  /**
   * Never null: the strip waits for the user before it renders a card, and the title and the
   * television button both read `user.info`.
   */
  user: DashboardUser;
  /** Where a guest's tap is done after she has signed in. */
  parentScreen: string;
}

/** A workshop or class that she can join at this moment. */
export function LiveCard({ item, user, parentScreen }: Props) {
  // The television button needs a session for which `kindOf` finds a kind, a class type to pass
  // on, and a user for whom the offer is not disabled.
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Blinking half={800} lasts={Infinity}>
          <Text style={styles.label}>{item.isLiveNowGlobalLabel}</Text>
        </Blinking>
        <Text style={styles.title}>{titleOf(item, user.info.user_type)}</Text>
      </View>
      <View style={styles.actions}>
        <PinkButton
          title="Join Now"
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={() => void joinLive(item, user, parentScreen)}
        />
        {kindOf(item) && item.class_type && isWatchOnTvOffered(user.info.disable_watch_on_big_screen) && (
          <WatchOnTv classType={item.class_type} classKey={item.class_key} eventKey={item.event_key} />
        )}
      </View>
    </View>
  );
}

/**
 * `texts` is the only flexible part of the row, so it gets the width that the buttons leave.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingRight: 12 },
  texts: { flex: 2, gap: 2, paddingRight: 8 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 12, color: '#E53935' },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 15,
    lineHeight: 21,
    color: AppColors.headerColorP,
  },
  actions: { alignItems: 'center' },
  button: { borderWidth: 0, borderRadius: 22, backgroundColor: AppColors.LinerFirst },
  buttonText: { fontSize: 14 },
});
