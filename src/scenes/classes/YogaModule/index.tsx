/*
 * Lays out the sessions screen: a title over a fading line, then one vertical scroll holding the
 * banner slider and a wrapping grid of category cards. The contents come from constants in this
 * module, so the screen takes no props and keeps no state. The looks are joined from the shared
 * sheet and the local styles, with the local ones last so that they win on the same keys.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { vibrate } from '@/platform/vibration';
import { AppColors } from '@/theme';
import { HomeStyle as sheet } from '@/theme/sheets/HomeStyle';

import { SliderBox } from './SliderBox';

/**
 * With a single banner, count in SliderBox is 1: no copies are added, no dots are drawn and no
 * timer starts, although autoplay and circleLoop are passed. A second entry here is enough to
 * bring all three to life.
 */
const dataImage = [{ small_image: pictures.sessions_banner }];
/**
 * cate_name is both the caption and the React key of a card, so two entries must not share one.
 */
const itemCategoryList = [
  { cate_name: 'dodador', cate_image: pictures.sessions_unborn },
  { cate_name: 'prenatal yoga', cate_image: pictures.sessions_yoga },
  { cate_name: 'parenting', cate_image: pictures.sessions_parenting },
  { cate_name: 'expert lectures', cate_image: pictures.sessions_lectures },
];
/**
 * Taken out at module level because the styles below use white_pure as well as the component.
 */
const { white_pure, THEME_PINK } = AppColors;

/** What there is to see of recorded sessions. */
export default function YogaModule() {
  // The header stands outside the ScrollView and so stays in place while the banner and cards
  // move.
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={styles.page}>
      <View style={sheet.headerGoodiesContainer}>
        <Text style={[sheet.titleTextHeadGoodies, styles.centred]} role="heading">
          sessions
        </Text>
        <LinearGradient
          colors={[white_pure, THEME_PINK, white_pure]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={sheet.oval}
        />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SliderBox
          images={dataImage}
          sliderBoxHeight={200}
          dotColor={THEME_PINK}
          inactiveDotColor="#90A4AE"
          dotStyle={styles.dot}
          autoplay
          circleLoop
          ImageComponentStyle={styles.banner}
          imageLoadingColor={AppColors.DARL_GRAY}
        />
        <Text style={[sheet.titleTextRecord, styles.centred, styles.heading]} role="heading">
          recorded
        </Text>
        <View style={styles.grid}>
          {itemCategoryList.map(({ cate_name, cate_image }) => (
            <Pressable
              key={cate_name}
              role="button"
              style={[sheet.boxRenderGoodiesCotainer, styles.card]}
              onPress={() => vibrate()}
            >
              <Text style={sheet.cateGoodiesTopTextThree}>sessions</Text>
              <Image source={cate_image} style={styles.picture} />
              <Text style={sheet.categoryBottomText}>{cate_name}</Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Two cards fit in a row: 45% twice leaves a tenth of the width for the 12 of gap, and a third
 * card would pass 100% and wraps. flexGrow then shares out what is left, so four cards make two
 * even rows; a fifth would fill a row alone.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  centred: { textAlign: 'center' },
  content: { flexGrow: 1, paddingTop: 10, paddingBottom: 15 },
  banner: { width: '90%', marginTop: 5, borderRadius: 15 },
  dot: { width: 15, height: 15, borderRadius: 10 },
  heading: { marginTop: 20, marginBottom: 5 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginVertical: 10, marginHorizontal: '5%' },
  card: {
    flexGrow: 1,
    flexBasis: '45%',
    justifyContent: 'space-between',
    paddingVertical: 15,
    backgroundColor: white_pure,
  },
  picture: { width: 70, height: 70 },
});
