/*
 * Lays the testimonials out as a row of cards that scrolls sideways, each with its text and name
 * in a dark band at the bottom of the picture. Cards are keyed by their place in the list, and
 * tabIndex lets the keyboard reach the row in a browser.
 */
import { FlatList, ImageBackground, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import type { PackageTestimonial } from '@/domain/records/user';
import { AppFonts } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

/** What other women say, in full, each on her picture. */
export const FeedbackCards = ({ testimonials }: { testimonials: PackageTestimonial[] }) => (
  <FlatList
    horizontal
    tabIndex={0}
    data={testimonials}
    keyExtractor={(_, index) => String(index)}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
    renderItem={({ item }) => (
      <ImageBackground
        source={{ uri: item.package_banner_image }}
        style={[sheet.FeedbackConatiner, styles.card]}
      >
        <View style={styles.band}>
          <Text style={[sheet.FeedbackContent, styles.words]}>{item.testimonial_description}</Text>
          <Text style={[sheet.FeedbackContent, styles.words, styles.name]}>{item.testimonial_user_name}</Text>
        </View>
      </ImageBackground>
    )}
  />
);

/**
 * The band's last two digits are its opacity: A6 is 166 of 255, about 65 percent, so the picture
 * still shows through. In the name's style array, name comes last and adds only the right
 * alignment.
 */
const styles = StyleSheet.create({
  row: { paddingLeft: 15, paddingTop: 10 },
  card: { justifyContent: 'flex-end' },
  // White words have to be read on any picture.
  band: { gap: 4, padding: 10, backgroundColor: '#000000A6' },
  words: {
    position: 'relative',
    bottom: 0,
    left: 0,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontWeight: 'normal',
  },
  name: { textAlign: 'right' },
});
