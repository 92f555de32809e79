/*
 * Puts the video and image tabs under one toolbar and passes them the stories from the route,
 * which they show until their own pages have loaded.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { TabScreens } from '@/components/pages/TabScreens';
import type { ScreenProps } from '@/core/navigation/routes';
import type { PackageTestimonial } from '@/domain/records/user';
import { COLORS } from '@/theme/sheets/LearnStyle';

import { ImageTab } from './ImageTab';
import { VideoTab } from './VideoTab';

/**
 * Turns each testimonial into a set of one picture, whose address serves as its id too. One
 * without a banner yields an empty array, which flatMap removes. `||` gives an empty name the
 * label 'Images' as well as a missing one.
 */
const setsOf = (testimonials: PackageTestimonial[] = []) =>
  testimonials.flatMap(({ package_banner_image, testimonial_user_name }) =>
    package_banner_image
      ? { id: package_banner_image, label: testimonial_user_name || 'Images', images: [package_banner_image] }
      : [],
  );

/** What other mothers sent us: their films and their pictures. */
export default function StoriesExploreScreen({ navigation, route }: ScreenProps<'StoriesExplore'>) {
  return (
    <SafeAreaView style={styles.screen}>
      <ToolBarNew titleName="Explore Stories" onLeftImagePress={() => navigation.goBack()} />
      <TabScreens
        pages={{
          Videos: <VideoTab known={route.params?.videoUrls} />,
          Images: <ImageTab known={setsOf(route.params?.images)} />,
        }}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.white } });
