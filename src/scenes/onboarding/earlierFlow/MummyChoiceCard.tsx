/*
 * Draws a page with one card that offers a free class, from texts and figures written into the
 * component. Its one piece of state is the number of seats, which the booking button lowers and
 * names in its accessibility label. The rest is layout: a blinking dot, a list of points and a
 * looping animation above the footer.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import styles from '@/theme/sheets/MummyChoiceCardStyle';

/**
 * Each text is also the React key of its row, so two equal entries would clash. The bullet sign
 * belongs to the string, as the row draws none.
 */
const bullets = ['• 1-hour live with expert', '• Why Dodador works', '• How your plan is built'];

/** Her plan is ready, and a free class is on offer. A page by itself: it knows nobody and books nothing. */
export default function MummyChoiceCard() {
  // Starts at 10 on each mount, because the count lives in this component alone.
  const [seatsLeft, setSeatsLeft] = useState(10);
  // Stops at 0: the tenth press takes 1 to 0, and an eleventh gives max(-1, 0), which is 0 again.
  const handleBook = () => setSeatsLeft(Math.max(seatsLeft - 1, 0));

  // The row with the dot is a single accessible element, so a screen reader reads its label
  // instead of the parts inside. The animation and the footer stand outside the ScrollView and
  // stay in place while the card scrolls.
  return (
    <SafeAreaView style={styles.safe}>
      <ScrollView contentContainerStyle={styles.scrollContent}>
        <Text style={styles.heading} role="heading">
          Asha, based on your selection
        </Text>
        <Text style={styles.headingMain} role="heading">
          Your Plan is Ready
        </Text>
        <Text style={styles.skipText} role="heading">
          skip
        </Text>
        <View style={styles.offer}>
          <LinearGradient colors={['#CBE6CB', '#CBE6CB', '#E6F1E6']} style={styles.card}>
            <View style={styles.socialRow} accessible role="group" aria-label="52 mums joined today">
              <Repeating duration={1200} opacity={[1, 0.25, 1]}>
                <View style={styles.greenDot} role="img" aria-label="live indicator" />
              </Repeating>
              <Text style={styles.socialProof}>52 mums joined today</Text>
              <View style={styles.tagInside}>
                <Text style={styles.tagTextInside}>10 seats left</Text>
              </View>
            </View>
            <Text style={styles.cardTitle}>Understand First (Free Masterclass)</Text>
            <View style={styles.bulletsWrap}>
              {bullets.map((bullet) => (
                <View key={bullet} style={styles.bulletRow}>
                  <Text style={styles.bulletText}>{bullet}</Text>
                </View>
              ))}
            </View>
            <Pressable
              role="button"
              aria-label={`Book a free spot. ${seatsLeft} seats left`}
              style={styles.button}
              onPress={handleBook}
            >
              <Text style={styles.buttonText}>Book a free spot</Text>
            </Pressable>
          </LinearGradient>
          <View style={styles.tag}>
            <Text style={styles.tagText}>Recommended</Text>
          </View>
        </View>
      </ScrollView>
      <View style={styles.pledgeLottiImageView}>
        <NamedAnimation name="reassurance" autoPlay loop style={{ flex: 1 }} />
      </View>
      <Text style={styles.footerText}>{'"Whichever you choose, Mumma, I’m with you."'}</Text>
    </SafeAreaView>
  );
}
