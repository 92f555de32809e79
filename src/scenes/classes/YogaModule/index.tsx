import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { vibrate } from '@/platform/vibration';
import { AppColors, AppFonts, lifted, scale } from '@/theme';

const categories = [
  { name: 'dodador', picture: pictures.icm_dearmom },
  { name: 'prenatal yoga', picture: pictures.icm_yogpranayam },
  { name: 'parenting', picture: pictures.icm_coupleactivity },
  { name: 'expert lectures', picture: pictures.Pregnant_Weekly },
];

/** What there is to see of recorded sessions. */
export default function YogaModule() {
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={styles.page}>
      <View style={styles.bar}>
        <Text style={styles.title} role="heading">
          sessions
        </Text>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={pictures.ic_pn_course_banner} style={styles.banner} resizeMode="cover" />
        <Text style={styles.heading} role="heading">
          recorded
        </Text>
        <View style={styles.grid}>
          {categories.map(({ name, picture }) => (
            <Pressable
              key={name}
              role="button"
              aria-label={name}
              style={styles.card}
              onPress={() => vibrate()}
            >
              <Text style={styles.label}>sessions</Text>
              <Image source={picture} style={styles.picture} resizeMode="contain" />
              <Text style={styles.name}>{name}</Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const { FONT_FAMILY_EN_300: light, FONT_FAMILY_BOLD: bold, FONT_FAMILY_REGULAR: regular } = AppFonts;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  bar: { alignItems: 'center', paddingVertical: 16, backgroundColor: AppColors.WHITE, ...lifted(6) },
  title: { fontFamily: bold, fontSize: scale(16), color: AppColors.LIGHT_GRAY },
  content: { padding: scale(16) },
  banner: { width: '100%', height: 200, borderRadius: 15 },
  heading: {
    marginTop: 20,
    marginBottom: 12,
    textAlign: 'center',
    fontFamily: regular,
    fontSize: scale(18),
    color: AppColors.LIGHT_GRAY,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
  card: {
    width: '48%',
    alignItems: 'center',
    gap: 8,
    padding: 14,
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  label: { fontFamily: light, fontSize: scale(13), color: AppColors.DARL_GRAY },
  picture: { width: 70, height: 70 },
  name: { fontFamily: bold, fontSize: scale(15), color: AppColors.DARL_GRAY },
});
